namespace Brisolo;

/// <summary>What of the restaurant can be on the screen now.</summary>
public sealed partial class MyCamera
{
    const float WidestShape = 21f / 9;      // width for height
    const float TallestShape = 9f / 16;
    const float Margin = 2.5f;              // metres: somebody's height, and the camera's next steps

    /// <summary>Whether any window shows somebody who stands there. It is the same in all of them, or each would play another game.</summary>
    public bool CanShow(Vector3 place)
    {
        Vector3 seen = place - Object.Position;
        (float aside, float above) = (MathF.Abs(Vector3.Dot(seen, Object.Right)) - Margin, MathF.Abs(Vector3.Dot(seen, Object.Up)) - Margin);
        (float tall, float low) = (Camera.Size, Camera.Size / WideZoom);
        return (aside < low * WidestShape && above < low) || (aside < tall * TallestShape && above < tall);
    }
}
