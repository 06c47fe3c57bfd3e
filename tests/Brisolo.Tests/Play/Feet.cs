using Brisolo.Scripting;

namespace Brisolo.Tests.Play;

/// <summary>
/// How players of the tests get about: they push the joystick until the cook stands where he can do something, and let
/// go. They walk round tables and people, and get nowhere that a player can't.
/// </summary>
sealed class Feet
{
    const float FewMetres = 3;          // from the middle of a thing to where one can stand
    const float SamePlace = 0.1f;

    WalkGuide? way;
    Vector3 goal;

    /// <summary>Takes a step towards a thing, if the cook does not stand there yet.</summary>
    public void GoTo(SceneObject thing)
    {
        Vector3 floor = FloorAt(thing);
        if (way == null || Vector3.Distance(floor, goal) > SamePlace)
            (way, goal) = (new WalkGuide(Restaurant.Cook, floor), floor);
        Singletons.Joystick.Hold(way.HasArrived ? Vector2.Zero : way.NextPush());
    }

    /// <summary>Where one stands to use a thing: in the middle of its floor, or beside it.</summary>
    static Vector3 FloorAt(SceneObject thing)
    {
        Vector3 middle = thing.GetInChildren<BoxVolume>() is { } area ? area.Object.ToWorld(area.Center) : thing.Position;
        Assert.True(Navigation.FindNearest(middle with { Y = 0 }, FewMetres, out Vector3 floor), $"Nobody can stand at {thing.Name}.");
        return floor;
    }
}
