namespace Brisolo;

/// <summary>The door of a miniature. It stands open while anybody passes.</summary>
sealed class WorldMapStageDoor : Component
{
    const float OpenAngle = -100;       // degrees
    const float SwingRate = 12;         // per second

    float angle;

    internal int triggerEnterCount { get; set; }

    protected override void OnDisable() => triggerEnterCount = 0;

    protected override void OnFrame()
    {
        angle = float.Lerp(triggerEnterCount > 0 ? OpenAngle : 0, angle, MathF.Exp(-SwingRate * Clock.Delta));
        Object.LocalAngles = new Vector3(0, angle, 0);
    }
}
