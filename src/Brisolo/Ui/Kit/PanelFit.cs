namespace Brisolo;

/// <summary>Makes a window's panel as large as the screen allows, and keeps it clear of the purses.</summary>
sealed class PanelFit : LayoutBox
{
    const float LargestScale = 1.3f;
    const float LargestSheetScale = 1.1f;   // on a narrow screen: what happens next to the cook must stay in view
    const float BesideCook = 170;           // a sheet on a wide screen, from the middle
    const float SideMargin = 30;
    const float SheetMargin = 40;
    const float FootMargin = 12;            // a sheet on a narrow screen: less than the HUD's, whose cards it must cover
    const float BesideButtons = 150;        // a sheet on a wide screen, from the right edge

    public UiRect Panel { get; set; } = null!;

    /// <summary>What the panel's contents need. A sheet at the foot of a narrow screen is widened to fill it.</summary>
    public float Width { get; set; }

    /// <summary>It keeps to an edge, so that the cook in the middle stays in view.</summary>
    public bool IsSheet { get; set; }

    /// <summary>What stays free below it on a wide screen.</summary>
    public float WideFoot { get; set; } = SheetMargin;

    /// <summary>The room that ribbon and purses need above a panel. On wide screens the purses lie beside it.</summary>
    internal static float Headroom => IsWide ? 90 : 250;

    internal static bool IsWide => Screen.Size.X > 1.2f * Screen.Size.Y;

    static float FootWidth => Screen.ReferenceSize.X - (2 * FootMargin);

    float SheetScale => IsWide
        ? Math.Clamp(((Screen.Size.X / 2) - BesideCook - BesideButtons) / Width, 1, LargestScale)
        : MathF.Min(LargestSheetScale, FootWidth / Width);

    public override void Arrange()
    {
        bool liesUnderPurses = !IsWide || IsSheet;
        float top = liesUnderPurses ? HudPlaces.PursesHeight + SheetMargin : Headroom;
        Vector2 room = Screen.Size - new Vector2(2 * SideMargin, top + (IsWide ? WideFoot : SheetMargin));
        Panel.Sized(IsSheet && !IsWide ? FootWidth / SheetScale : Width, Panel.Height);
        float scale = MathF.Min(IsSheet ? SheetScale : MathF.Min(LargestScale, room.X / Width), room.Y / MathF.Max(1, Panel.Height));
        Vector2 free = (Screen.Size - (Panel.Size * scale)) / 2;
        Object.LocalScale = new Vector3(scale);
        float belowTop = MathF.Min(0, free.Y - top);
        Rect.AnchoredPosition = !IsSheet ? new Vector2(0, belowTop)
            : IsWide ? new Vector2(free.X - BesideButtons, belowTop)
            : new Vector2(0, FootMargin - free.Y);
    }
}
