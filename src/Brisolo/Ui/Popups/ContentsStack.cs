namespace Brisolo;

/// <summary>Which screens that fill everything are open, the last one on top.</summary>
public static class ContentsStack
{
    static readonly Stack<EContents> _stack = [];

    public static int Count => _stack.Count;

    public static void Push(EContents currentContents) => _stack.Push(currentContents);

    /// <summary>The screen on top closes, whichever says so.</summary>
    public static void Pop(EContents currentContents) => _stack.TryPop(out _);
}
