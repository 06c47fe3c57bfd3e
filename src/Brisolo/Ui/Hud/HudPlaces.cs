namespace Brisolo;

/// <summary>
/// Where things lie around the restaurant. Whatever a feature adds to one of the columns finds its place by itself, and
/// the others close ranks while it is hidden.
/// </summary>
public sealed class HudPlaces
{
    /// <summary>The purses reach so far down the right edge.</summary>
    public const float PursesHeight = 210;

    const int AboveWindows = 11;
    const float StarBarHeight = 112;
    const float Margin = 16;
    const float CookAboveMiddle = 50;
    const float CardsHeight = 330;      // kept free at the bottom, for cards and the guide's text

    readonly CanvasGroup everything;

    internal HudPlaces(SceneObject parent)
    {
        everything = Kit.AddScreen("Hud", parent: parent).Add<CanvasGroup>();
        Edges = AddLayer("Edges");
        Purses = AddLayer("Purses");
        Purses.Add<SortingOverride>().Order = AboveWindows;
        Purses.Get<CanvasGroup>()!.BlocksPresses = false;

        SceneObject leftSide = AddSide("LeftSide", Anchor.TopLeft, StarBarHeight, CardsHeight);
        Left = SideColumn.AddTo(leftSide, "LeftButtons");
        Boosts = SideColumn.AddTo(leftSide, "Boosts");
        Right = SideColumn.AddTo(AddSide("RightSide", Anchor.TopRight, PursesHeight, Margin), "RightButtons", isAtRight: true);
        Cards = Edges.AddRow("Cards", Anchor.BottomLeft);
        Cards.GetOrAdd<UiRect>().Pin(Anchor.BottomLeft, Margin, Margin);
    }

    /// <summary>All of the screen, below the windows: for the few things that have a place of their own.</summary>
    public SceneObject Edges { get; }

    /// <summary>Buttons about this restaurant, under the star bar: goals, upgrades, orders. See <see cref="HudButtons.AddHudButton"/>.</summary>
    public SceneObject Left { get; }

    /// <summary>Buttons that lead elsewhere, under the purses: settings, shop, map, events.</summary>
    public SceneObject Right { get; }

    /// <summary>The icons of boosts that run or are on offer, beside the left buttons.</summary>
    public SceneObject Boosts { get; }

    /// <summary>The bottom left corner, for small cards that hold nothing up.</summary>
    public SceneObject Cards { get; }

    /// <summary>All of the screen, over the windows: who buys something sees what he has.</summary>
    internal SceneObject Purses { get; }

    internal static void ShowJoystick(bool isShown)
    {
        if (!isShown)
            VirtualJoystick.Instance?.JoystickClear();
        Singletons.Joystick?.Object.Active = isShown;
    }

    /// <summary>For cut scenes. Windows hide the layers below it, so that neither undoes the other.</summary>
    internal void Show(bool isShown, bool withJoystick)
    {
        Show(everything, isShown);
        if (withJoystick)
            ShowJoystick(isShown);
    }

    /// <summary>Lets an arrow circle the cook, who is always in the middle. Everything else lies over it.</summary>
    internal void AddGuideArrow(SceneObject arrow)
    {
        arrow.SetParent(Edges, keepWorldPose: false);
        arrow.SiblingIndex = 0;
        arrow.GetOrAdd<UiRect>().Pin(Anchor.Center, 0, CookAboveMiddle);
    }

    internal void ShowEdges(bool isShown) => Show(Edges.Get<CanvasGroup>()!, isShown);

    internal void ShowPurses(bool isShown) => Purses.Get<CanvasGroup>()!.Alpha = isShown ? 1 : 0;

    static void Show(CanvasGroup group, bool isShown) => (group.Alpha, group.BlocksPresses) = (isShown ? 1 : 0, isShown);

    SceneObject AddLayer(string name)
    {
        SceneObject layer = everything.Object.AddBox(name).Stretch().Object;
        layer.Add<SafeArea>();
        return layer.Add<CanvasGroup>().Object;
    }

    SceneObject AddSide(string name, Anchor corner, float top, float bottom) => Edges.AddBox(name).Stretch(Margin, top, Margin, bottom).Object
        .Add<RowLayout>(side => side.Align = corner).Object;
}
