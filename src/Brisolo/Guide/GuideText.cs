using Brisolo.Content;
using Vantrel.Localize;

namespace Brisolo;

/// <summary>Tells a new player what to do now. It breathes, so that he notices it, and stands above the joystick.</summary>
public sealed class GuideText : Component
{
    const float AboveBottom = 372;          // clear of the reward for playing
    const float AboveSteeringHint = 300;
    const float AboveBottomWhenWide = 70;   // any higher, and it lies on the tables next to the cook
    const float BelowTop = 290;             // clear of the purses
    const float BelowTopWhenWide = 160;
    const float FadeSeconds = 0.2f;
    const float LetterSize = 30;
    const float Largest = 1.1f;
    const float PulseSeconds = 0.5f;
    const float SecondsBetweenLooks = 0.2f;
    static readonly Padding Margin = new(34, 34, 12, 12);

    Label _text = null!;
    CanvasGroup group = null!;
    Tween _tween;
    bool isAtTop;
    double nextLook;

    static bool IsWide => Screen.Size.X > Screen.Size.Y;

    /// <summary>As wide as what it says. It is hidden at first.</summary>
    public static GuideText Build(SceneObject parent)
    {
        SceneObject pill = parent.AddPanel("GuideText", "DarkPill").Rect.Pin(Anchor.Bottom, 0, AboveBottom).Object;
        pill.Active = false;
        pill.Add<RowLayout>().Padding = Margin;
        pill.Add<ContentFitter>();
        Label text = pill.AddText("Text", "", LetterSize);
        text.Color = Color.White;
        text.Object.Add<ContentFitter>();
        FontChangeListener.AddTo(text, Lettering.Plain);
        return pill.Add<GuideText>(guide => (guide._text, guide.group) = (text, pill.Add<CanvasGroup>()));
    }

    /// <summary>Shows the text of a key; without one, an empty label.</summary>
    public void Active(string? id)
    {
        (isAtTop, nextLook) = (false, 0);
        if (string.IsNullOrEmpty(id))
            _text.Text = "";
        else
            _text.Localize(stringManager.ChangeKey(id));
        Object.Active = true;
    }

    public void InActive() => Object.Active = false;

    protected override void OnWake() =>
        _tween = Object.TweenScale(Largest, PulseSeconds).Loop(-1, LoopKind.BackAndForth).Id(Kit.TweenId);

    protected override void OnFrame()
    {
        // It speaks of the floor: a panel beside the cook would lie on its end, and on a visit the camera shows another thing.
        bool canBeSeen = uiManager.Windows.Shown.Count == 0 && !followCamera.IsFocusing;
        if (Clock.Now >= nextLook)
        {
            nextLook = Clock.Now + SecondsBetweenLooks;
            if (HiddenAt(isAtTop) is > 0 and var hidden && HiddenAt(!isAtTop) < hidden)
                (isAtTop, group.Alpha) = (!isAtTop, 0);
        }

        group.Alpha = canBeSeen ? Math.Min(group.Alpha + (Clock.SmoothDelta / FadeSeconds), 1) : 0;
        Object.Get<UiRect>()!.AnchoredPosition = new Vector2(0, HeightOf(isAtTop));
    }

    protected override void OnEnable() => _tween.Play();

    protected override void OnDisable() => _tween.Pause();

    static float HeightOf(bool atTop) =>
        atTop ? Screen.Size.Y - (IsWide ? BelowTopWhenWide : BelowTop)
        : SteeringHint.IsDue ? AboveSteeringHint
        : IsWide ? AboveBottomWhenWide
        : AboveBottom;

    // A price that is only shown from near has no size from afar.
    static bool IsPriceIn(Rect place) => Camera.Main is { } camera && PaidArea.OnOffer().Any(pad =>
        pad.priceText.IsLive && !place.Intersect(ScreenPoints.Around(pad.priceText.Object.Parent!.Get<UiRect>()!, camera)).IsEmpty);

    /// <summary>How bad it is to stand there: nothing is worse than to hide what it speaks of, but it should hide no price either.</summary>
    int HiddenAt(bool atTop)
    {
        Vector2 size = Object.Get<UiRect>()!.Size * Largest;
        var place = new Rect((Screen.Size.X - size.X) / 2, Screen.Size.Y - HeightOf(atTop) - size.Y, size.X, size.Y);
        return GuideManager.Instance is { Target: not null } guide && place.Overlaps(guide.ShownAt) ? 2 : IsPriceIn(place) ? 1 : 0;
    }
}
