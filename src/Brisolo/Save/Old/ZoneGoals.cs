namespace Brisolo.Save;

/// <summary>
/// Follows goals the way older saves count them: one list for each zone, no star levels, and a step back when something
/// that stood is gone. No restaurant has such lists any more, so the game itself never starts this.
/// </summary>
public sealed class ZoneGoals(params StageFlow[] stageProgresses)
{
    const float SecondsBetweenChecks = 0.2f;

    /// <summary>For each zone, how many goals are reached. Unlike the record's count, it can fall back.</summary>
    public int[] ZoneProgressIndex { get; } = [.. Record.zoneProgressIndex];

    static InstanceSaveData Record => gameManager.CurInstanceData!;

    public async Steps CheckProgress()
    {
        while (true)
        {
            foreach ((int zone, StageFlow list) in stageProgresses.Take(ZoneProgressIndex.Length).Index())
                Check(zone, list.Progresses);
            await Yielders.WaitForSeconds(SecondsBetweenChecks);
        }
    }

    void Check(int zone, Progress[] goals)
    {
        for (int at = 0; at < goals.Length && at <= ZoneProgressIndex[zone]; at++)
        {
            if (at == ZoneProgressIndex[zone] && goals[at].IsStanding)
            {
                Record.zoneProgressIndex[zone] = ++ZoneProgressIndex[zone];
                GoalFlow.Bring(goals[at]);
                gameManager.SaveInstanceData();
            }
            else if (at < ZoneProgressIndex[zone] && !goals[at].IsStanding)
            {
                ZoneProgressIndex[zone] = at;
                gameManager.LevelObjectSetting();
            }
        }
    }
}
