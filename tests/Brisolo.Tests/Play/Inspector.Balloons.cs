/*
 * Compares the balloons of each counter with the guest at the front of its line, and hands
 * mismatches to Blame. Orders are compared as text, so the labels must give the same numbers in
 * the same sequence as the guest's order.
 */
namespace Brisolo.Tests.Play;

/// <summary>Balloons tell the truth about whoever stands first in a line.</summary>
sealed partial class Inspector
{
    const float SecondsToPay = 0.5f;

    static OrderBalloonManager Balloons => Singletons.orderBalloonManager;

    void LookAtBalloons()
    {
        foreach (Counter counter in Counters)
        {
            if (counter.Line.Front is { FoodOrder.Count: > 0 } buyer)
                LookAtOrder(buyer, counter.ZoneIndex);
            else if (Balloons.IsActiveCustomerOrderBalloon(counter.ZoneIndex))
                Blame(counter, "shows an order that nobody has");

            bool looksForSeat = counter.Line.Front is { FoodOrder.Count: 0, GetItems.Count: > 0, chairIndex: < 0 };
            // An empty line is checked too: without a front guest looksForSeat is false, so a seat
            // balloon left on is blamed. Only a table customer is passed over.
            if (counter.Line.Front is not { IsTableCustomer: true } && looksForSeat != Balloons.IsActiveNoSeatBalloon(counter.ZoneIndex))
                Blame(counter, looksForSeat ? "hides that somebody finds no seat" : "says that there is no seat, though nobody looks for one",
                    after: SecondsToPay);
        }
    }

    void LookAtOrder(Customer buyer, int zone)
    {
        string wanted = string.Join('+', buyer.FoodOrder.Values);
        // Zones count from 0 and balloon names from 1, so zone 0 reads OrderBalloon1.
        string shown = Balloons.IsActiveCustomerOrderBalloon(zone)
            ? string.Join('+', Balloons.Object.Find($"OrderBalloon{zone + 1}")!.GetAllInChildren<Label>().Select(static label => label.Text))
            : "nothing";
        if (shown != wanted)
            Blame(buyer, $"wants {wanted}, and his balloon shows {shown}");
    }
}
