namespace Brisolo.Content;

/// <summary>What customers sit on at a table. The table is as high as its seats ask for; all else about it is the same.</summary>
public sealed class Seating
{
    const float TableOverSeat = Tables.Height - Tables.SeatHeight;

    Seating(string name, LookBook seats, float seatHeight)
    {
        (SeatLooks, TableHeight) = (seats, seatHeight + TableOverSeat);
        var stretch = new Vector3(1, TableHeight / Tables.Height, 1);
        TableLooks = Tables.Looks.Alike(name, (shape, theme, grade, look) => shape.Scale(stretch, table => Tables.Looks.Draw(table, theme, grade, look)));
        Together = Tables.Looks.Alike(name, (shape, theme, grade, look) =>
        {
            TableLooks.Draw(shape, theme, grade, look);
            shape.Around(Tables.Seats, side => side.At(new(0, 0, -Tables.SeatDistance), seat => seats.Draw(seat, theme, grade, look)));
        });
    }

    public static Seating OnChairs { get; } = new("TableSet", Chairs.Looks, Tables.SeatHeight);

    public static Seating OnSofas { get; } = new("SofaSet", Sofas.Looks, Tables.SeatHeight);

    public static Seating OnStools { get; } = new("BarSet", Stools.Looks, Stools.Height);

    /// <summary>Nobody falls asleep there, and some quests need a sleeper: leave a restaurant other tables, too.</summary>
    public static Seating OnCushions { get; } = new("FloorSet", Cushions.Looks, Cushions.Height);

    internal float TableHeight { get; }

    internal LookBook TableLooks { get; }

    internal LookBook SeatLooks { get; }

    /// <summary>The table with its seats, for pictures.</summary>
    internal LookBook Together { get; }

    internal static void Define() => Array.ForEach([OnChairs, OnSofas, OnStools, OnCushions], static seating => seating.Together.Define());
}
