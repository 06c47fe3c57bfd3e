using Rv;

namespace Vantrel.Core;

/// <summary>
/// Shows the loading screen, opens the game below it and takes the screen away. Others wait for <see cref="IsDone"/>.
/// </summary>
public sealed class Loader : Component
{
    const float IntroSeconds = 1;
    const float FadeSeconds = 1;
    const float GaugeSeconds = 5;
    const float HurryOnceReady = 5;     // how much faster the gauge fills when there is nothing left to wait for
    const float EmptyGaugeWidth = 15;

    LoadingScreen screen = null!;
    float gaugeWidth;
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
        gaugeWidth = screen.Gauge.SizeDelta.X;
    }

    protected override void OnStart() => GameCtrl.inst.LoadGame(EnterGame);

    void EnterGame()
    {
        GameCtrl.inst.InitShowStore();
        StartRoutine(StartGame());
    }

    async Steps StartGame()
    {
        MyGameTj.LoadingShow();
        Object.KeepAcrossScenes();
        await CO_Loading();

        OnLoadComplete?.Invoke();
        OnLoadComplete = null;
        IsDone = true;
        screen.RollUp();
        Object.Destroy();
    }

    async Steps CO_Loading()
    {
        await Wait.NextFrame;
        await Yielders.WaitForSeconds(IntroSeconds);
        await Yielders.WaitForSeconds(FadeSeconds);

        screen.Bar.Active = true;
        screen.Say(Dice.Pick(LoadingScreen.Messages));
        for (; !App.IsInitialized; gaugeLeft -= Clock.Delta)
        {
            ShowProgress();
            await Wait.NextFrame;
        }

        Scenes.Load(NextSceneIdx);
        for (; gaugeLeft > 0; gaugeLeft -= HurryOnceReady * Clock.Delta)
        {
            ShowProgress();
            await Wait.NextFrame;
        }

        ShowProgress();
        await Wait.NextFrame;
    }

    void ShowProgress()
    {
        float progress = Math.Clamp(1 - (gaugeLeft / GaugeSeconds), 0, 1);
        screen.Gauge.SizeDelta = screen.Gauge.SizeDelta with { X = float.Lerp(EmptyGaugeWidth, gaugeWidth, progress) };
    }
}
