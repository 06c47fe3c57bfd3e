namespace Brisolo.Content;

/// <summary>Turns for ever, and only while it is switched on: a big wheel, a boat that circles, the sails of a mill.</summary>
sealed class Spinner : Component
{
    internal Vector3 DegreesPerSecond { get; set; }

    protected override void OnFrame() =>
        Object.LocalRotation = Quaternion.Normalize(Object.LocalRotation * Turns.FromAngles(DegreesPerSecond * Clock.Delta));
}
