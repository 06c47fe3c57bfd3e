namespace Hearth;

/// <summary>Makes its object as large as the text, row or grid on it wants to be.</summary>
public sealed class ContentFitter : LayoutBox
{
    public bool FitsWidth { get; set; } = true;

    public bool FitsHeight { get; set; } = true;

    /// <summary>Room added around the content.</summary>
    public Vector2 Margin { get; set; }

    public override void Arrange()
    {
        if (Object.Get<ISized>() is not { } content)
            return;
        Vector2 wanted = content.PreferredSize + Margin;
        Rect.Size = new Vector2(FitsWidth ? wanted.X : Rect.Width, FitsHeight ? wanted.Y : Rect.Height);
    }
}
