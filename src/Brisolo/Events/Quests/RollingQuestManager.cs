namespace Brisolo;

/// <summary>Quests that follow one another. None is written yet.</summary>
public static class RollingQuestManager
{
    public static bool IsPlaying { get; private set; }

    public static void Play() => IsPlaying = true;

    internal static void Reset() => IsPlaying = false;
}
