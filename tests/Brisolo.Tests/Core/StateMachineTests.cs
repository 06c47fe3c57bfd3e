/*
 * Checks the order in which StateMachine calls Enter, Excute and Exit on its states. Every Told
 * state writes its calls into the one diary that the test hands it, so a single list shows the
 * sequence across several states.
 */
namespace Brisolo.Tests.Core;

public class StateMachineTests
{
    readonly List<string> diary = [];

    [Fact]
    public void A_worker_leaves_one_state_before_the_next()
    {
        var machine = new StateMachine<string>("Anna");
        State<string> idle = new Told("idle", diary), clean = new Told("clean", diary);

        // Without a current state Update must pass quietly: the diary starts with the first Enter.
        machine.Update();
        machine.SetCurrentState(idle);
        machine.ChangeState(clean);
        machine.Update();
        // Changing to the state that is already current still runs Exit and Enter, and makes it
        // its own predecessor.
        machine.ChangeState(clean);

        Assert.Equal(["Anna enters idle", "Anna leaves idle", "Anna enters clean", "Anna does clean", "Anna leaves clean", "Anna enters clean"], diary);
        Assert.Equal(clean, machine.GetPrevState());
    }

    [Fact]
    public void A_worker_who_is_reassigned_drops_what_he_did()
    {
        var machine = new StateMachine<string>("Anna");
        machine.SetCurrentState(new Told("clean", diary));
        // Unlike ChangeState, SetCurrentState neither calls Exit nor remembers the state it
        // replaces.
        machine.SetCurrentState(new Told("idle", diary));

        Assert.Equal(["Anna enters clean", "Anna enters idle"], diary);
        Assert.Null(machine.GetPrevState());
    }

    sealed class Told(string name, List<string> diary) : State<string>
    {
        public override void Enter(string character) => diary.Add($"{character} enters {name}");

        public override void Excute(string character) => diary.Add($"{character} does {name}");

        public override void Exit(string character) => diary.Add($"{character} leaves {name}");
    }
}
