/*
 * Holds the speed and carrying capacity of one restaurant's workers; Init replaces the six default
 * levels with those from the design rows.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What a restaurant's workers can do at each level.</summary>
public sealed class WorkerData(int stageId) : IStageObject
{
    /// <summary>How many items a worker carries.</summary>
    public int[] MaxCount { get; private set; } = [1, 2, 3, 4, 5, 6];

    public float[] MoveSpeed { get; private set; } = [1, 1.2f, 1.4f, 1.6f, 1.8f, 2];

    public StageObjectData StageObjectData => StageObjectData.Find(SpeedKey);

    string SpeedKey => StageObjectKeys.Of(stageId, "WorkerMoveSpeed");

    public void Init()
    {
        // With a single ladder passed, SkillLevels picks it whatever the balance; its eleven
        // entries fill in for missing or zero values.
        MoveSpeed = SkillLevels.Read(SpeedKey, "Worker MoveSpeed", [1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 2.8f, 3]);
        MaxCount = SkillLevels.ReadWhole(StageObjectKeys.Of(stageId, "WorkerCapacity"), "Worker MaxCount", [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
    }
}
