using Brisolo.Scripting;

namespace Brisolo.Tests.Save;

/// <summary>All that the player is offered where he is now: what he could buy, for how much, and the buttons around the restaurant.</summary>
static class Prospects
{
    static HudPlaces Places => Singletons.uiManager.Places;

    public static IEnumerable<string> Here() =>
        PaidArea.OnOffer().Select(static pad => $"{pad.Object.Name} costs {pad.MoneyOwed}")
            .Concat(Habits.Plain.Offers.SelectMany(static offers => offers()).Select(static offer => $"{offer.Name} costs {offer.Price}"))
            .Concat(Places.Left.Children.Concat(Places.Right.Children).Where(static button => button.Active).Select(static button => button.Name));
}
