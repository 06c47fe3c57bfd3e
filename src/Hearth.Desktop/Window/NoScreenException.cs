namespace Hearth.Desktop;

/// <summary>There is no screen to open a window on. The message says so in one sentence that players may read.</summary>
public sealed class NoScreenException(string message) : Exception(message)
{
    internal const string NoWindow = "The game's window can't be opened: it needs a screen with OpenGL 3.3.";
}
