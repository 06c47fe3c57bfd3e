namespace Brisolo;

/// <summary>Finds sounds by id. One that nobody has made yet is null, and simply not heard.</summary>
public static class AudioStorage
{
    public static SoundClip? Get(SoundId id) => Assets.Find<SoundClip>($"Sound/{id}");

    public static SoundClip? Get(BGMId id) => Assets.Find<SoundClip>($"Sound/Music/{id}");

    /// <summary>A restaurant's music in December. Its second zone may have its own, or share the first one's.</summary>
    public static SoundClip? GetChristmasBGM(int stageId, bool isExpand) =>
        (isExpand ? Assets.Find<SoundClip>($"Sound/Music/Christmas{stageId}_Expand") : null) ?? Assets.Find<SoundClip>($"Sound/Music/Christmas{stageId}");
}
