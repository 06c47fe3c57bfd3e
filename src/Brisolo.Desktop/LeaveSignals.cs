using System.Runtime.InteropServices;

namespace Brisolo.Desktop;

/// <summary>Whoever ends the program politely, or logs out, leaves like a player: the game saves.</summary>
sealed class LeaveSignals : IDisposable
{
    static readonly PosixSignal[] Signals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT];
    static readonly TimeSpan LongestSave = TimeSpan.FromSeconds(4);

    readonly TaskCompletionSource came = new(TaskCreationOptions.RunContinuationsAsynchronously);
    readonly TaskCompletionSource saved = new();
    readonly PosixSignalRegistration[] registrations;

    public LeaveSignals() => registrations = Array.ConvertAll(Signals, signal => PosixSignalRegistration.Create(signal, Leave));

    public bool HasCome => came.Task.IsCompleted;

    /// <summary>The same script, which ends when a signal comes: a game that waits for its next line must leave too.</summary>
    public TextReader Interrupting(TextReader script) => new Script(script, came.Task);

    /// <summary>The game has saved.</summary>
    public void Dispose()
    {
        saved.TrySetResult();
        Array.ForEach(registrations, registration => registration.Dispose());
    }

    void Leave(PosixSignalContext signal)
    {
        signal.Cancel = true;
        came.TrySetResult();

        // When a session ends, Windows stops the program as soon as this returns.
        if (OperatingSystem.IsWindows())
            saved.Task.Wait(LongestSave);
    }

    sealed class Script(TextReader lines, Task interruption) : TextReader
    {
        public override string? ReadLine()
        {
            Task<string?> line = Task.Run(lines.ReadLine);
            return Task.WaitAny(interruption, line) == 0 ? null : line.GetAwaiter().GetResult();
        }
    }
}
