namespace Brisolo;

/// <summary>Short vibrations, on devices that have them.</summary>
public static class Taptic
{
    const float LightSeconds = 0.02f;

    /// <summary>Shakes the device for so many seconds; set by a platform that can.</summary>
    public static Action<float>? Shake { get; set; }

    public static void Light()
    {
        if (UserOptions.EnableHaptic)
            Shake?.Invoke(LightSeconds);
    }
}
