namespace Hearth;

/// <summary>Puts the elements below it side by side, or one under the other.</summary>
public sealed class RowLayout : LayoutBox, ISized
{
    public bool IsColumn { get; set; }

    public float Spacing { get; set; }

    public Padding Padding { get; set; }

    /// <summary>Where the members stand in the box: only the sides and the middle along the row and across it count.</summary>
    public Anchor Align { get; set; } = Anchor.Center;

    /// <summary>The room that the members take, with spaces and padding.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            float along = -Spacing, across = 0;
            foreach (UiRect member in Members())
            {
                Vector2 size = Turn(member.Size);
                along += size.X + Spacing;
                across = MathF.Max(across, size.Y);
            }

            return Turn(new Vector2(MathF.Max(0, along), across)) + Padding.Size;
        }
    }

    public override void Arrange()
    {
        Vector2 align = Align.Share();
        Vector2 room = Rect.Size - PreferredSize;
        Vector2 at = new Vector2(Padding.Left, Padding.Top) + (room * align);
        Vector2 inner = Rect.Size - Padding.Size;
        foreach (UiRect member in Members())
        {
            if (IsColumn)
                at.X = Padding.Left + ((inner.X - member.Width) * align.X);
            else
                at.Y = Padding.Top + ((inner.Y - member.Height) * align.Y);
            Put(member, at.X, at.Y);
            at += IsColumn ? new Vector2(0, member.Height + Spacing) : new Vector2(member.Width + Spacing, 0);
        }
    }

    Vector2 Turn(Vector2 size) => IsColumn ? new Vector2(size.Y, size.X) : size;
}
