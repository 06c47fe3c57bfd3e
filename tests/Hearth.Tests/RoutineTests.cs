/*
 * Checks that an iterator routine waiting for another one that ends at once goes on a frame later,
 * not in the same step.
 */
using System.Collections;

namespace Hearth.Tests;

public class RoutineTests
{
    readonly Host host;

    public RoutineTests()
    {
        GameLoop.Reset();
        host = new SceneObject("Host").Add<Host>();
    }

    [Fact]
    public void Waiting_for_a_routine_that_ends_at_once_still_costs_a_frame()
    {
        int rounds = 0;
        host.StartRoutine(GoRound());

        GameLoop.RunFrame(Clock.FrameSeconds);
        GameLoop.RunFrame(Clock.FrameSeconds);

        // One round runs inside StartRoutine and one in each of the two frames: 1 + 2 = 3.
        Assert.Equal(3, rounds);

        IEnumerator GoRound()
        {
            while (true)
            {
                rounds++;
                yield return Nothing();
            }
        }

        static IEnumerator Nothing()
        {
            yield break;
        }
    }

    sealed class Host : Component;
}
