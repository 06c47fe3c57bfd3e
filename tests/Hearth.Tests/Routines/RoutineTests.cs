namespace Hearth.Tests;

public class RoutineTests
{
    readonly Host host;
    readonly List<string> said = [];

    public RoutineTests() => host = new SceneObject("Host").Add<Host>();

    string Said => string.Join(" ", said);

    [Fact]
    public void The_first_step_runs_inside_the_start_call_and_the_next_one_a_frame_later()
    {
        host.InFrame = () =>
        {
            host.InFrame = null;
            host.StartRoutine(Count());
            said.Add("started");
        };

        GameLoop.RunFrame();
        Assert.Equal("0 started", Said);
        GameLoop.RunFrame();
        Assert.Equal("0 started 1", Said);
    }

    [Fact]
    public void Waiting_for_a_routine_that_ends_at_once_still_costs_a_frame()
    {
        int rounds = 0;
        host.StartRoutine(GoRound(routine: false));
        host.StartRoutine(GoRound(routine: true));

        GameLoop.RunFrame();
        GameLoop.RunFrame();

        Assert.Equal(6, rounds);

        async Steps GoRound(bool routine)
        {
            while (true)
            {
                rounds++;
                await (routine ? host.StartRoutine(Nothing()).UntilDone : Nothing().GetAwaiter());
            }
        }

        static async Steps Nothing()
        {
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_waits_for_a_longer_routine_goes_on_in_the_frame_in_which_it_ends(bool asRoutine)
    {
        host.StartRoutine(Outer());

        GameLoop.RunFrame();
        Assert.Equal("begins works", Said);
        GameLoop.RunFrame();
        Assert.Equal("begins works ends goes-on", Said);

        async Steps Outer()
        {
            said.Add("begins");
            await (asRoutine ? host.StartRoutine(Inner()).UntilDone : Inner().GetAwaiter());
            said.Add("goes-on");
        }

        async Steps Inner()
        {
            await Wait.NextFrame;
            said.Add("works");
            await Wait.NextFrame;
            said.Add("ends");
        }
    }

    [Fact]
    public void Each_wait_lasts_as_long_as_it_says()
    {
        bool doorIsOpen = false;
        var ends = new Dictionary<string, double>();
        host.StartRoutine(Await("game", Wait.Seconds(0.5f)));
        host.StartRoutine(Await("real", Wait.RealSeconds(0.5f)));
        host.StartRoutine(Await("until", Wait.Until(() => doorIsOpen)));
        host.StartRoutine(Await("while", Wait.While(() => !doorIsOpen)));

        Clock.Scale = 0.5f;
        GameLoop.RunSeconds(0.6f);
        Assert.Equal(["real"], ends.Keys);
        doorIsOpen = true;
        GameLoop.RunSeconds(0.6f);

        Assert.Equal(0.5, ends["real"], 0.02);
        Assert.Equal(1, ends["game"], 0.02);
        Assert.Equal(0.6, ends["until"], 0.02);
        Assert.Equal(ends["until"], ends["while"]);

        async Steps Await(string name, Wait wait)
        {
            await wait;
            ends[name] = Clock.RealNow;
        }
    }

    [Fact]
    public void The_end_of_a_frame_comes_after_all_late_frames()
    {
        host.InLateFrame = () => said.Add("late");
        host.StartRoutine(AwaitEnd());
        GameLoop.RunFrame();
        Assert.Equal("late end", Said);

        async Steps AwaitEnd()
        {
            await Wait.EndOfFrame;
            said.Add("end");
        }
    }

    [Fact]
    public void Stopping_by_name_ends_all_of_that_name_and_no_other()
    {
        host.StartRoutine(Count());
        host.StartRoutine(this.Count());
        host.StartRoutine(CountDown());
        Routine other = new SceneObject("Other").Add<Host>().StartRoutine(Count());

        host.StopRoutine(nameof(Count));
        said.Clear();
        GameLoop.RunFrame();

        Assert.Equal("-1 1", Said);
        host.StopRoutine(other);
        Assert.True(other.IsDone);
    }

    [Fact]
    public void A_routine_that_stops_itself_finishes_its_step()
    {
        Routine? routine = null;
        routine = host.StartRoutine(GiveUp());
        GameLoop.RunFrame();
        GameLoop.RunFrame();
        Assert.Equal("stopped paid tidied", Said);

        async Steps GiveUp()
        {
            try
            {
                await Wait.NextFrame;
                routine?.Stop();
                said.Add("stopped");
                said.Add("paid");
                await Wait.NextFrame;
                said.Add("too far");
            }
            finally
            {
                said.Add("tidied");
            }
        }
    }

    [Fact]
    public void A_routine_whose_wait_fails_lets_go_of_what_it_holds()
    {
        host.StartRoutine(Hold());
        GameLoop.RunFrame();

        Assert.Equal("tidied", Said);
        ErrorLog.Expect("It is gone.");

        async Steps Hold()
        {
            try
            {
                await Wait.Until(static () => throw new InvalidOperationException("It is gone."));
            }
            finally
            {
                said.Add("tidied");
            }
        }
    }

    [Fact]
    public void A_failing_routine_is_logged_by_name_and_harms_nobody()
    {
        host.StartRoutine(Burn());
        host.StartRoutine(Count());

        GameLoop.RunFrame();
        GameLoop.RunFrame();

        Assert.Equal("0 1 2", Said);
        Assert.StartsWith("Routine Burn() of Host: It burns.", Assert.Single(ErrorLog.Take()));

        static async Steps Burn()
        {
            await Wait.NextFrame;
            throw new InvalidOperationException("It burns.");
        }
    }

    [Fact]
    public void Routines_end_with_their_object_but_not_with_their_component_switch()
    {
        host.StartRoutine(Count());
        host.Enabled = false;
        GameLoop.RunFrame();
        Assert.Equal("0 1", Said);

        host.Object.Active = false;
        host.Object.Active = true;
        GameLoop.RunFrame();
        Assert.Equal("0 1", Said);

        host.StartRoutine(Count());
        host.Object.Destroy();
        GameLoop.RunFrame();
        Assert.Equal("0 1 0", Said);
    }

    [Fact]
    public void On_a_hidden_object_no_routine_starts()
    {
        host.Object.Active = false;
        Assert.True(host.StartRoutine(Count()).IsDone);
        Assert.Empty(said);
    }

    [Fact]
    public void A_stopped_routine_tidies_up_from_the_inside_out_even_when_some_of_that_fails()
    {
        host.StartRoutine(Hold("table", Hold("tray", Hold("cup", Count())))).Stop();

        Assert.Equal("0 cup tray table", Said);
        ErrorLog.Expect("The tray is gone.");

        async Steps Hold(string thing, Steps work)
        {
            try
            {
                await work;
                said.Add("too far");
            }
            finally
            {
                said.Add(thing);
                Assert.True(thing != "tray", "The tray is gone.");
            }
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Stopping_many_spares_what_their_tidying_up_starts(bool byName)
    {
        host.StartRoutine(Guard(reliefs: 3));

        if (byName)
            host.StopRoutine(nameof(Guard));
        else
            host.StopAllRoutines();

        Assert.Equal("3 2", Said);

        async Steps Guard(int reliefs)
        {
            try
            {
                said.Add($"{reliefs}");
                await Wait.Seconds(1);
            }
            finally
            {
                if (reliefs > 0)
                    host.StartRoutine(Guard(reliefs - 1));
            }
        }
    }

    [Fact]
    public void A_routine_that_catches_its_cut_off_is_reported()
    {
        host.StartRoutine(Stubborn()).Stop();

        Assert.Equal("goes-on tidied", Said);
        ErrorLog.Expect("has caught its cut-off");

        async Steps Stubborn()
        {
            try
            {
                try
                {
                    await Wait.NextFrame;
                }
                catch (Exception)
                {
                    said.Add("goes-on");
                }
            }
            finally
            {
                said.Add("tidied");
            }
        }
    }

    [Fact]
    public void Whoever_still_holds_a_routine_or_steps_that_are_over_can_not_touch_their_successors()
    {
        Steps oldSteps = Count();
        Routine old = host.StartRoutine(oldSteps);
        old.Stop();
        GameLoop.RunFrame();
        Routine successor = host.StartRoutine(Count());

        old.Stop();
        Assert.Null(oldSteps.Advance());
        GameLoop.RunFrame();

        Assert.Equal((true, false), (old.IsDone, successor.IsDone));
        Assert.Equal("0 0 1", Said);
    }

#if DEBUG
    [Fact(Skip = "For the debugger's sake, the compiler makes an object of every call.")]
#else
    [Fact]
#endif
    public void Routines_allocate_nothing_while_they_run_begin_and_end()
    {
        for (int i = 0; i < 50; i++)
            new SceneObject("Guest").Add<Host>().StartRoutine(Loop());
        GameLoop.RunSeconds(2);

        long before = GC.GetAllocatedBytesForCurrentThread();
        GameLoop.RunSeconds(2);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        async Steps Loop()
        {
            while (true)
            {
                await Rest(0.1f);
                await host.StartRoutine(Rest(0.1f)).UntilDone;
                host.StartRoutine(Rest(1)).Stop();
            }
        }

        static async Steps Rest(float seconds) => await Wait.Seconds(seconds);
    }

    async Steps Count()
    {
        for (int i = 0; ; i++)
        {
            said.Add($"{i}");
            await Wait.NextFrame;
        }
    }

    async Steps CountDown()
    {
        for (int i = 0; ; i--)
        {
            said.Add($"{i}");
            await Wait.NextFrame;
        }
    }

    sealed class Host : Component
    {
        internal Action? InFrame { get; set; }

        internal Action? InLateFrame { get; set; }

        protected override void OnFrame() => InFrame?.Invoke();

        protected override void OnLateFrame() => InLateFrame?.Invoke();
    }
}
