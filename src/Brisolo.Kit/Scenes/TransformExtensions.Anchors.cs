namespace Vantrel.Util;

/// <summary>Fastening canvas elements to the sides of what they lie on. Their size and place stay as they are.</summary>
public static partial class TransformExtensions
{
    /// <summary>Where an element is fastened: in a point, along a side, or all around.</summary>
    public enum AnchorType
    {
        LeftTop,
        LeftMiddle,
        LeftBottom,
        CenterTop,
        CenterMiddle,
        CenterBottom,
        RightTop,
        RightMiddle,
        RightBottom,
        LeftStretch,
        CenterStretch,
        RightStretch,
        TopStretch,
        MiddleStretch,
        BottomStretch,
        FullStretch,
    }

    /// <summary>The point that an element turns and grows about, with the numbers of the anchors of the same name.</summary>
    public enum PivotType
    {
        LeftTop,
        LeftMiddle,
        LeftBottom,
        CenterTop,
        CenterMiddle,
        CenterBottom,
        RightTop,
        RightMiddle,
        RightBottom,
    }

    public static void SetAnchor(this UiRect rect, AnchorType anchor) => (rect.AnchorMin, rect.AnchorMax) = AnchorsOf(anchor);

    public static void SetAnchor(this UiRect rect, Rect anchors) => (rect.AnchorMin, rect.AnchorMax) = (anchors.Min, anchors.Max);

    public static void SetPivot(this UiRect rect, PivotType pivot) => rect.Pivot = AnchorsOf((AnchorType)pivot).Min;

    /// <summary>Fills what the element lies on.</summary>
    public static void SetFullStretch(this UiRect rect)
    {
        rect.SetAnchor(AnchorType.FullStretch);
        rect.SizeDelta = Vector2.Zero;
        rect.AnchoredPosition = Vector2.Zero;
    }

    static (Vector2 Min, Vector2 Max) AnchorsOf(AnchorType anchor)
    {
        int number = (int)anchor;
        return anchor switch
        {
            < AnchorType.LeftStretch => Point(Share(number / 3), 1 - Share(number % 3)),
            < AnchorType.TopStretch => (new(Share(number % 3), 0), new(Share(number % 3), 1)),
            < AnchorType.FullStretch => (new(0, 1 - Share(number % 3)), new(1, 1 - Share(number % 3))),
            _ => (Vector2.Zero, Vector2.One),
        };

        static (Vector2 Min, Vector2 Max) Point(float x, float y) => (new(x, y), new(x, y));

        // How far along a side the first, second or third of its three places lies.
        static float Share(int index) => index / 2f;
    }
}
