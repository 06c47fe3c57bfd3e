namespace Hearth;

/// <summary>One fader for many sources. It may lie below another one, and then both count.</summary>
public sealed class SoundGroup(SoundGroup? parent = null)
{
    public float Volume { get; set; } = 1;

    internal float Loudness => Volume * (parent?.Loudness ?? 1);
}
