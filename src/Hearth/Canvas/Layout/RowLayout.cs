namespace Hearth;

/// <summary>Puts the elements below it side by side, or one under the other.</summary>
public sealed class RowLayout : LayoutBox, ISized
{
    public bool IsColumn { get; set; }

    public float Spacing { get; set; }

    public Padding Padding { get; set; }

    /// <summary>Where the members stand in the box: only the sides and the middle along the row and across it count.</summary>
    public Anchor Align { get; set; } = Anchor.Center;

    /// <summary>The room that the members take, with spaces and padding. Those that fill the room ask for none.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            float along = -Spacing, across = 0;
            foreach (UiRect member in Members())
            {
                Vector2 size = Turn(member.Size * (Vector2.One - FillsOf(member)));
                along += size.X + Spacing;
                across = MathF.Max(across, size.Y);
            }

            return Turn(new Vector2(MathF.Max(0, along), across)) + Padding.Size;
        }
    }

    public override void Arrange()
    {
        Vector2 align = Align.Share();
        Vector2 room = ShareOut(Rect.Size - PreferredSize);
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

    /// <summary>1 for each direction in which a member fills the room, else 0.</summary>
    static Vector2 FillsOf(UiRect member) =>
        member.Object.Get<FillsRoom>() is { } fills ? new Vector2(fills.Width ? 1 : 0, fills.Height ? 1 : 0) : default;

    /// <summary>Gives the free room to the members that fill it, and tells what is still free then.</summary>
    Vector2 ShareOut(Vector2 room)
    {
        float takers = 0;
        foreach (UiRect member in Members())
            takers += Turn(FillsOf(member)).X;
        var share = new Vector2(MathF.Max(0, Turn(room).X) / MathF.Max(1, takers), Turn(Rect.Size - Padding.Size).Y);
        foreach (UiRect member in Members())
        {
            Vector2 fills = FillsOf(member);
            if (fills != default)
                member.Size = (member.Size * (Vector2.One - fills)) + (Turn(share) * fills);
        }

        return takers > 0 ? default : room;
    }

    Vector2 Turn(Vector2 size) => IsColumn ? new Vector2(size.Y, size.X) : size;
}
