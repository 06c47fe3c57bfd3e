namespace Game.Staff;

/// <summary>Lays the résumé beside the staff in a wide window, and below them in a narrow one.</summary>
sealed class ResumeFit : LayoutBox
{
    const float Width = 620;
    const float Height = 560;
    const float WideScale = 1.3f;
    const float Margin = 40;

    /// <summary>What is left of the screen for the set, from its top left corner.</summary>
    internal static Vector2 RoomLeft => Screen.Size - (PanelFit.IsWide ? new Vector2((Width * WideScale) + (2 * Margin), 0) : new Vector2(0, Height));

    public override void Arrange()
    {
        bool isWide = PanelFit.IsWide;
        Rect.Pin(isWide ? Anchor.Right : Anchor.Bottom, isWide ? 2 * Margin : 0, isWide ? 0 : Margin).Sized(Width, Rect.Height);
        Object.LocalScale = new Vector3(isWide ? WideScale : 1);
    }
}
