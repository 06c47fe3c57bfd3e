/*
 * Shows the progress of a stage as a percentage on two gauges, one over the other, between the
 * logos of this stage and of what follows. SetStage chooses logos and colour; SetProgress either
 * writes the value at once or shows the bar and lets both gauges run there. Fading, sliding and
 * punching are held as separate tweens, and each is killed before its successor starts, so that no
 * two write the same property. Hiding works through the group's alpha, not by switching the object
 * off.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>How far the restaurant has come on its way to the next one. It shows for a while whenever that changes.</summary>
public sealed class StageProgressUI : Component
{
    const string progressText100 = " / 100";
    const int Complete = 100;
    const float FadeSeconds = 0.5f;
    const float SecondsShown = 10;
    const float SecondsBeforePunch = 1.4f;
    const float PunchSeconds = 0.5f;
    const int PunchSwings = 5;
    const float TrailSeconds = 0.25f;       // the pale bar runs ahead, and the coloured one follows
    const float SlideSeconds = 0.5f;
    const float LogoSize = 52;
    static readonly Vector3 Punch = new(0.1f);
    static readonly Vector3 Hop = new(0, 2.5f, 0);
    static readonly Vector2 Place = new(27, 28);

    CanvasGroup _progressGroup = null!;
    Slider _slider = null!;
    Slider _sliderBackground = null!;
    Image _slideImage = null!;
    Image _currentImage = null!;
    Image _nextImage = null!;
    Label _progressText = null!;
    Tween _fadeSequence;
    Tween _sequence;
    Tween slide;

    /// <summary>At the top, between the star bar and the purses. It is hidden at first.</summary>
    public static StageProgressUI Build(SceneObject parent)
    {
        SceneObject bar = parent.AddPanel("StageProgress", "Pill").Rect.Pin(Anchor.Top, Place.X, Place.Y).Sized(162, 44).Object;
        return bar.Add<StageProgressUI>(view =>
        {
            view._progressGroup = bar.Add<CanvasGroup>(group => (group.Alpha, group.BlocksPresses) = (0, false));
            view._sliderBackground = AddSlider(bar, "Trail");
            view._slider = AddSlider(bar, "Gauge");
            // This gauge lies over the trail. Its own ground is made transparent so that the trail
            // stays visible where it is ahead of the coloured bar.
            view._slider.Object.Get<Image>()!.Color = Color.White.WithAlpha(0);
            view._slideImage = view._slider.Bar!.Object.Get<Image>()!;
            view._progressText = bar.AddText("Percent", "", 22).Rimmed(Inks.Ink);
            view._currentImage = bar.AddPicture("Here", "Stage0Logo", LogoSize);
            // The negative offset of 26 moves the logo outwards, so that it overhangs the end of
            // the bar.
            view._currentImage.Rect.Pin(Anchor.Left, -LogoSize / 2);
            view._nextImage = bar.AddPicture("Next", "Stage1Logo", LogoSize);
            view._nextImage.Rect.Pin(Anchor.Right, -LogoSize / 2);
        });
    }

    /// <summary>Where effects fly to.</summary>
    public UiRect GetCurrentImageTransform() => _currentImage.Rect;

    public void SetStage(int stageIndex)
    {
        bool isEvent = gameManager.IsEventStage();
        // With 5 ordinary stages, index 3 leads to Stage4Logo, while index 4, the last, gets
        // StageComingsoon. An event stage has no successor and shows its reward.
        string next = isEvent ? $"EventStage{stageIndex}Reward"
            : stageIndex + 1 < gameManager.StageCount ? $"Stage{stageIndex + 1}Logo"
            : "StageComingsoon";
        _currentImage.Picture = Pictures.Get(isEvent ? $"EventStage{stageIndex}Logo" : $"Stage{stageIndex}Logo");
        _nextImage.Picture = Pictures.Get(next);
        _slideImage.Color = Emblems.ColorOf(stageIndex, isEvent);
    }

    /// <summary>A bar that is there already does not blink; it only stays longer.</summary>
    public void ShowProgress()
    {
        _fadeSequence.Kill();
        // Fading in takes only the share that is missing: from alpha 0.6 it lasts 0.2 seconds,
        // from 1 none. The ten seconds then count anew.
        _fadeSequence = Tweens.Sequence()
            .Then(_progressGroup.TweenAlpha(1, FadeSeconds * (1 - _progressGroup.Alpha)))
            .Wait(SecondsShown)
            .Then(_progressGroup.TweenAlpha(0, FadeSeconds))
            .Id(Kit.TweenId);
    }

    public void HideProgress()
    {
        // Killed first, or the running sequence would go on writing the alpha. A slide is left to
        // finish unseen, so the gauges still reach their value.
        _fadeSequence.Kill();
        _progressGroup.Alpha = 0;
        StopPunch();
    }

    /// <param name="value">In percent.</param>
    public void SetProgress(float value, bool isUseTween, float delay = 0)
    {
        // The gauges stay where the killed slide left them, and the next one starts from there.
        slide.Kill();
        StopPunch();
        if (!isUseTween)
        {
            Trail(value);
            Slide(value);
            return;
        }

        ShowProgress();
        // Both start values are read now, before the delay, and turned from the gauge's 0 to 1
        // into percent: 0.4 becomes 40. Without a delay the trail arrives after 0.25 seconds and
        // the coloured bar after 0.75.
        slide = Tweens.Sequence()
            .Wait(delay)
            .Then(Tweens.Float(Complete * _sliderBackground.Value, value, TrailSeconds, Trail))
            .Then(Tweens.Float(Complete * _slider.Value, value, SlideSeconds, Slide).Ease(Ease.Linear))
            .Id(Kit.TweenId);
        // Counts from this call and does not include the delay.
        _sequence = Tweens.Sequence()
            .Wait(SecondsBeforePunch)
            .Then(Object.PunchScale(Punch, PunchSeconds, PunchSwings)).With(Object.PunchPosition(Hop, PunchSeconds, PunchSwings))
            .Id(Kit.TweenId);
    }

    static Slider AddSlider(SceneObject bar, string name)
    {
        Slider slider = bar.AddGauge(name, "BarWhite");
        slider.Object.GetOrAdd<UiRect>().Stretch(18, 6, 18, 6);
        return slider;
    }

    void StopPunch()
    {
        // A punch stopped midway can leave the bar enlarged or shifted, so scale and place are set
        // back to those of Build.
        _sequence.Kill();
        Object.LocalScale = Vector3.One;
        Object.GetOrAdd<UiRect>().Pin(Anchor.Top, Place.X, Place.Y);
    }

    void Trail(float percent) => _sliderBackground.Value = percent / Complete;

    void Slide(float percent)
    {
        _slider.Value = percent / Complete;
        // Rounds halves up: 99.4 reads "99 / 100", while 99.5 becomes 100 and shows the word for
        // the maximum, although the gauge is not quite full.
        int rounded = (int)(percent + 0.5f);
        if (rounded < Complete)
            TMP_IntegerText.SetText(_progressText, rounded, postfix: progressText100);
        else
            _progressText.Text = stringManager.ChangeKey(LocaleKey.Max).Locale();
    }
}
