namespace Hearth;

/// <summary>Where <see cref="Steps"/> come from.</summary>
abstract class StepSource
{
    /// <summary>Goes up when the source is put to other work, which tells all earlier holders that theirs is over.</summary>
    internal int Life { get; private protected set; }

    internal abstract Halt? Advance();

    internal virtual void End()
    {
    }
}
