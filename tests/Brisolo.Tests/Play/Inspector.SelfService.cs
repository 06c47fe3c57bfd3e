/*
 * Checks the kiosk and the take-out table, passing over one that is null or not live.
 * NoteSelfService reports their items to the owners of LookAtItems, so it has to run before
 * ownerless items are sought; LookAtSelfService compares balloons, stock and claims with the
 * lines.
 */
using Worker_State;

namespace Brisolo.Tests.Play;

/// <summary>At the kiosk and the take-out table nobody waits for what lies there, and balloons tell the truth.</summary>
sealed partial class Inspector
{
    const float LongestSale = 10;       // seconds

    static IEnumerable<SelfServiceStation> SelfServices =>
        new SelfServiceStation?[] { Game.Kiosk, Game.TakeOutTable }.OfType<SelfServiceStation>().Where(static station => station.IsLive);

    static IEnumerable<SelfServiceLine> SelfServiceLines => SelfServices.SelectMany(static station => station.Lines);

    void NoteSelfService()
    {
        // Only a TakeOutTable has the further food list; for another station the cast gives null,
        // and an empty list is joined on.
        foreach (SelfServiceStation station in SelfServices)
            Note(station, station.Stock.Values.SelectMany(static stack => stack.Items).Concat((station as TakeOutTable)?.GetFoodList.Items ?? []));
    }

    void LookAtSelfService()
    {
        foreach (SelfServiceLine line in SelfServiceLines)
        {
            if (line.Balloon.IsShown != line.Guests.Front is { FoodOrder.Count: > 0 })
                Blame(line.Station, line.Balloon.IsShown ? "shows an order that nobody has" : "hides an order");
            if (line.CanServe)
                Blame(line.Guests.Front!, "waits for what is in stock", LongestSale);
        }

        foreach (SelfServiceStation station in SelfServices)
        {
            foreach (FoodStack stack in station.Stock.Values)
                LookAtClaim<DeliveryCoffee>(station, stack.Claim);
        }
    }
}
