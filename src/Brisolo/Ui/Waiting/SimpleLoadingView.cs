/*
 * Holds two layers under one screen, a cover that fades and a waiting layer that is switched at
 * once, and lets the cover take precedence. Build creates both hidden. SetFullOfScreen keeps the
 * caller's callback and starts the fade routine, which reports through TellDone; SetPartsOfScreen
 * only toggles its layer, whose icon OnFrame turns while it shows.
 */
namespace Vantrel.Util;

/// <summary>The cover and the icon of <see cref="SimpleLoading"/>. It outlives the scene, so that it can hide a change of scene.</summary>
sealed class SimpleLoadingView : Component
{
    const int AboveEverything = 1000;
    const float ThumbnailSize = 200;

    SimpleLoadingSettings _settings = null!;
    CanvasGroup _fullOfScreen = null!;
    SceneObject _partsOfScreen = null!;
    SceneObject icon = null!;
    Routine? _coFullOfScreen;
    Action? _doneCallback_fullOfScreen;
    float iconDegrees;

    /// <summary>
    /// Changes when a fade starts, so it is already false while the cover is still fading out.
    /// </summary>
    internal bool IsVisibleFullOfScreen { get; private set; }

    internal bool IsVisiblePartsOfScreen => _partsOfScreen.Active;

    internal static SimpleLoadingView Build(SimpleLoadingSettings settings)
    {
        SceneObject screen = Kit.AddScreen(nameof(SimpleLoadingView), AboveEverything);
        screen.KeepAcrossScenes();
        return screen.Add<SimpleLoadingView>(view => view.Init(settings));
    }

    /// <summary>A fade that is cut short tells its caller at once; the next one goes on from where it stood.</summary>
    internal void SetFullOfScreen(bool isShown, Action? doneCallback)
    {
        // Has to come before IsVisibleFullOfScreen is set, because SetPartsOfScreen does nothing
        // while that is true.
        if (isShown)
            SetPartsOfScreen(false);
        if (isShown == IsVisibleFullOfScreen)
        {
            // Already in or on the way to that state: this caller is told at once, even if the
            // fade still runs.
            doneCallback?.Invoke();
            return;
        }

        IsVisibleFullOfScreen = isShown;
        _coFullOfScreen?.Stop();
        // The stopped routine can't report any more, so its caller is told here, before the new
        // callback takes the field.
        TellDone();
        _doneCallback_fullOfScreen = doneCallback;
        _coFullOfScreen = StartRoutine(Co_ChangeFullScreenAlpha(isShown));
    }

    internal void SetPartsOfScreen(bool isShown)
    {
        if (!IsVisibleFullOfScreen && isShown != IsVisiblePartsOfScreen)
            (_partsOfScreen.Active, iconDegrees, icon.LocalAngles) = (isShown, 0, Vector3.Zero);
    }

    protected override void OnFrame()
    {
        if (!IsVisiblePartsOfScreen)
            return;

        // At one turn a second, a frame of 0.02 seconds turns the icon by 7.2 degrees; the
        // remainder keeps the angle from growing without end.
        iconDegrees = (iconDegrees - (360 * _settings.PartsOfScreenInfo.DirectingSpeed * Clock.Delta)) % 360;
        icon.LocalAngles = new Vector3(0, 0, iconDegrees);
    }

    async Steps Co_ChangeFullScreenAlpha(bool isShow)
    {
        float duration = isShow ? _settings.FullOfScreenInfo.Duration_show : _settings.FullOfScreenInfo.Duration_hide;
        (float begin, float end) = (_fullOfScreen.Alpha, isShow ? 1 : 0);
        _fullOfScreen.Object.Active = true;
        for (float timer = 0; timer < duration; timer += Clock.Delta)
        {
            // Starts from the present alpha but takes the full duration: a showing cut short at
            // 0.4 fades from 0.4 to 0.
            _fullOfScreen.Alpha = float.Lerp(begin, end, timer / duration);
            await Wait.NextFrame;
        }

        (_fullOfScreen.Alpha, _fullOfScreen.Object.Active) = (end, isShow);
        TellDone();
    }

    void TellDone()
    {
        (Action? done, _doneCallback_fullOfScreen) = (_doneCallback_fullOfScreen, null);
        // The field is emptied first, so a callback that starts another fade isn't called a second
        // time by it.
        done?.Invoke();
    }

    void Init(SimpleLoadingSettings settings)
    {
        _settings = settings;
        _fullOfScreen = Object.AddGround("Cover", settings.FullOfScreenInfo.DimdColor).Object.Add<CanvasGroup>();
        _fullOfScreen.Object.AddPicture("Thumbnail", settings.FullOfScreenInfo.Thumbnail, ThumbnailSize);
        _partsOfScreen = Object.AddGround("Waiting", settings.PartsOfScreenInfo.DimdColor).Object;
        icon = _partsOfScreen.AddPicture("Icon", settings.PartsOfScreenInfo.LoadingIcon).Object;
        (_fullOfScreen.Alpha, _fullOfScreen.Object.Active, _partsOfScreen.Active) = (0, false, false);
    }
}
