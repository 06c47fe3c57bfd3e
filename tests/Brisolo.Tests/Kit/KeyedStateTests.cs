/*
 * Drives a SimpleStateMachine through small states that write into a diary when they start and
 * finish. Begin hands the machine its states and a component to run on, and enters "fry"; from
 * there the state's own routine asks for the next one. The diary shows the order, and ErrorLog
 * shows the refused changes.
 */
using SimpleFSM;

namespace Brisolo.Tests;

public sealed class KeyedStateTests
{
    readonly List<string> diary = [];
    readonly SimpleStateMachine<string> machine = new();
    readonly Dictionary<string, SimpleState<string>?> states;

    /// <summary>
    /// The null under "rest" is on purpose: a key without a state must be refused just like an
    /// unknown key.
    /// </summary>
    public KeyedStateTests() => states = new() { ["fry"] = new Job("fry", "serve", diary), ["serve"] = new Job("serve", null, diary), ["rest"] = null };

    [Fact]
    public void A_state_runs_a_routine_and_asks_for_the_next()
    {
        Begin();
        GameLoop.RunSeconds(2);

        // The old state finishes before the new one starts. The first entry ends in a blank
        // because there was no state before it.
        Assert.Equal(["fry after ", "fry before serve", "serve after fry"], diary);
        Assert.Equal("serve", machine.CurrentStateKey);
    }

    [Fact]
    public void A_wrong_key_keeps_the_state_and_a_released_machine_has_none()
    {
        Begin();
        machine.ChangeState("dance");
        machine.ChangeState("rest");
        Assert.Equal((2, "fry"), (ErrorLog.Take().Count, machine.CurrentStateKey));

        machine.Release();
        // Longer than the one second of fry's routine, which must not bring the released machine
        // to "serve".
        GameLoop.RunSeconds(2);
        Assert.Null(machine.CurrentStateKey);
        machine.ChangeState("fry");
        ErrorLog.Expect("사용할 상태가 하나도 없습니다.");

        Begin();
        Assert.Equal("fry", machine.CurrentStateKey);
    }

    void Begin()
    {
        machine.Init(states, new SceneObject("Cook").Add<Cook>());
        machine.ChangeState("fry");
    }

    sealed class Cook : Component;

    sealed class Job(string key, string? next, List<string> diary) : SimpleState<string>
    {
        public override string StateKey => key;

        protected override void _Start(string? preStateKey, object? startParam)
        {
            diary.Add($"{key} after {preStateKey}");
            StartCoroutine(Work());
        }

        protected override void _Finish(string nextStateKey) => diary.Add($"{key} before {nextStateKey}");

        /// <summary>
        /// Asks for the next state after a second; with no next one the state simply stays.
        /// </summary>
        async Steps Work()
        {
            await Wait.Seconds(1);
            if (next != null)
                ChangeState(next);
        }
    }
}
