using Brisolo.Content;
using Vantrel.Localize;

namespace Brisolo;

/// <summary>Tells a new player what to do now. It breathes, so that he notices it, and stands above the joystick.</summary>
public sealed class GuideText : Component
{
    const float AboveBottom = 372;          // clear of the reward for playing
    const float AboveSteeringHint = 300;
    const float AboveBottomWhenWide = 70;   // any higher, and it lies on the tables next to the cook
    const float LetterSize = 30;
    const float Largest = 1.1f;
    const float PulseSeconds = 0.5f;
    static readonly Padding Margin = new(34, 34, 12, 12);

    Label _text = null!;
    CanvasGroup group = null!;
    Tween _tween;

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
        // It speaks of the floor, and a panel beside the cook would lie on its end.
        group.Alpha = uiManager.Windows.Shown.Count == 0 ? 1 : 0;
        float height = SteeringHint.IsDue ? AboveSteeringHint : Screen.Size.X > Screen.Size.Y ? AboveBottomWhenWide : AboveBottom;
        Object.Get<UiRect>()!.AnchoredPosition = new Vector2(0, height);
    }

    protected override void OnEnable() => _tween.Play();

    protected override void OnDisable() => _tween.Pause();
}
