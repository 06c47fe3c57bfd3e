using Brisolo.Save;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The odds and limits of the draws, and the counter for the gift that comes after a number of them.</summary>
public sealed class DrawModel
{
    public const string CURRENT_DRAW_KEY = "current_draw_key";
    public const string CURRENT_REWARD_ID_KEY = "current_reward_id_key";
    public const string TOTAL_DRAW_COUNT_KEY = "total_draw_count_key";

    // For tables without a row.
    const int ONE_DRAW_COUNT = 1;
    const int MULTI_DRAW_COUNT = 5;
    const int AD_DRAW_LIMIT = 3;
    const int AD_DRAW_TOTAL_COOL_MINUTE = 1440;
    const int AD_DRAW_SUB_COOL_MINUTE = 180;

    const float Tolerance = 0.01f;

    static readonly EStaffGradeType[] Grades = [EStaffGradeType.Normal, EStaffGradeType.Magic, EStaffGradeType.Epic, EStaffGradeType.Legend];

    int _currentRewardId = 1;

    public int TotalDrawCount
    {
        get => Preferences.GetIntWithin(TOTAL_DRAW_COUNT_KEY, 0, StoredRange.Amount.Most);
        set => Preferences.SetInt(TOTAL_DRAW_COUNT_KEY, value);
    }

    /// <summary>Counted draws since the last promise was kept.</summary>
    public int CurrentDrawCount { get; private set; }

    /// <summary>The counted draw with this number brings <see cref="RewardDrawGrade"/>.</summary>
    public int RewardDrawCount => Promise?.rewardCount ?? 0;

    public EStaffGradeType RewardDrawGrade => (EStaffGradeType)(Promise?.grade_type ?? 0);

    StaffRewardDrawData? Promise => StaffRewardDrawData.Data.GetValueOrDefault(_currentRewardId);

    public static int GetDrawCount(EDrawType type) => RowOf(type)?.draw_value ?? (type == EDrawType.Multi ? MULTI_DRAW_COUNT : ONE_DRAW_COUNT);

    public static int GetDrawLimit(EDrawType type) => RowOf(type)?.draw_limit ?? (type is EDrawType.One or EDrawType.Multi ? 0 : AD_DRAW_LIMIT);

    /// <summary>Minutes, like <see cref="GetDrawSubCoolTime"/>. What has no limit needs no waiting.</summary>
    public static int GetDrawCoolTime(EDrawType type) => GetDrawLimit(type) == 0 ? 0 : RowOf(type)?.cool_time ?? AD_DRAW_TOTAL_COOL_MINUTE;

    public static int GetDrawSubCoolTime(EDrawType type) => GetDrawLimit(type) == 0 ? 0 : RowOf(type)?.sub_cool_time ?? AD_DRAW_SUB_COOL_MINUTE;

    /// <summary>From the lowest grade to the highest.</summary>
    public static GradeProbability[] GetProbability(EDrawPackType pack) =>
        [.. Grades.Select(grade => new GradeProbability(grade, StaffDrawProbabilityData.GetProbability(pack, grade)))];

    public static void ValidateProbabilities(IEnumerable<GradeProbability> odds)
    {
        if (MathF.Abs(odds.Sum(static grade => grade.Probability) - 1) > Tolerance)
            throw new InvalidOperationException("Total probability must sum to 1.");
    }

    /// <summary>A promise that the table no longer has would make the next draw an empty one, so they begin anew.</summary>
    public void Load()
    {
        CurrentDrawCount = Preferences.GetIntWithin(CURRENT_DRAW_KEY, 0, StoredRange.Amount.Most);
        int stored = Preferences.GetInt(CURRENT_REWARD_ID_KEY);
        _currentRewardId = StaffRewardDrawData.Data.ContainsKey(stored) ? stored : 1;
    }

    public bool IsReward() => Promise != null && CurrentDrawCount >= RewardDrawCount;

    public void Hire(int count)
    {
        CurrentDrawCount += Math.Max(0, count);
        Save();
    }

    /// <summary>The promises take turns, round and round.</summary>
    public void NextReward()
    {
        (CurrentDrawCount, _currentRewardId) = (0, _currentRewardId < StaffRewardDrawData.Data.Count ? _currentRewardId + 1 : 1);
        Save();
    }

    static StaffDrawData? RowOf(EDrawType type) => StaffDrawData.Data.GetValueOrDefault(type);

    void Save()
    {
        Preferences.SetInt(CURRENT_DRAW_KEY, CurrentDrawCount);
        Preferences.SetInt(CURRENT_REWARD_ID_KEY, _currentRewardId);
    }
}
