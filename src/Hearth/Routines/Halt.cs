using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>The only thing that <see cref="Steps"/> may await.</summary>
public interface IHalt : INotifyCompletion
{
    Halt GetAwaiter();
}

/// <summary>What a routine stands still for at an await: a wait, further steps, or the end of a routine or a tween.</summary>
public readonly struct Halt : IHalt
{
    /// <summary>Never: the routine decides when it goes on.</summary>
    public bool IsCompleted => false;

    internal Wait? Wait { get; init; }

    internal Steps? Steps { get; init; }

    internal Routine Routine { get; init; }

    internal Tween Tween { get; init; }

    public Halt GetAwaiter() => this;

    public void GetResult() => CutOff.ThrowIfArmed();

    void INotifyCompletion.OnCompleted(Action continuation) => throw new InvalidOperationException("Only a routine can wait for the game's time.");
}
