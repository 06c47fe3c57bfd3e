namespace Hearth;

/// <summary>Something that puts the elements below it in order, or fits itself to them.</summary>
public abstract class LayoutBox : Component
{
    readonly List<UiRect> members = [];

    public UiRect Rect => Object.GetOrAdd<UiRect>();

    /// <summary>Puts everything in its place at once.</summary>
    public abstract void Arrange();

    /// <summary>The elements to put in order: those that are shown.</summary>
    protected List<UiRect> Members()
    {
        members.Clear();
        for (int i = 0; i < Object.Children.Count; i++)
        {
            SceneObject child = Object.Children[i];
            if (child.Active && child.Get<UiRect>() is { } rect && child.Get<OutOfLayout>() == null)
                members.Add(rect);
        }

        return members;
    }

    /// <summary>Puts an element's top left corner at a place counted from the top left of this box.</summary>
    protected void Put(UiRect member, float fromLeft, float fromTop)
    {
        member.AnchorMin = member.AnchorMax = new Vector2(0, 1);
        member.AnchoredPosition = new Vector2(
            fromLeft + (member.Width * member.Pivot.X),
            -fromTop - (member.Height * (1 - member.Pivot.Y)));
    }
}
