namespace Brisolo;

/// <summary>Things one under the other at an edge of the screen. Those that no longer fit begin another column further in.</summary>
sealed class SideColumn : LayoutBox
{
    const float Gap = 14;

    bool isAtRight;

    internal static SceneObject AddTo(SceneObject side, string name, bool isAtRight = false)
    {
        SceneObject column = side.AddBox(name).Sized(0, 0).Object;
        column.Add<FillsRoom>(fills => (fills.Width, fills.Height) = (false, true));
        return column.Add<SideColumn>(box => box.isAtRight = isAtRight).Object;
    }

    public override void Arrange()
    {
        float fromEdge = 0, fromTop = 0, width = 0;
        foreach (UiRect member in Members())
        {
            if (fromTop > 0 && fromTop + member.Height > Rect.Height)
                (fromEdge, fromTop) = (width, 0);
            Put(member, isAtRight ? Rect.Width - fromEdge - member.Width : fromEdge, fromTop);
            fromTop += member.Height + Gap;
            width = MathF.Max(width, fromEdge + member.Width + Gap);
        }

        Rect.Sized(width, Rect.Height);
    }
}
