namespace Brisolo.Tables;

/// <summary>Every table that follows from the curve, so that no price is typed by hand.</summary>
public static class AllTables
{
    public static IEnumerable<Table> Make() =>
    [
        Stages.Rows(),
        StageObjectTables.Objects(),
        .. StageObjectTables.CostsAndAbilities(),
        Stars.Exp(),
        Stars.Levels(),
        EventQuests.Conditions(),
        EventQuests.Quests(),
        Presents.Times(),
        Presents.Amounts(),
        Skins.Outfits(),
        Skins.Decorations(),
        RollingOffers.Rows(),
        Passes.Rows(),
        .. SmallEvents.Make(),
        StaffRooms.People(),
        StaffRooms.Levels(),
        .. StaffDraws.Make(),
    ];
}
