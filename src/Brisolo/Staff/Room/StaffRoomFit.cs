namespace Game.StaffRoom;

/// <summary>Shares the screen between the list and the room: side by side in a wide window, else the room above the list.</summary>
sealed class StaffRoomFit : LayoutBox
{
    const float Margin = 16;
    const float RibbonRoom = 56;
    const float WideScale = 1.3f;
    const float RoomShare = 0.42f;      // of the height of a narrow screen
    const float BelowMoney = 40;

    internal StaffLounge Lounge { get; set; } = null!;

    public override void Arrange()
    {
        float width = Screen.ReferenceSize.X - (2 * Margin);
        bool isWide = PanelFit.IsWide;
        float scale = isWide ? WideScale : 1;
        float top = isWide ? RibbonRoom * scale : (RoomShare * Screen.Size.Y) + Margin;
        Rect.Pin(isWide ? Anchor.BottomLeft : Anchor.Bottom, isWide ? 3 * Margin : 0, Margin).Sized(width, (Screen.Size.Y - top - Margin) / scale);
        Object.LocalScale = new Vector3(scale);
        Lounge.FitInto(isWide
            ? Hearth.Rect.Between(new Vector2((width * scale) + (5 * Margin), 2 * BelowMoney), Screen.Size - new Vector2(2 * Margin))
            : Hearth.Rect.Between(new Vector2(0, BelowMoney), new Vector2(Screen.Size.X, top + BelowMoney)));
    }

    protected override void OnEnable() => Screen.Resized += Arrange;

    protected override void OnDisable() => Screen.Resized -= Arrange;
}
