namespace Brisolo;

/// <summary>A balloon with a heading on a coloured band, and room for more below it.</summary>
public abstract class HeadedBalloon : HeadBalloon
{
    protected const float HeadingHeight = 44;       // with its margin
    protected const float Margin = 8;

    protected HeadedBalloon(SceneObject parent, string name, float width, float height)
        : base(parent, name, width, height)
    {
        Upper = Body.Object.AddPanel("Upper", "BarWhite");
        Upper.Rect.Pin(Anchor.Top, 0, Margin).Sized(width - (2 * Margin), HeadingHeight - Margin);
        Heading = Upper.Object.AddText("Heading", "", TextSizes.Small);
        (Heading.Color, Heading.Shrinks) = (Color.White, true);
        Contents = Body.Object.AddBox("Contents").Stretch(Margin, HeadingHeight, Margin, Margin).Object;
    }

    protected Image Upper { get; }

    protected Label Heading { get; }

    protected SceneObject Contents { get; }
}
