namespace Brisolo;

/// <summary>A move of the map's camera that the player does not steer. One that follows something lasts until the next begins.</summary>
sealed class MapGlide(MapSight from, MapSight goal, float seconds, SceneObject? followed)
{
    float share;

    internal MapSight Goal => followed == null ? goal : goal with { Middle = followed.LocalPosition with { Y = 0 } };

    internal bool IsOver => share >= 1 && followed == null;

    internal MapSight Step()
    {
        share = Math.Min(1, share + (Clock.Delta / seconds));
        float eased = Smooth(share);
        return new MapSight(Vector3.Lerp(from.Middle, Goal.Middle, eased), float.Lerp(from.Rate, Goal.Rate, eased));
    }

    /// <summary>From 0 to 1, starting and ending softly.</summary>
    internal static float Smooth(float share) => share * share * (3 - (2 * share));
}
