using System.Runtime;
using System.Runtime.CompilerServices;
using Brisolo.Scripting;
using Hearth;
using Hearth.Desktop;
using Rv;

namespace Brisolo.Desktop;

/// <summary>One run of the game, from its start to its end, with a window or without.</summary>
sealed class GameRun(Arguments arguments, TextReader? lines)
{
    const string StartProfile = "Start.profile";
    static readonly TimeSpan ReadingTime = TimeSpan.FromSeconds(0.5);

    readonly FrameMeter meter = new();
    readonly BackgroundWriter? answers = lines == null ? null : StandardStreams.OpenAnswers();

    /// <summary>Gives the program's exit status.</summary>
    public int Play() => arguments.IsHeadless ? Play(null) : PlayInWindow();

    // On its own, so that a game without a window never touches the drawing libraries.
    [MethodImpl(MethodImplOptions.NoInlining)]
    int PlayInWindow()
    {
        // .NET notes what a start has to compile. The next start does that on other cores, while the window opens.
        // A pipe in the note's place has no length, and to open it would take for ever.
        ProfileOptimization.SetProfileRoot(arguments.Game.DataFolder);
        if (new FileInfo(Path.Join(arguments.Game.DataFolder, StartProfile)) is not { Exists: true, Length: 0 })
            ProfileOptimization.StartProfile(StartProfile);

        // A script sees the same picture on every screen.
        using var window = new GameWindow("Brisolo", arguments.Size ?? (lines == null ? null : (720, 1280)));
        window.IsScripted = lines != null;
        // A script does not wait for sounds to end.
        using Speaker? speaker = window.IsScripted ? null : new Speaker();
        return Play(new ShownGame(window, speaker));
    }

    int Play(ShownGame? shown)
    {
        var commands = new ScriptCommands(meter, shown);
        using var signals = new LeaveSignals();
        ScriptPlayer? script = answers == null ? null : new(signals.Interrupting(lines!), answers, commands);

        Launcher.Start(arguments.Game);
        bool hasHeld = TryRunFrames(shown, script, signals);
        if (signals.HasCome)
            Patience.Longest = TimeSpan.Zero;       // no shutdown is held up any longer
        if (!commands.WasKilled)
            GameLoop.Quit();

        // Whoever reads the answers may take his time, unless somebody wants the game to end.
        while (answers?.Finish(ReadingTime) == false && IsWanted(shown, signals))
        {
        }

        if (answers?.Failure is not { } failure)
            return hasHeld && script?.HasFailed != true ? 0 : 1;
        Log.Error("The answers can't be written: ", failure);
        return 1;
    }

    // A fault in drawing ends the game, but must not keep it from its last save.
    bool TryRunFrames(ShownGame? shown, ScriptPlayer? script, LeaveSignals signals)
    {
        try
        {
            while (!GameLoop.IsQuitting && !HasLeft(shown, signals) && answers?.Failure == null && script?.Advance() != false)
                RunFrame(shown, isScripted: script != null);
            return true;
        }
        catch (Exception failure)
        {
            Log.Error("The game can't go on: ", failure);
            return false;
        }
    }

    static bool HasLeft(ShownGame? shown, LeaveSignals signals)
    {
        if (signals.TakeFirst() || shown?.IsOpen == false)
        {
            if (GameExitManager.MayLeave())
                return true;
            shown?.Restore();
        }

        return signals.IsOverdue;
    }

    void RunFrame(ShownGame? shown, bool isScripted)
    {
        float seconds = shown?.NextFrame() ?? WaitForFrame(isHurried: isScripted);
        // A script sees the same game on every machine, however fast that draws.
        meter.RunFrame(isScripted ? Clock.FrameSeconds : seconds);
        if (shown is { IsPictureDue: true })
            shown.Draw(meter);
    }

    static bool IsWanted(ShownGame? shown, LeaveSignals signals) => !signals.HasCome && shown?.IsOpen != false;

    static float WaitForFrame(bool isHurried)
    {
        if (!isHurried)
            Thread.Sleep(TimeSpan.FromSeconds(Clock.FrameSeconds));
        return Clock.FrameSeconds;
    }
}
