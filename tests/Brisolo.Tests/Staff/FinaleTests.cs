/*
 * Plays a timeline of three cue groups and compares what was heard with the group selected for a
 * grade; Magic has none of its own and falls to Normal.
 */
using Game.Staff;
using Vantrel.Statics;

namespace Brisolo.Tests.Staff;

public sealed class FinaleTests
{
    [Theory]
    [InlineData(EStaffGradeType.Magic, "Normal")]
    [InlineData(EStaffGradeType.Epic, "Epic")]
    [InlineData(EStaffGradeType.Legend, "Legend")]
    public void Only_the_group_of_the_grade_plays_and_each_cue_once_at_its_time(EStaffGradeType grade, string group)
    {
        List<string> heard = [];
        Timeline timeline = new SceneObject("Finale").Add<Timeline>();
        // The later cue is added first, so order must come from the times.
        foreach (string name in new[] { "Normal", "Epic", "Legend" })
            timeline.AddGroup(name).At(1, () => heard.Add("late")).At(0, () => heard.Add(name));
        var selector = new TimeLineTrackGroupSelector(timeline);
        // This first choice must be undone by the second.
        selector.SelectTrack(EStaffGradeType.Legend);
        selector.SelectTrack(grade);

        timeline.Play();
        GameLoop.RunSeconds(0.5f);
        Assert.Equal([group], heard);
        GameLoop.RunSeconds(2);
        Assert.Equal([group, "late"], heard);
    }
}
