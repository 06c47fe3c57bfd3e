/*
 * Brings workers, the cook or a bare navigation agent close to somebody else and measures the room
 * left between their middles. Each test first opens a restaurant or enters a stage, then places
 * people by hand and runs simulated time. The gap is read either at the end or all along the walk,
 * through Distance.
 */
using Brisolo.Scripting;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Characters;

/// <summary>People keep out of each other where nothing in the rules would make them.</summary>
public sealed class ElbowroomTests
{
    const float Touching = 0.4f;        // metres from middle to middle

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Staff_with_nothing_to_do_rest_apart()
    {
        Open();
        Singletons.customerSpawner.SpawnStop();
        Unlock(5);
        GameLoop.RunSeconds(240);

        List<Worker> crew = Game.CurStage.WorkersAtWork;
        Assert.All(crew, static worker => Assert.True(worker.IsAsleep));
        Assert.All(crew, worker => Assert.DoesNotContain(crew, other => other != worker && Distance(worker, other) < 1.2f));
    }

    [Fact]
    public void A_worker_who_squeezes_past_another_does_not_stop_in_him()
    {
        Open("AB_DRAW=0");
        Worker[] crew = Hire(2);
        Vector3 place = crew[0].Object.Position;
        crew[1].Object.Position = place;

        // He starts exactly inside his colleague and is sent 0.7 m off, beyond Touching. The
        // colleague must keep his exact place, so the gap has to come from the walker.
        Routine walk = crew[1].StartRoutine(crew[1].WalkTo(place + (0.7f * Vector3.UnitX), crew, static _ => false));
        RunUntil(() => walk.IsDone);

        Assert.Equal(place, crew[0].Object.Position);
        Assert.True(Distance(crew[0], crew[1]) > Touching);
    }

    [Fact]
    public void A_worker_makes_room_on_his_side_of_the_wall()
    {
        EnterStage(3);
        BuildEverything();
        Worker[] crew = [.. Game.CurStage.Staffs.Take(2)];
        Vector3 behindTheHall = new(18.87f, 0, 0.49f);
        crew[0].Object.Position = behindTheHall;
        // 0.34 m is less than Touching, so standing by has to widen the gap within the second
        // allowed below.
        crew[1].Object.Position = behindTheHall + (0.34f * Vector3.UnitX);
        Array.ForEach(crew, static worker => worker.StartWork(isHired: true));

        Routine step = crew[0].StartRoutine(crew[0].StandBy(0));
        RunUntil(() => step.IsDone, seconds: 1);

        Assert.True(Distance(crew[0], crew[1]) > Touching);
    }

    [Fact]
    public void The_cook_swerves_round_a_waiting_guest_and_can_still_walk_up_to_him()
    {
        Open();
        Customer guest = WaitingGuest();
        Cook.ThisAgent.Warp(guest.Object.Position - (2 * Vector3.UnitX));
        float nearest = float.MaxValue;
        // The stick is pushed as seen by the camera, so the world's x axis is turned back by the
        // camera's yaw to lead straight at the guest.
        Vector3 seen = Vector3.Transform(Vector3.UnitX, Turns.FromAngles(0, -Camera.Main!.Object.Angles.Y, 0));
        for (int frame = 0; frame < Clock.FramesPerSecond; frame++)
        {
            PushStick(seen.X, seen.Z, Clock.FrameSeconds);
            nearest = Math.Min(nearest, Distance(Cook, guest));
        }

        // From 2 m before the guest to over 1 m beyond him in one second, passing within 1 m:
        // neither stopping nor a wide detour will do.
        Assert.True(Cook.Object.Position.X > guest.Object.Position.X + 1);
        Assert.InRange(nearest, Touching, 1);

        var feet = new Feet(guest.Object.Position);
        RunUntil(() => feet.Step() && feet.HasArrived);
    }

    [Fact]
    public void Whoever_finds_his_own_way_goes_round_a_waiting_guest()
    {
        Open();
        Customer guest = WaitingGuest();
        NavAgent walker = new SceneObject("Walker") { Position = guest.Object.Position - (1.5f * Vector3.UnitX) }.Add<NavAgent>();
        walker.SetDestination(guest.Object.Position + (1.5f * Vector3.UnitX));

        RunUntil(() =>
        {
            Assert.True(Distance(walker, guest) > Touching);
            return !walker.HasPath;
        });
    }

    static Customer WaitingGuest()
    {
        List<Customer> line = Game.ZoneCounters[0][0].Line.Members;
        // The count is tested first because the fourth member is read by index.
        RunUntil(() => line.Count > 3 && line[3].ThisAnimator.GetBool("Wait"), seconds: 60);
        return line[3];
    }

    static float Distance(Component one, Component other) => Vector3.Distance(one.Object.Position, other.Object.Position);
}
