using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Boosts;

/// <summary>Gifts and offers in tests.</summary>
static class Gifts
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>A furnished restaurant whose player is far enough for every offer.</summary>
    public static void OpenForOffers(params string[] switches)
    {
        Open(["AB_FIRST_IS=1", .. switches]);
        GuideManager.Instance!.DisableGuide();
        GuideManager.Instance.GuideIndex = GuideIndex.Clean_Toilet + 1;
        Preferences.SetBool("SegwayFreeExperienceUIOpen", true);
    }

    public static BoostArea? Lying(ADObject kind) => GiftPlaces.Of(kind).SingleOrDefault(static gift => gift.IsShown);

    /// <summary>Lays a gift out, and puts the cook on it until its offer shows.</summary>
    public static BoostArea StandOn(ADObject kind)
    {
        BoostArea gift = GiftPlaces.Lay(kind)!;
        StandAt(gift);
        RunUntil(static () => Singletons.uiManager.Windows.Top is GiftView);
        return gift;
    }

    /// <summary>The grill's upgrade pad, on sale.</summary>
    public static GradeArea GrantUpgrade(int count = 1)
    {
        Node grill = Game.ZoneNodes[0].OfType<CoffeeMachineNode>().First();
        grill.upgradeCount = count;
        grill.upgradeArea!.PriceSetting();
        RunFrames(2);
        return grill.upgradeArea;
    }

    /// <summary>What a boost's icon reads; null while it does not show.</summary>
    public static string? GaugeOf(string name) => Singletons.uiManager.Places.Boosts.Find($"{name}BoostIcon") is { Active: true } icon
        ? icon.Find("Time")!.Get<Label>()!.Text
        : null;
}
