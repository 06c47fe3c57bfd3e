namespace Brisolo;

/// <summary>
/// Things one under the other at an edge of the screen. When they no longer fit they all shrink, so that the middle stays
/// free; only what would get too small begins another column further in.
/// </summary>
sealed class SideColumn : LayoutBox
{
    const float Gap = 14;
    const float SmallestScale = 0.78f;
    const float PortraitScale = 0.8f;       // there the columns lie over the kitchen, not beside it

    UiRect room = null!;
    bool isAtRight;

    internal static SceneObject AddTo(SceneObject side, string name, bool isAtRight = false)
    {
        UiRect room = side.AddBox($"{name}Room").Sized(0, 0);
        room.Object.Add<FillsRoom>(fills => (fills.Width, fills.Height) = (false, true));
        UiRect column = room.Object.AddBox(name).Pin(isAtRight ? Anchor.TopRight : Anchor.TopLeft);
        (column.AnchorMin, column.SizeDelta) = (column.AnchorMin with { Y = 0 }, Vector2.Zero);
        return column.Object.Add<SideColumn>(box => (box.room, box.isAtRight) = (room, isAtRight)).Object;
    }

    public override void Arrange()
    {
        List<UiRect> members = Members();
        float wanted = 0;
        foreach (UiRect member in members)
            wanted += member.Height + Gap;
        float scale = PanelFit.IsWide ? 1 : PortraitScale;
        if (wanted * scale > Rect.Height)
            scale = MathF.Max(SmallestScale, Rect.Height / wanted);

        float fromEdge = 0, fromTop = 0, width = 0;
        foreach (UiRect member in members)
        {
            if (fromTop > 0 && (fromTop + member.Height) * scale > Rect.Height)
                (fromEdge, fromTop) = (width, 0);
            Put(member, isAtRight ? Rect.Width - fromEdge - member.Width : fromEdge, fromTop);
            fromTop += member.Height + Gap;
            width = MathF.Max(width, fromEdge + member.Width + Gap);
        }

        Object.LocalScale = new Vector3(scale);
        Rect.Sized(width, Rect.Height);
        room.Sized(width * scale, room.Height);
    }
}
