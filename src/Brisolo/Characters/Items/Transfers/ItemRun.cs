namespace Brisolo;

/// <summary>
/// The beat of items that go over one by one: ten a second, and faster when there are many, so that nobody waits longer
/// than half a second. The player hears each one knock a little higher than the one before.
/// </summary>
/// <param name="count">How many are to go.</param>
/// <param name="scale">After how many the pitch has climbed by an octave; usually as many as go.</param>
public struct ItemRun(int count, int scale)
{
    const float LongestRun = 0.5f;      // seconds
    const float LongestBeat = 0.1f;
    const float WorkersBeat = 0.05f;

    Beat beat = new(Math.Min(LongestRun / count, LongestBeat));
    int gone;

    public ItemRun(int count)
        : this(count, count)
    {
    }

    /// <summary>From one item to the next.</summary>
    public readonly float Seconds => beat.Seconds;

    public bool IsHeard { get; init; } = true;

    public bool IsFelt { get; init; } = true;

    /// <summary>Workers keep an even beat, and ten of them must not drown the player's own sounds.</summary>
    public static ItemRun OfWorker() => new(1) { beat = new Beat(WorkersBeat), IsHeard = false, IsFelt = false };

    public bool IsDue() => beat.IsDue();

    /// <summary>Sounds and feels like one item that goes over.</summary>
    public void Knock()
    {
        if (IsHeard)
            soundManager.PlayRestaurantFX(SoundId.GaugeFill, Math.Clamp(1 + (gone / (float)scale), 1, 2));
        if (IsFelt)
            Taptic.Light();
        gone++;
    }
}
