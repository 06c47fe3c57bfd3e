namespace Hearth;

/// <summary>The steps of <see cref="Steps.Until"/>.</summary>
sealed class ImmediateSteps(Func<bool> isOver) : StepSource
{
    internal override Halt? Advance() => isOver() ? null : Wait.NextFrame.GetAwaiter();
}
