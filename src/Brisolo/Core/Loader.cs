/*
 * Covers the start with a loading screen while the next scene is opened below it. OnStart hands
 * EnterGame to GameCtrl as a callback, and from there StartGame runs CO_Loading, which shows the
 * bar, waits for App.IsInitialized, loads the scene and fills the gauge to its end. After that
 * OnLoadComplete is called, IsDone is set and the component destroys its own object. IsDone is
 * static and GameStart polls it, so OnWake sets it back before a new loading begins.
 */
using Rv;
using Vantrel.Util;

namespace Vantrel.Core;

/// <summary>
/// Shows the loading screen, opens the game below it and takes the screen away. Others wait for <see cref="IsDone"/>.
/// </summary>
public sealed class Loader : Component
{
    const float IntroSeconds = 1;
    const float FadeSeconds = 1;
    const float SecondsBetweenScaleLines = 5;
    const float GaugeSeconds = 5;
    const float HurryOnceReady = 5;     // how much faster the gauge fills when there is nothing left to wait for
    const float EmptyGaugeWidth = 15;

    static readonly LogClassPrinter Printer = new(nameof(Loader), "#FFFFFF");
    static readonly FuncLogPrinter StartLog = Printer.GetFuncPrinter("Start");
    static readonly FuncLogPrinter LoadingLog = Printer.GetFuncPrinter(nameof(CO_Loading));

    LoadingScreen screen = null!;
    float gaugeWidth;
    /// <summary>
    /// Falls below zero when App needs longer than GaugeSeconds; ShowProgress then holds the gauge
    /// at full.
    /// </summary>
    float gaugeLeft = GaugeSeconds;

    /// <summary>The scene that is loaded, by its index.</summary>
    public static int NextSceneIdx { get; set; } = 1;

    public static bool IsDone { get; private set; }

    /// <summary>Called once, when the game can be seen.</summary>
    public static Action? OnLoadComplete { get; set; }

    internal static void Reset() => (IsDone, OnLoadComplete) = (false, null);

    protected override void OnWake()
    {
        IsDone = false;
        screen = LoadingScreen.Build(Object);
        // Read before ShowProgress first narrows the gauge, because this is the width that a full
        // one returns to.
        gaugeWidth = screen.Gauge.SizeDelta.X;
    }

    protected override void OnStart() => GameCtrl.inst.LoadGame(EnterGame);

    protected override void OnEnable() => Printer.Log(nameof(OnEnable), "");

    protected override void OnDisable() => Printer.Log(nameof(OnDisable), "");

    protected override void OnDestroy()
    {
        FuncLogPrinter log = Printer.GetFuncPrinter(nameof(OnDestroy));
        log.Begin();
        log.End();
    }

    void EnterGame()
    {
        GameCtrl.inst.InitShowStore();
        StartRoutine(StartGame());
    }

    async Steps StartGame()
    {
        MyGameTj.LoadingShow();
        StartLog.Log("Begin");
        // CO_Loading changes the scene while this routine runs and the screen shows, so the object
        // that carries both must outlive the change.
        Object.KeepAcrossScenes();
        StartLog.Log("Proc Co_Loading");
        await CO_Loading();

        StartLog.Log("Invoke onload complete");
        // Handlers run while IsDone is still false, and one that throws ends the routine before it
        // is set.
        OnLoadComplete?.Invoke();
        OnLoadComplete = null;
        StartLog.Log("isDone TRUE");
        IsDone = true;
        screen.RollUp();
        Object.Destroy();
        StartLog.Log("End");
    }

    async Steps CO_Loading()
    {
        LoadingLog.Log("Begin");
        await Wait.NextFrame;
        LoadingLog.Log("Proc. UI Directing");
        await Yielders.WaitForSeconds(IntroSeconds);
        LoadingLog.Log("Proc. UI Alpha Directing");
        Routine telling = StartRoutine(TellTimeScale());
        await Yielders.WaitForSeconds(FadeSeconds);
        // TellTimeScale loops without end, so it has to be stopped here.
        telling.Stop();

        LoadingLog.Log("Proc. Bar Show");
        screen.Bar.Active = true;
        screen.Say(Dice.Pick(LoadingScreen.Messages));
        for (; !App.IsInitialized; gaugeLeft -= Clock.Delta)
        {
            ShowProgress();
            await Wait.NextFrame;
        }

        Scenes.Load(NextSceneIdx);
        LoadingLog.Log("Proc. finish timer");
        // If App was ready after 2 seconds, 3 are left and run out in 3 / 5 = 0.6 seconds. After a
        // wait of 5 seconds or more the loop is skipped.
        for (; gaugeLeft > 0; gaugeLeft -= HurryOnceReady * Clock.Delta)
        {
            ShowProgress();
            await Wait.NextFrame;
        }

        // Nothing is left now, so this draws the full gauge, and the frame that follows lets it be
        // seen.
        ShowProgress();
        await Wait.NextFrame;
        LoadingLog.Log("End.");
    }

    /// <summary>The fade goes by game time. When a start hangs there, these lines tell that somebody has stopped the clock.</summary>
    static async Steps TellTimeScale()
    {
        while (true)
        {
            Printer.Log("Co_Loading.DirectingWhile", $"timescale: {Clock.Scale}");
            await Wait.RealSeconds(SecondsBetweenScaleLines);
        }
    }

    void ShowProgress()
    {
        float progress = Math.Clamp(1 - (gaugeLeft / GaugeSeconds), 0, 1);
        // With 2.5 seconds left progress is 0.5, so a gauge 415 wide at full would be drawn 215
        // wide. The height is kept.
        screen.Gauge.SizeDelta = screen.Gauge.SizeDelta with { X = float.Lerp(EmptyGaugeWidth, gaugeWidth, progress) };
    }
}
