namespace Brisolo;

/// <summary>An area of the screen over which a drag turns a model.</summary>
sealed class TurnTable : Component, IDraggable
{
    const float DegreesPerPixel = 0.3f;

    Quaternion downRotate;

    internal SceneObject Model { get; set; } = null!;

    /// <summary>Drags up and down turn it as well as those to the side.</summary>
    internal bool TakesVerticalDrags { get; set; }

    bool IDraggable.WantsDrag(CanvasPress press) => true;

    void IPressable.OnPressBegan(CanvasPress press) => downRotate = Model.Rotation;

    void IPressable.OnPressHeld(CanvasPress press)
    {
        Vector2 way = press.Point - press.Start;
        Model.Rotation = downRotate * Turns.FromAngles(0, ((TakesVerticalDrags ? way.Y : 0) - way.X) * DegreesPerPixel, 0);
    }

    void IPressable.OnPressEnded(CanvasPress press)
    {
    }
}
