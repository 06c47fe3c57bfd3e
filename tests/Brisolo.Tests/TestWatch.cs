using Brisolo;

namespace Hearth.Tests;

/// <summary>The game has static state of its own, beside the engine's.</summary>
sealed partial class TestWatch
{
    static partial void ResetGame() => Launcher.Reset();
}
