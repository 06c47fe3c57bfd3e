using Brisolo.Content;

namespace Brisolo.Tests;

/// <summary>Where gifts and prices lie on the player's screen, which sees the floor at an angle: a thing hides what lies behind it.</summary>
public class GiftSightTests
{
    const float Slant = 0.7071f;        // of a metre on the screen, for one up the floor
    const int Guests = 7;               // that often wait before a counter
    const int Straight = 6;             // of them, before the line turns
    const float Spacing = 1.2f;         // metres between them

    // What one must see of each, in metres on the screen around the middle of its plate or between its feet.
    static readonly Box[] Gift = [new(-0.9f, -0.8f, 0.9f, -0.35f), new(-0.7f, -0.35f, 0.7f, 0.35f), new(-0.5f, 0.35f, 0.5f, 0.9f)];
    static readonly Box[] Upgrade = [new(-0.95f, -0.8f, 0.95f, -0.35f), new(-0.7f, -0.35f, 0.7f, 0.35f), new(-0.25f, 0.35f, 0.25f, 0.75f)];
    static readonly Box[] Guest = [new(-0.25f, 0.1f, 0.25f, 1.1f)];
    static readonly Box[] Rider = [new(-0.3f, 0.1f, 0.3f, 1.5f)];

    StageLayout layout = null!;

    public static TheoryData<int> All => [.. StageLayouts.Ids];

    IEnumerable<Thing> Gifts =>
        from station in layout.Stations
        where station.Kind is "Gift" or "BoostGift"
        select new Thing(station.Name, OnScreen(station.Floor.Position), Gift);

    IEnumerable<Thing> Upgrades =>
        from station in layout.Stations
        let pad = station.Places.UpgradePad
        where pad != null
        select new Thing($"the price of {station.Name}", OnScreen(station.OnStage(new Place(pad.Value.X, pad.Value.Z)).Position), Upgrade);

    /// <summary>The cook on a ride, who brings food to either end of the second counter.</summary>
    IEnumerable<Thing> Cook =>
        from counter in layout.Stations
        where counter.Name == "Counter2"
        from end in new[] { -1.6f, 1.6f }
        select new Thing($"the cook at {counter.Name}", OnScreen(counter.OnStage(new Place(end, -1.6f)).Position), Rider);

    [Theory]
    [MemberData(nameof(All))]
    public void No_gift_covers_a_price_a_guest_in_line_or_another_gift(int stageId)
    {
        layout = StageLayouts.Of(stageId);
        Thing[] gifts = [.. Gifts];
        IEnumerable<string> faults =
            from gift in gifts
            from other in gifts.TakeWhile(other => other != gift).Concat(Upgrades).Concat(Line(Guests))
            where gift.Meets(other)
            select $"{gift.Name} and {other.Name} cover each other.";
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Neither_guests_in_line_nor_the_cook_at_the_second_counter_hide_a_price(int stageId)
    {
        layout = StageLayouts.Of(stageId);
        IEnumerable<string> faults =
            from person in Line(Straight).Concat(Cook)
            from price in Upgrades
            where person.Meets(price)
            select $"{person.Name} hides {price.Name}.";
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    IEnumerable<Thing> Line(int guests) =>
        from counter in layout.Stations
        where counter.Kind == "Counter"
        from ahead in Enumerable.Range(0, guests)
        select new Thing($"guest {ahead + 1} before {counter.Name}", OnScreen(FromFront(counter.Queue, ahead * Spacing)), Guest);

    static Vector3 FromFront(Vector3[] way, float distance)
    {
        foreach ((Vector3 to, Vector3 from) in way.Reverse().Zip(way.Reverse().Skip(1)))
        {
            float length = Vector3.Distance(from, to);
            if (distance <= length)
                return Vector3.Lerp(to, from, distance / length);
            distance -= length;
        }

        return way[0];
    }

    Vector2 OnScreen(Vector3 place)
    {
        Vector3 seen = Vector3.Transform(place, Turns.FromAngles(0, -layout.Turn - MyCamera.UsualSide, 0));
        return new Vector2(seen.X, seen.Z * Slant);
    }

    readonly record struct Box(float Left, float Bottom, float Right, float Top);

    sealed record Thing(string Name, Vector2 Place, Box[] Boxes)
    {
        public bool Meets(Thing other) => Boxes.Any(own => other.Boxes.Any(its =>
            Place.X + own.Left < other.Place.X + its.Right && Place.X + own.Right > other.Place.X + its.Left
            && Place.Y + own.Bottom < other.Place.Y + its.Top && Place.Y + own.Top > other.Place.Y + its.Bottom));
    }
}
