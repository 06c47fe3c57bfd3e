using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>
/// Timed work written in order: what an <c>async Steps</c> method returns. Calling the method does nothing yet. Its steps
/// run when they are started as a routine or awaited in one, once, and always on the game's thread. An exception ends
/// the whole routine: unlike with a task, a <c>catch</c> around the await of further steps never sees theirs.
/// </summary>
/// <remarks>
/// Iterators would read much the same, but every call of one is garbage, and a busy restaurant makes thousands a minute.
/// An async method lets us say where its variables live: in a <see cref="MethodSteps{T}"/> that is used again.
/// A Debug build behaves the same, but there the compiler makes an object of every call.
/// </remarks>
[AsyncMethodBuilder(typeof(StepsBuilder))]
public readonly record struct Steps
{
    readonly StepSource? source;
    readonly int life;

    internal Steps(StepSource source)
    {
        this.source = source;
        life = source.Life;
    }

    /// <summary>Nothing to do. Like all steps that end at once, awaiting it costs a frame.</summary>
    public static Steps None => default;

    internal bool IsImmediate => source is ImmediateSteps;

    StepSource? Source => source != null && source.Life == life ? source : null;

    /// <summary>
    /// A wait that asks anew each frame and, unlike all others, costs no frame when the answer is yes at once.
    /// A loop around it must await something else, too, or it hangs the game.
    /// </summary>
    public static Steps Until(Func<bool> isOver) => new(new ImmediateSteps(isOver));

    public Halt GetAwaiter() => new() { Steps = this };

    /// <summary>
    /// For whoever runs steps by hand: runs to the next await, and tells what that waits for. Null when no step is left.
    /// </summary>
    public Halt? Advance() => Source?.Advance();

    /// <summary>Gives up whatever is left. Open <c>finally</c> blocks and <c>using</c>s are closed. Never from within a step.</summary>
    public void End() => Source?.End();
}
