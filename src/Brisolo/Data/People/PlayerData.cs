using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the player can do in a restaurant at each level. Main restaurants only: events count with the player's total levels.</summary>
public sealed class PlayerData(int stageId) : IStageObject
{
    static readonly float[] Capacities = [2, 5, 8, 11, 14, 17, 20, 23, 26, 29, 32];
    static readonly float[] SlowCapacities = [2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22];
    static readonly float[] Speeds = [3, 3.5f, 4, 4.5f, 5, 5.5f, 6, 6.5f, 7, 7.5f, 8];
    static readonly float[] FastSpeeds = [3, 3.7f, 4.4f, 5.1f, 5.8f, 6.5f, 7, 7.5f, 8, 8.5f, 9];
    static readonly float[] Prices = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

    /// <summary>How many items fit on the tray.</summary>
    public int[] MaxCount { get; private set; } = [2, 5, 8, 11, 14, 17];

    public float[] MoveSpeed { get; private set; } = [3, 3.3f, 3.6f, 3.9f, 4.2f, 4.5f];

    /// <summary>What customers pay more for each item.</summary>
    public int[] PriceUp { get; private set; } = [1, 2, 3, 4, 5, 6];

    public StageObjectData StageObjectData => StageObjectData.Find(SpeedKey);

    string SpeedKey => StageObjectKeys.Of(stageId, "PlayerMoveSpeed");

    public void Init()
    {
        MoveSpeed = SkillLevels.Read(SpeedKey, "Player MoveSpeed", Speeds, Speeds, FastSpeeds);
        MaxCount = SkillLevels.ReadWhole(StageObjectKeys.Of(stageId, "PlayerCapacity"), "Player MaxCount", Capacities, Capacities, SlowCapacities);
        PriceUp = SkillLevels.ReadWhole(StageObjectKeys.Of(stageId, "PriceUp"), "Player PriceUp", Prices);
    }
}
