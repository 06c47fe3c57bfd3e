namespace Brisolo;

/// <summary>Finds sounds by id. One that nobody has made yet is null, and simply not heard.</summary>
public static class AudioStorage
{
    public static SoundClip? Get(SoundId id) => Assets.Find<SoundClip>($"Sound/{id.Name()}");

    public static SoundClip? Get(BGMId id) => Tune(id.Name());

    public static SoundClip? Get(MainBGMId id) => Tune(id.Name());

    public static SoundClip? Get(ExpandBGMId id) => Tune(id.Name());

    public static SoundClip? Get(EventBGMId id) => Tune(id.Name());

    public static SoundClip? Get(AmbientBGMId id) => Tune(id.Name());

    /// <summary>The music of a restaurant's theme. The first one has none: it plays that of its purse.</summary>
    public static SoundClip? GetStageBGM(int stageId, bool isExpand) => Assets.Find<SoundClip>($"Sound/Music/Stage{stageId}{(isExpand ? "_Expand" : "")}");

    /// <summary>A restaurant's music in December. Its second zone may have its own, or share the first one's.</summary>
    public static SoundClip? GetChristmasBGM(int stageId, bool isExpand) =>
        (isExpand ? Assets.Find<SoundClip>($"Sound/Music/Christmas{stageId}_Expand") : null) ?? Assets.Find<SoundClip>($"Sound/Music/Christmas{stageId}");

    static SoundClip? Tune(string name) => Assets.Find<SoundClip>($"Sound/Music/{name}");
}
