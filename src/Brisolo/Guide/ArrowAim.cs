using Brisolo.Content;

namespace Brisolo;

/// <summary>Where the tip of an arrow must be so that the player sees it on a thing, all the time that it bobs.</summary>
static class ArrowAim
{
    /// <summary>Metres up the screen. Higher, and it would leave a small thing.</summary>
    internal const float Bob = 0.3f;

    const float ToRoundedCorner = 0.44f;    // of a pad's width
    const float FromEnd = 0.5f;             // metres, of a long station, where the boxes lie on a packing table
    const float HalfWidth = 0.8f;           // of a price, which is wider than the arrow
    const float HalfHeight = 0.3f;          // of a price
    const float HalfArrow = 0.45f;          // from its middle to its side
    const float PriceBelowMiddle = 0.65f;   // of its pad
    const float BelowMiddle = 1.2f;         // to the lower edge of a pad's price, with some room
    static readonly float Length = GuideArrows.HoverSize * Balloons.UnitsPerPixel;

    internal static Vector3 TipToMiddle => Up * Length / 2;

    /// <summary>The camera looks down: what is moved up the screen may as well lie further back on the floor.</summary>
    static Vector3 Up => Vector3.Transform(Vector3.UnitY, Turns.FromAngles(Balloons.FacingCamera));

    static Vector3 Right => Vector3.Transform(Vector3.UnitX, Turns.FromAngles(Balloons.FacingCamera));

    /// <summary>
    /// Where the tip begins to bob, in the world. The arrow comes from above, unless it would cover the price of a pad that
    /// lies behind the thing.
    /// </summary>
    internal static (Vector3 Tip, bool IsFromBelow) On(SceneObject thing)
    {
        // A pad shows in its middle what it builds. Of a post, the near half may be hidden behind its station.
        if (thing.GetInChildren<PaidArea>() is { } pad)
            return (pad.Object.Position + (Up * ((pad.Width * ToRoundedCorner) - Bob)), false);
        if (thing.Get<ModelView>() != null)
            return (thing.Position, false);

        Vector3 middle = MiddleOf(thing), halfBob = Up * Bob / 2;
        return PaidArea.OnOffer().Any(other => IsPriceAbove(middle, other)) ? (middle + halfBob, true) : (middle - halfBob, false);
    }

    static bool IsPriceAbove(Vector3 place, PaidArea pad)
    {
        Vector3 way = pad.Object.Position - (Up * PriceBelowMiddle) - place;
        return Math.Abs(Vector3.Dot(way, Right)) < HalfWidth + HalfArrow
            && Vector3.Dot(way, Up) is var height && height > -HalfHeight && height < Length + Bob + HalfHeight;
    }

    static Vector3 MiddleOf(SceneObject thing)
    {
        if (thing.Get<MoneyArea>() is { Money.Count: > 0 } pile)
            return pile.Money.Aggregate(Vector3.Zero, static (sum, note) => sum + note.Object.Position) / pile.Money.Count;
        if (thing.Get<NavObstacle>() is { } body)
            return TopOf(body, body.Center.X);

        // On a bare floor there is nothing to see: he is to put something onto the station behind it, or to take it from there.
        bool isBareFloor = thing.Get<StorageZone>() != null || thing.Get<PickupZone>() != null;
        return isBareFloor && thing.Parent?.GetInChildren<NavObstacle>() is { } station ? TopOf(station, thing.LocalPosition.X) : thing.Position;
    }

    /// <summary>The part of the screen that a thing takes up, with its price and the arrow.</summary>
    internal static Rect Around(Vector3 thing, Vector3 tip, Camera camera) => Rect.Between(
        camera.WorldToScreen(tip + (Up * (Bob + Length)) - (Right * HalfWidth)),
        camera.WorldToScreen(thing - (Up * BelowMiddle) + (Right * HalfWidth)));

    static Vector3 TopOf(NavObstacle body, float x)
    {
        float reach = Math.Max((body.Size.X / 2) - FromEnd, 0);
        return body.Object.ToWorld(new Vector3(
            Math.Clamp(x, body.Center.X - reach, body.Center.X + reach), body.Center.Y + (body.Size.Y / 2), body.Center.Z));
    }
}
