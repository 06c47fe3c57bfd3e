namespace Vantrel.Util;

/// <summary>Measures things on a canvas.</summary>
public static class RectTransformTool
{
    /// <summary>The box in the world around an element and all that is in it. Each counts as if its pivot were its middle.</summary>
    public static Bounds CalculateBoundsIncludingChildren(this UiRect element)
    {
        SceneObject thing = element.Object;
        Vector3 half = Vector3.Abs(new Vector3(element.Size, 0) * thing.Scale / 2);
        return thing.Children.Select(static child => child.Get<UiRect>()).OfType<UiRect>()
            .Aggregate(
                new Bounds(thing.Position - half, thing.Position + half),
                static (box, child) => box.With(child.CalculateBoundsIncludingChildren()));
    }
}
