using Game.Tutorial;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The screen round the <see cref="Game.Staff.DrawView"/>. It fades in over the staff screen, and its panel swells up after that.</summary>
public sealed class DrawStoreView : Window
{
    const float FadeSeconds = 0.25f;        // any longer, and one would see the restaurant through it
    const float StepSeconds = 0.5f;

    SceneObject _trDrawStoreContent = null!;
    CanvasGroup _cgDrawStoreBackground = null!;

    public DrawView DrawView { get; private set; } = null!;

    public Button BtnDrawStoreClose => CloseButton;

    /// <summary>Nobody can be drawn before the very first office stands in which he would be hired.</summary>
    public override bool CanOpen => StaffManager.IsOn && (gameManager.StageId > 0 || gameManager.GetCreatedHROffice(0));

    public static void DrawProbabilityPopupOpen(EDrawPackType pack) => uiManager.Windows.Open<DrawProbabilityPopup>(popup => popup.SelectedDrawPack = pack);

    protected override void Build()
    {
        _cgDrawStoreBackground = Backdrop.AddTo(Object).Add<CanvasGroup>();
        SceneObject body = AddFrame(LocaleKey.DRAW_STORE_TITLE.Locale());
        Frame!.AddRays();
        Object.Find("Dim")!.Active = false;
        _trDrawStoreContent = Frame.Swelling!;
        DrawView = DrawView.Build(body, StaffManager.Draws);
    }

    protected override void OnOpen() => DrawTutorial.Play(DrawTutorial.StoreComes);

    protected override void OnEnable() => uiManager.ActiveCurrencyAtDrawStore(isOpen: true);

    protected override void OnClose() => uiManager.ActiveCurrencyAtDrawStore(isOpen: false);

    protected override Tween Appear()
    {
        (_cgDrawStoreBackground.Alpha, _trDrawStoreContent.LocalScale) = (0, Vector3.Zero);
        return Tweens.Sequence()
            .Then(_cgDrawStoreBackground.TweenAlpha(1, FadeSeconds))
            .Then(_trDrawStoreContent.TweenScale(1, StepSeconds).Ease(Ease.OutBack))
            .Call(static () => DrawTutorial.Play(DrawTutorial.TakeFreeDraw));
    }

    protected override Tween Disappear() => Tweens.Sequence()
        .Then(_trDrawStoreContent.TweenScale(0, StepSeconds).Ease(Ease.InBack))
        .Call(static () => DrawTutorial.Play(DrawTutorial.ChooseCard));
}
