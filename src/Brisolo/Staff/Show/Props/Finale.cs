/*
 * Builds one timeline with a track group for each kind of cheer, and lets a selector mute the
 * groups that do not fit the main staff's grade. Set has to come before Play, since Play runs
 * whatever groups are then unmuted. The particle systems are made once and only started again by
 * the timeline.
 */
using Brisolo.Content;
using static Game.Staff.TimeLineTrackGroupSelector;

namespace Game.Staff;

/// <summary>The cheers at the end of the show: hearts for most, two bursts of stars for an expert, and a row of fireworks for a legend.</summary>
sealed class Finale
{
    const float SecondsBetweenBursts = 0.22f;

    static readonly Vector3 BesideHead = new(1.05f, 0.9f, -1.3f);
    static readonly Vector3[] EpicBursts = [new(-1, 0.4f, -1.8f), new(1, 0.4f, -1.8f)];
    static readonly Vector3[] LegendBursts = [new(-2.3f, 0.2f, -1.4f), new(2.3f, 0.2f, -1.4f), new(-1.2f, 0.2f, -2.1f), new(1.2f, 0.2f, -2.1f)];

    readonly Timeline timeline;
    readonly TimeLineTrackGroupSelector selector;

    internal Finale(SceneObject set)
    {
        timeline = new SceneObject("Finale", set).Add<Timeline>();
        AddGroup(TARGET_GROUP_NORMAL, "LikeEffect", [BesideHead]);
        AddGroup(TARGET_GROUP_EPIC, "StaffUpgradeEffect", EpicBursts);
        AddGroup(TARGET_GROUP_LEGEND, "UpgradeEffect", LegendBursts);
        // Made after the groups, because it looks them up by name when it is constructed.
        selector = new TimeLineTrackGroupSelector(timeline);
    }

    internal void Set(int mainStaffId) => selector.Set([mainStaffId]);

    internal void Play() => timeline.Play();

    void AddGroup(string name, string effect, Vector3[] places)
    {
        TrackGroup group = timeline.AddGroup(name);
        foreach ((int index, Vector3 place) in places.Index())
        {
            ParticleSystem burst = Effects.AddTo(new SceneObject($"{name}Cheer", timeline.Object) { LocalPosition = place }, effect)!;
            // Counting from 1 leaves a short pause before the first burst: the four of a legend
            // come at 0.22, 0.44, 0.66 and 0.88 seconds.
            group.At((index + 1) * SecondsBetweenBursts, () =>
            {
                burst.Play();
                soundManager.PlayFX(SoundId.Roulette2);
            });
        }
    }
}
