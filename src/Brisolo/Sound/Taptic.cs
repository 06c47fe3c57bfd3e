namespace Brisolo;

/// <summary>Short vibrations, on devices that have them.</summary>
public static class Taptic
{
    const float LightSeconds = 0.02f;
    const float PlainSeconds = 0.04f;

    /// <summary>Shakes the device for a number of seconds; set by a platform that can.</summary>
    public static Action<float>? Shake { get; set; }

    /// <summary>Longer, and not one of the touches that the player can switch off.</summary>
    public static void Vibrate() => Shake?.Invoke(PlainSeconds);

    public static void Light()
    {
        if (UserOptions.EnableHaptic)
            Shake?.Invoke(LightSeconds);
    }
}
