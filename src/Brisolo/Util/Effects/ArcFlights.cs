using Vantrel.Core;
using Vantrel.Util;

namespace Brisolo;

/// <summary>Throws anything that is no <see cref="Item"/>. The flight goes on when the thrower leaves the scene.</summary>
public static class ArcFlights
{
    /// <summary>With <paramref name="look"/> the thing faces where it flies. <paramref name="landed"/> comes a frame after the landing.</summary>
    public static void Throw(SceneObject thing, Vector3 target, float seconds, float height, bool look, Action? landed, bool inWorld) =>
        App.Coroutine(Fly(thing, target, seconds, height, look, landed, inWorld));

    static async Steps Fly(SceneObject thing, Vector3 target, float seconds, float height, bool look, Action? landed, bool inWorld)
    {
        Vector3 start = inWorld ? thing.Position : thing.LocalPosition;
        for (float progress = 0; progress < 1;)
        {
            progress = seconds > 0 ? Math.Min(progress + (Clock.Delta / seconds), 1) : 1;
            Vector3 place = Arc.At(start, target, height, progress);
            StepTo(thing, inWorld || thing.Parent == null ? place : thing.Parent.ToWorld(place), look);
            await Wait.NextFrame;
            if (!thing.Exists())
                return;
        }

        landed?.Invoke();
    }

    static void StepTo(SceneObject thing, Vector3 place, bool look)
    {
        if (look && place != thing.Position)
            thing.Rotation = Turns.LookAlong(place - thing.Position);
        thing.Position = place;
    }
}
