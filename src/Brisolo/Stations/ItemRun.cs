namespace Brisolo;

/// <summary>
/// The beat of things that go over one by one: ten a second, and faster when there are many, so that nobody waits longer
/// than half a second. Each knocks a little higher than the one before.
/// </summary>
/// <param name="count">How many are to go.</param>
/// <param name="scale">After how many the pitch has climbed by an octave; usually as many as go.</param>
public sealed class ItemRun(int count, int scale) : Beat(Math.Min(LongestRun / count, LongestBeat))
{
    const float LongestRun = 0.5f;      // seconds
    const float LongestBeat = 0.1f;

    int gone;

    public ItemRun(int count)
        : this(count, count)
    {
    }

    /// <summary>Sounds and feels like one thing that goes over.</summary>
    public void Knock()
    {
        Singletons.soundManager.PlayFX(SoundId.GaugeFill, Math.Clamp(1 + (gone / (float)scale), 1, 2));
        Taptic.Light();
        gone++;
    }
}
