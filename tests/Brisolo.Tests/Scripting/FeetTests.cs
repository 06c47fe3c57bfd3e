/*
 * Lets Feet lead the cook around a counter in frames of an eighth of a second, from ten slightly
 * different starting places.
 */
using Brisolo.Scripting;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Scripting;

public sealed class FeetTests
{
    [Fact]
    public void In_long_frames_the_cook_never_steps_to_and_fro_over_a_corner()
    {
        const float LongFrame = 0.125f;
        Open();
        Singletons.customerSpawner.SpawnStop();
        Singletons.objectPoolManager.PushAll();
        for (int start = 0; start < 10; start++)
        {
            // The counter stands between the two places.
            Cook.ThisAgent.Warp(new Vector3(5.6f, 0, 8.6f - (0.07f * start)));
            var feet = new Feet(new Vector3(5.6f, 0, 11.6f));
            (Vector3 beforeLast, Vector3 last) = (default, default);
            for (int frame = 0; frame < 12 && !feet.HasArrived; frame++)
            {
                feet.Step();
                GameLoop.RunFrame(LongFrame);
                // Compared with the place two frames ago, since stepping to and fro brings him
                // back there. In the first two frames that is still the origin, far from his
                // start.
                Assert.True(Vector3.Distance(Cook.Object.Position, beforeLast) > 0.05f);
                (beforeLast, last) = (last, Cook.Object.Position);
            }
        }
    }
}
