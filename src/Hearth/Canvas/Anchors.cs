namespace Hearth;

/// <summary>Where canvas elements lie in what they lie on, said in one word: pinned, stretched, as a band.</summary>
public static class Anchors
{
    /// <summary>How much of the free room lies left of the content, and how much above it.</summary>
    public static Vector2 Share(this Anchor anchor) => new((int)anchor % 3 / 2f, (int)anchor / 3 / 2f);

    /// <summary>
    /// Keeps a rectangle to an edge or a corner of what it lies in, that far away from it. Where it is centred,
    /// the distance leads to the right and upwards.
    /// </summary>
    public static UiRect Pin(this UiRect rect, Anchor anchor, float x = 0, float y = 0)
    {
        Vector2 share = anchor.Share();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(share.X, 1 - share.Y);
        rect.AnchoredPosition = new Vector2(share.X == 1 ? -x : x, share.Y == 0 ? -y : y);
        return rect;
    }

    /// <summary>Lets a rectangle fill what it lies in, less these margins.</summary>
    public static UiRect Stretch(this UiRect rect, float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        rect.SizeDelta = new Vector2(-left - right, -top - bottom);
        rect.AnchoredPosition = new Vector2(left, bottom) + (rect.SizeDelta * rect.Pivot);
        return rect;
    }

    /// <summary>Lets a rectangle reach from side to side, that far from the top or the bottom of what it lies in.</summary>
    public static UiRect Band(this UiRect rect, Anchor edge, float distance, float height)
    {
        rect.Pin(edge, 0, distance);
        (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 0 }, rect.AnchorMax with { X = 1 });
        rect.SizeDelta = new Vector2(0, height);
        return rect;
    }

    public static UiRect Sized(this UiRect rect, float width, float height)
    {
        rect.Size = new Vector2(width, height);
        return rect;
    }
}
