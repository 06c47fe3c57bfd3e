using System.Collections;

namespace Hearth;

/// <summary>
/// A wait that asks anew each frame and, unlike all others, costs no frame when the answer is yes at once.
/// A loop around it must yield something else, too, or it hangs the game.
/// </summary>
public sealed class PromptSteps(Func<bool> isOver) : IEnumerator
{
    public object? Current => null;

    public bool MoveNext() => !isOver();

    public void Reset() => throw new NotSupportedException();
}
