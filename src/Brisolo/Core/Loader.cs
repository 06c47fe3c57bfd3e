using System.Collections;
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

    float gaugeLeft = GaugeSeconds;

    /// <summary>The scene that is loaded, by its index.</summary>
    public static int NextSceneIdx { get; set; } = 1;

    public static bool IsDone { get; private set; }

    /// <summary>Called once, when the game can be seen.</summary>
    public static Action? OnLoadComplete { get; set; }

    /// <summary>How full the gauge is, from 0 to 1.</summary>
    public float Progress => Math.Clamp(1 - (gaugeLeft / GaugeSeconds), 0, 1);

    /// <summary>The gauge comes after a moment that belongs to the name of the game.</summary>
    public bool IsBarShown { get; private set; }

    protected override void OnWake() => IsDone = false;

    protected override void OnStart() => GameCtrl.inst.LoadGame(EnterGame);

    void EnterGame() => StartRoutine(StartGame());

    IEnumerator StartGame()
    {
        Object.KeepAcrossScenes();
        yield return CO_Loading();

        OnLoadComplete?.Invoke();
        OnLoadComplete = null;
        IsDone = true;
        Object.Destroy();
    }

    IEnumerator CO_Loading()
    {
        yield return null;
        yield return Wait.Seconds(IntroSeconds);
        yield return Wait.Seconds(FadeSeconds);

        IsBarShown = true;
        for (; !App.IsInitialized; gaugeLeft -= Clock.Delta)
            yield return null;

        Scenes.Load(NextSceneIdx);
        for (; gaugeLeft > 0; gaugeLeft -= HurryOnceReady * Clock.Delta)
            yield return null;
        yield return null;
    }
}
