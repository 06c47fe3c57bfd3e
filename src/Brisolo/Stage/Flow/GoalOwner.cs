namespace Brisolo;

/// <summary>Where a thing that a goal asks for is bought: the pad that builds it and, for a station or a table, the grade that is meant.</summary>
sealed record GoalOwner(PaidArea Pad, Graded? Station = null, int Grade = 0)
{
    /// <summary>What a goal shows when it offers the pad.</summary>
    internal SceneObject Place => (Station as Node)?.Object ?? Pad.Object;

    internal GradeArea? UpgradePad => (GradeArea?)(Station as Node)?.upgradeArea ?? (Pad as TableArea)?.tableUpgradeArea;

    /// <summary>Null for what no pad builds.</summary>
    internal static GoalOwner? Of(SceneObject thing, Stage stage)
    {
        if (thing.GetInParents<Node>() is { } slot)
            return new(slot.createArea, slot, slot.GradeOf(thing));
        if (thing.GetInParents<TableArea>() is { } pad)
            return new(pad, pad.table, pad.table.GradeOf(thing));

        // Land and halls are scenery, and don't lie below their pads.
        PaidArea? builder = thing.GetInParents<PaidArea>()
            ?? stage.Object.GetAllInChildren<BuildPad>(includeHidden: true).Find(other => other.Builds(thing));
        return builder == null ? null : new(builder);
    }

    /// <summary>The owners of all that these goals ask for. Several goals may ask for the same.</summary>
    internal static IEnumerable<GoalOwner> Of(IEnumerable<Progress> goals, Stage stage) =>
        goals.SelectMany(static goal => goal.checkObjects ?? []).Distinct().Select(thing => Of(thing, stage)).OfType<GoalOwner>();

    internal static int StarsIn(IEnumerable<Progress> goals, Stage stage) => Of(goals, stage).Sum(static owner => owner.Stars);

    /// <summary>An upgrade counts as it looks, for as long as the station stays at that grade.</summary>
    int Stars => Grade > 0 && Station?.grade == Grade ? Facility.Of(Station).StarsOf(Station.Look) : Pad.Stars;
}
