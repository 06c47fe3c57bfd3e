namespace Hearth.Desktop;

/// <summary>There is no screen to open a window on. The message says so in one sentence that players may read.</summary>
public sealed class NoScreenException(string message) : Exception(message);
