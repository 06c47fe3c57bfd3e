using Vantrel.UIv2;

namespace Brisolo;

/// <summary>
/// Something that opens over the restaurant. It only builds and fills itself: the <see cref="WindowStack"/> shows it,
/// hides it and holds the cook. While a screen lies over it, it is switched off, and still open.
/// </summary>
public abstract class Window : UIBase
{
    const float SwellSeconds = 0.25f;
    const float ShrinkSeconds = 0.2f;
    const float SmallestScale = 0.6f;

    Action<bool>? follow;

    public WindowKind Kind { get; private set; } = null!;

    /// <summary>From its opening until it is told to close; it takes a moment longer to leave the screen.</summary>
    public bool IsOpen { get; internal set; }

    /// <summary>The way out that costs nothing, which is also what the back key presses. A frame brings a cross for it.</summary>
    public Button CloseButton { get; protected set; } = null!;

    /// <summary>For windows that differ from one restaurant to the next: the one that <see cref="PopupView"/> was asked for.</summary>
    public int StageId { get; internal set; }

    /// <summary>False refuses to open, for a window that has nothing to show now.</summary>
    public virtual bool CanOpen => true;

    internal CanvasGroup Group { get; private set; } = null!;

    internal Tween Motion { get; set; }

    /// <summary>False while a show runs in it, which must not be disturbed.</summary>
    protected virtual bool IsAtRest => true;

    /// <summary>Null for a window that is built without <see cref="AddFrame"/>.</summary>
    protected WindowFrame? Frame { get; private set; }

    public void Close() => uiManager.Windows.Close(Kind);

    /// <summary>For the gallery and the tests: windows that are filled by whoever opens them make something up here.</summary>
    public virtual void FillWithSample()
    {
    }

    internal void SetUp(WindowKind kind)
    {
        (Kind, Group) = (kind, Object.Add<CanvasGroup>());
        Build();
        if (!CloseButton.Exists())
            throw new InvalidOperationException("It has no close button.");
    }

    internal void TellOpened()
    {
        OnOpen();
        follow?.Invoke(true);
    }

    internal void TellClosed() => OnClose();

    /// <summary>Called at the end of each frame, so that nobody ever sees or presses what no longer holds.</summary>
    internal void KeepUp()
    {
        if (IsOpen && IsLive && IsAtRest)
            follow?.Invoke(false);
    }

    internal void ComeIn() => Move(static window => window.Appear());

    internal void GoOut() => Move(static window => window.Disappear());

    /// <summary>Puts its parts up, once, before it first opens.</summary>
    protected abstract void Build();

    /// <summary>Shows how things stand now.</summary>
    protected virtual void OnOpen()
    {
    }

    /// <summary>Once for each opening, whoever closes it; also when the restaurant is left.</summary>
    protected virtual void OnClose()
    {
    }

    protected virtual Tween Appear()
    {
        if (Frame?.Swelling is not { } panel)
            return default;
        (Group.Alpha, panel.LocalScale) = (0, new Vector3(SmallestScale));
        return Tweens.Sequence().Then(panel.TweenScale(1, SwellSeconds).Ease(Ease.OutBack)).With(Group.TweenAlpha(1, SwellSeconds));
    }

    /// <summary>The window is hidden when this has ended.</summary>
    protected virtual Tween Disappear() => Frame?.Swelling is { } panel
        ? Tweens.Sequence()
            .Then(panel.TweenScale(SmallestScale, ShrinkSeconds).Ease(Ease.InBack))
            .With(Group.TweenAlpha(0, ShrinkSeconds).Ease(Ease.InQuad))
        : default;

    /// <summary>
    /// The frame that suits the window's line in the table: dialog, sheet or whole screen. It gives the column that
    /// everything else is added to. Whoever leaves the cross out names another <see cref="CloseButton"/>.
    /// </summary>
    protected SceneObject AddFrame(string title, string ribbon = "RibbonPurple", bool hasCross = true, float width = WindowFrame.UsualWidth)
    {
        Frame = new WindowFrame(Object, Kind.Covers, title, ribbon, width);
        if (hasCross)
            CloseButton = Frame.AddCross().OnClick(Close);
        return Frame.Body;
    }

    /// <summary>
    /// Shows amounts anew whenever <paramref name="what"/> they depend on has changed behind the open window: a doubling
    /// has ended, a purse is full, a night has passed.
    /// </summary>
    protected void Follow<T>(Func<T> what, Action show)
    {
        T? shown = default;
        follow += isShown =>
        {
            T now = what();
            if (!isShown && !EqualityComparer<T?>.Default.Equals(now, shown))
                show();
            shown = now;
        };
    }

    void Move(Func<Window, Tween> start)
    {
        Motion.Kill();
        Motion = start(this).RealTime().Id(Kit.TweenId).For(this);
    }
}
