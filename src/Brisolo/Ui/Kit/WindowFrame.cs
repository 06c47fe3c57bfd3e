using Brisolo.Content;
using Vantrel.UI.Util;

namespace Brisolo;

/// <summary>
/// What all windows share: a title on a ribbon, a column for the contents and a cross. A dialog lies in the middle of the
/// darkened screen and a sheet at its edge, both as high as their contents; a screen of its own fills everything.
/// </summary>
public sealed class WindowFrame
{
    public const float UsualWidth = 640;

    const float CrossSize = 68;

    static readonly Padding PanelMargin = new(28, 28, 72, 33);
    static readonly TextureSheet Fluttering = new(Crumbs.FlutterFrames, 1) { FrameOverTime = new Curve((0, 0), (1, 6)) };

    readonly SceneObject window;
    readonly float width;

    internal WindowFrame(SceneObject window, Covers covers, string title, string ribbon, float width)
    {
        (this.window, this.width) = (window, width);
        Body = covers.Has(Covers.Camera) ? AddPage() : AddPanel(isSheet: !covers.Has(Covers.Steering) || covers == Covers.Showcase);
        Title = Body.AddRibbon(title, ribbon);
        Title.Object.Parent!.GetOrAdd<UiRect>().Badge(Anchor.Top, 0, -42);
    }

    /// <summary>The column for the contents. On a screen of its own it has room to spare, which a list without a height takes.</summary>
    public SceneObject Body { get; }

    public Label Title { get; }

    /// <summary>What grows when the window comes and shrinks when it goes; nothing on a screen of its own.</summary>
    internal SceneObject? Swelling { get; private set; }

    /// <summary>Where the panel lies; nothing on a screen of its own.</summary>
    internal PanelFit? Fit { get; private set; }

    /// <summary>Rays of light behind the panel, for good news.</summary>
    public void AddRays() => window.AddRays().SiblingIndex = 1;

    /// <summary>The rays, and confetti that bursts from behind the panel whenever it appears: for a reward.</summary>
    public void AddCelebration()
    {
        AddRays();
        ParticleSystem confetti = Effects.AddTo(window.AddBox("Confetti").Object, "Popper")!;
        confetti.Object.SiblingIndex = 2;
        confetti.PlaysOnEnable = true;
        UIParticle.AddTo(confetti).Sheet = Fluttering;
    }

    internal Button AddCross()
    {
        Button cross = Body.AddIconButton("CloseButton", ButtonColor.Red, "IconClose", CrossSize);
        cross.Object.GetOrAdd<UiRect>().Badge(Anchor.TopRight, -4, -26);

        // On a narrow panel the ribbon makes room for the cross.
        UiRect ribbon = Title.Object.Parent!.Get<UiRect>()!;
        ribbon.Sized(MathF.Min(ribbon.Width, width - (2 * (CrossSize + (Layouts.Gap / 2)))), ribbon.Height);
        return cross;
    }

    SceneObject AddPanel(bool isSheet)
    {
        if (!isSheet)
            window.AddGround("Dim", Inks.Dim);
        SceneObject place = window.AddBox("Place").Object;
        Swelling = place.AddBox("Swelling").Object;
        UiRect panel = Swelling.AddPanel("Panel", "PanelCream").Rect.Sized(width, 0);
        Fit = place.Add<PanelFit>(fit => (fit.Panel, fit.Width, fit.IsSheet) = (panel, width, isSheet));
        panel.Object.Add<ContentFitter>().FitsWidth = false;
        return AsColumn(panel);
    }

    SceneObject AddPage()
    {
        Backdrop.AddTo(window);
        UiRect page = window.AddPanel("Panel", "PanelCream").Rect;
        page.Object.Add<PageFit>().Width = width;
        return AsColumn(page);
    }

    static SceneObject AsColumn(UiRect panel) => panel.Object.Add<RowLayout>(column =>
        (column.IsColumn, column.Spacing, column.Padding, column.Align) = (true, Layouts.Gap, PanelMargin, Anchor.Top)).Object;
}
