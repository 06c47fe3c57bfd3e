/*
 * Makes one StageFlow of each row of goals, and one Progress of each wish in it. A wish's text is
 * parsed into purchases, whose stations are looked up as scene objects through the finder and
 * sorted into building pads, plots and upgrade pads.
 */
namespace Brisolo.Content;

/// <summary>Turns a list of wishes into the goals of a stage.</summary>
sealed class GoalWriter(ThingFinder things)
{
    public StageFlow[] Write(WishList wishes) => [.. wishes.Goals().Select(row => new StageFlow([.. row.Select(Write)]))];

    Progress Write(Wish wish)
    {
        // "Table26 Counter2+2" gives a pad to build Table26 and the upgrade pad of Counter2.
        Purchase[] offers = Purchase.In(wish.Gives);
        SceneObject[] pads = [.. offers.Where(offer => !offer.IsUpgrade).Select(offer => things.PlaceOf(offer.Station))];
        var goal = new Progress
        {
            checkObjects = [.. Purchase.In(wish.After!).Select(ShownOnceBought)],
            createObjects = [.. pads.Where(pad => !IsPlot(pad))],
            upgradeAreaObjects = [.. offers.Where(offer => offer.IsUpgrade).Select(offer => things.UpgradePadOf(offer.Station))],
            districtAreaObjects = [.. pads.Where(IsPlot)],
            noFocus = wish.IsQuiet,
            progressEvent = wish.Event,
        };
        // Only a lone pad can be a gate. The first offer must then be its station, so no upgrade
        // may precede it in the list.
        return pads is [var gate] && gate.Get<FloorLock>() is { } floor ? Unlocking(goal, floor, things.Find(offers[0].Station)) : goal;
    }

    /// <summary>Locked floor has no pad: the goal itself opens it, at the star level that promises the second zone.</summary>
    static Progress Unlocking(Progress goal, FloorLock floor, SceneObject opened) =>
        goal with { floorLock = floor, createObjects = [floor.thisTransform, opened], starLevel = UsualWishes.SecondZoneLevel };

    /// <summary>
    /// An upgrade is checked by the model of its grade, since the station itself is there from
    /// grade 0.
    /// </summary>
    SceneObject ShownOnceBought(Purchase purchase) =>
        purchase.IsUpgrade ? things.ModelOf(purchase.Station, purchase.Grade) : things.Find(purchase.Station);

    static bool IsPlot(SceneObject pad) => pad.Get<DistrictArea>() != null;
}
