namespace Cleaner_State;

/// <summary>One task of the robot, written as one routine. Both robots share one instance of each.</summary>
public abstract class CleanerState : State<Cleaner>
{
    public sealed override void Enter(Cleaner character) => character.Task = character.StartRoutine(Run(character));

    public sealed override void Excute(Cleaner character)
    {
        if (character.Task.IsDone)
            character.thisStateMachine.ChangeState(Next(character));
    }

    public sealed override void Exit(Cleaner character) => character.Task.Stop();

    protected abstract Steps Run(Cleaner robot);

    /// <summary>Unless a state knows better: to the next table if there is one, else home.</summary>
    protected virtual CleanerState Next(Cleaner robot)
    {
        robot.Reserve(null);
        return HasWork(robot) ? Idle.instance : MoveToCharge.instance;
    }

    protected static bool HasWork(Cleaner robot) => Cleaner.HasCharge && robot.FindTable() != null;

    /// <summary>Drives as near to a place as it gets, or until the drive is called off.</summary>
    protected static async Steps DriveTo(Cleaner robot, Vector3 place, Func<Cleaner, bool> isCalledOff)
    {
        robot.ThisAgent.SetDestination(place);
        while (!robot.HasArrived && !isCalledOff(robot))
            await Hearth.Wait.NextFrame;
        robot.ThisAgent.ResetPath();
    }
}
