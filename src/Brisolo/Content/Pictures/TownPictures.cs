namespace Brisolo.Content;

/// <summary>The town of the courier's round: one road that winds up from the bottom in three streets, and houses for its side.</summary>
static class TownPictures
{
    internal const int HouseWidth = 150;
    internal const int HouseHeight = 170;
    internal const int HouseKinds = 5;

    const int Width = 624;
    const int Height = 790;
    const float Bottom = 735;           // the middle of the lowest street
    const float Rise = 250;             // from one street to the next
    const float Left = 50;
    const float Right = Width - Left;
    const string Road = "M-40 735H524Q574 735 574 685V535Q574 485 524 485H100Q50 485 50 435V285Q50 235 100 235H664";

    static readonly Color[] Roofs = [Inks.Coral, Inks.Blue, Inks.Pink, Inks.Purple, "#3FC1B0"];

    static readonly (float X, float Y, float Size)[] Trees =
    [
        (52, 640, 1), (98, 672, 0.7f), (315, 672, 0.65f), (580, 385, 1), (540, 424, 0.7f),
        (315, 422, 0.65f), (50, 130, 1), (96, 168, 0.7f), (330, 168, 0.8f), (580, 160, 0.9f),
    ];

    static readonly (float X, float Y)[] Daisies =
        [(30, 560), (92, 566), (318, 566), (520, 310), (600, 300), (312, 316), (110, 50), (322, 60), (570, 52), (34, 34)];

    /// <summary>The way of six stops. It rests at every third point; the points between are corners, or lie on the straight.</summary>
    static readonly Vector2[] Way =
    [
        new(60, Bottom), new(110, Bottom), new(160, Bottom),
        new(210, Bottom), new(280, Bottom), new(350, Bottom),
        new(420, Bottom), new(Right, Bottom), new(Right, Bottom - Rise),
        new(420, Bottom - Rise), new(350, Bottom - Rise), new(280, Bottom - Rise),
        new(210, Bottom - Rise), new(Left, Bottom - Rise), new(Left, Bottom - (2 * Rise)),
        new(210, Bottom - (2 * Rise)), new(290, Bottom - (2 * Rise)), new(370, Bottom - (2 * Rise)),
        new(450, Bottom - (2 * Rise)),
    ];

    internal static void Define()
    {
        Pictures.Add("DeliveryTown", () => new Picture(Width, Height, Town));
        foreach ((int kind, Color roof) in Roofs.Index())
            Pictures.Add($"DeliveryHouse{kind}", () => new Picture(HouseWidth, HouseHeight, pen => House(pen, roof, Color.White)));
        Pictures.Add("DeliveryVilla",
            () => new Picture(HouseWidth, HouseHeight, pen => House(pen, Inks.Yellow, "#FFF0B8").Star(75, 33, 5, 15, 7.5f, 2).Fill(Color.White)));
    }

    /// <summary>A place on the road, from 0 at its start to 1 at the last house: measured from the town's middle, upwards.</summary>
    internal static Vector2 OnRoad(float share)
    {
        float along = Math.Clamp(share, 0, 1) * (Way.Length - 1);
        int before = Math.Min((int)along, Way.Length - 2);
        Vector2 place = Vector2.Lerp(Way[before], Way[before + 1], along - before);
        return new Vector2(place.X - (Width / 2f), (Height / 2f) - place.Y);
    }

    static void Town(Pen pen) => pen.Rect(0, 0, Width, Height, 28).Gradient("#B4E592", "#8FD16A").Inside(static town =>
    {
        town.Path(Road).Stroke(Inks.Cream, 76).Stroke("#8A82A3", 62);
        for (int street = 0; street < 3; street++)
        {
            for (float x = street == 0 ? 8 : 108; x < (street == 2 ? Width : 510); x += 50)
                town.Rect(x, Bottom - (street * Rise) - 2.5f, 26, 5, 2.5f).Shine(0.8f);
        }

        foreach ((float x, float y, float size) in Trees)
            town.At(x, y, 0, size, Tree);
        foreach ((float x, float y) in Daisies)
            town.Star(x, y, 5, 8, 5, 3).Fill(Color.White).Circle(x, y, 3).Fill(Inks.Yellow);
    });

    static void Tree(Pen pen) => pen
        .Oval(0, 30, 26, 8).Fill("#2A1C4426")
        .Rect(-6, 0, 12, 32, 4).Fill("#9A5C2E")
        .Circle(0, -20, 33).Solid("#4DB35A", 3)
        .Oval(-11, -33, 10, 7).Shine(0.3f);

    static Pen House(Pen pen, Color roof, Color wall) => pen
        .Rect(104, 10, 18, 34, 4).Solid("#D08A4C", 3)
        .Rect(12, 48, 126, 119, 12).Fill(wall).Stroke(Color.Mix(IconPen.RimOf(roof), wall, 0.5f), 3)
        .Path("M8 58Q0 56 6 49L68 7Q75 2 82 7L144 49Q150 56 142 58Z").Solid(roof, 3);
}
