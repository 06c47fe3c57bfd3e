namespace Vantrel.Core;

/// <summary>The largest part of the reference screen that has the window's form, seen from its middle. It follows the window.</summary>
public sealed class Manager : Singleton<Manager>
{
    public float screenWidth => Visible.X;

    public float screenHeight => Visible.Y;

    public float screenHalfWidth => screenWidth / 2;

    public float screenHalfHeight => screenHeight / 2;

    /// <summary>How much of the reference is left on the side that had to give way.</summary>
    public float screenRate => IsTall ? screenWidth / Reference.X : screenHeight / Reference.Y;

    /// <summary>The side that is kept whole, against the reference's width.</summary>
    public float standardRate => (IsTall ? Window.Y : Window.X) / Reference.X;

    public Vector3 top => new(0, screenHalfHeight, 0);

    public Vector3 bottom => -top;

    public Vector3 right => new(screenHalfWidth, 0, 0);

    public Vector3 left => -right;

    public Vector3 rightTop => right + top;

    public Vector3 rightBottom => right + bottom;

    public Vector3 leftTop => left + top;

    public Vector3 leftBottom => left + bottom;

    static Vector2 Window => Screen.WindowSize;

    static Vector2 Reference => Screen.ReferenceSize;

    static bool IsTall => Window.Y * Reference.X > Window.X * Reference.Y;

    static Vector2 Visible => Window * (IsTall ? Reference.Y / Window.Y : Reference.X / Window.X);
}
