namespace Brisolo;

/// <summary>Small boxes that tell how much there is of something.</summary>
public static class Counters
{
    const float Height = 54;

    /// <summary>A white box with an icon that looks out at its left, and a number at its right.</summary>
    public static Label AddCounter(this SceneObject parent, string name, string icon, float width = 196)
    {
        SceneObject box = parent.AddPanel(name, "Pill").Rect.Sized(width, Height).Object;
        box.AddPicture("Icon", icon, Height + 2).Rect.Pin(Anchor.Left, -8);
        Label count = box.AddText("Count", "0", 32);
        (count.Align, count.Shrinks) = (Anchor.Right, true);
        count.Rect.Stretch(left: Height, right: 18);
        return count;
    }

    /// <summary>A red spot at the corner of a button: there is something new behind it.</summary>
    public static SceneObject AddRedDot(this SceneObject button)
    {
        Image dot = button.AddPicture("RedDot", "IconNew", 38);
        dot.Rect.Pin(Anchor.TopRight, -10, -10);
        return dot.Object;
    }
}
