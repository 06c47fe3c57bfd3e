using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Brisolo.Desktop;

/// <summary>Whoever ends the program politely, or logs out, leaves like a player: the game saves.</summary>
sealed class LeaveSignals : IDisposable
{
    static readonly PosixSignal[] Signals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT];
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(3);
    static readonly TimeSpan LongestSave = LongestWait + TimeSpan.FromSeconds(1);

    readonly TaskCompletionSource came = new(TaskCreationOptions.RunContinuationsAsynchronously);
    readonly TaskCompletionSource saved = new();
    readonly Stopwatch sinceFirst = new();
    readonly PosixSignalRegistration[] registrations;
    bool isTaken;

    public LeaveSignals() => registrations = Array.ConvertAll(Signals, signal => PosixSignalRegistration.Create(signal, Leave));

    public bool HasCome => came.Task.IsCompleted;

    /// <summary>Whoever shuts the computer down does not wait for ever until the game can save.</summary>
    public bool IsOverdue => HasCome && sinceFirst.Elapsed > LongestWait;

    /// <summary>True once. A session that ends may send several at the same time, which are not meant as an answer to the game.</summary>
    public bool TakeFirst() => HasCome && !Interlocked.Exchange(ref isTaken, true);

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
        sinceFirst.Start();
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
