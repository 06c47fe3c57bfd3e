using System.Globalization;
using Calendar = Hearth.Calendar;

namespace Game.Staff;

/// <summary>Limits how often a draw is had for a video: a number of uses in each cycle, with a pause after each. Times are minutes.</summary>
/// <param name="maxAdCount">The uses in a cycle, of which the first is free; with 0 there is no limit, and no free one.</param>
public sealed class ConditionalAdModel(int maxAdCount, int wholeCoolTime, int subCoolTime)
{
    const string WHOLE_COOL_TIME_START_KEY = "whole_cool_time_start_key";
    const string SUB_COOL_TIME_START_KEY = "sub_cool_time_start_key";
    const string REMAIN_AD_COUNT_KEY = "remain_ad_count_key";
    const string DateForm = "s";

    DateTime _wholeCoolStartDateTime = Calendar.UtcNow;
    DateTime _subCoolStartDateTime = DateTime.MinValue;

    public int MaxAdCount { get; } = maxAdCount;

    public int RemainingAdCount { get; private set; } = maxAdCount;

    /// <summary>Until the button can be used again.</summary>
    public TimeSpan TimeLeft => RemainingAdCount == 0 || GetWholeCoolTime() < GetSubCoolTime() ? GetWholeCoolTime() : GetSubCoolTime();

    public bool CanFreeDraw() => MaxAdCount != 0 && RemainingAdCount == MaxAdCount;

    public TimeSpan GetWholeCoolTime() => TimeSpan.FromMinutes(wholeCoolTime) - (Calendar.UtcNow - _wholeCoolStartDateTime);

    public TimeSpan GetSubCoolTime() => TimeSpan.FromMinutes(subCoolTime) - (Calendar.UtcNow - _subCoolStartDateTime);

    public void OnLoad()
    {
        _wholeCoolStartDateTime = ReadDate(WHOLE_COOL_TIME_START_KEY) ?? Calendar.UtcNow;
        _subCoolStartDateTime = ReadDate(SUB_COOL_TIME_START_KEY) ?? DateTime.MinValue;
        if (Preferences.Has(REMAIN_AD_COUNT_KEY))
            RemainingAdCount = Preferences.GetIntWithin(REMAIN_AD_COUNT_KEY, 0, MaxAdCount);
        ForgetFuture();
        Save();
    }

    /// <summary>A cycle that has run out is followed by the next, from this moment.</summary>
    public EConditionAdState GetStatus()
    {
        if (MaxAdCount == 0)
            return EConditionAdState.Ready;
        ForgetFuture();
        if (GetWholeCoolTime() <= TimeSpan.Zero)
            ResetWhole();
        return RemainingAdCount == 0 ? EConditionAdState.NoRemain
            : GetSubCoolTime() > TimeSpan.Zero ? EConditionAdState.CoolTime
            : EConditionAdState.Ready;
    }

    public void Play()
    {
        (RemainingAdCount, _subCoolStartDateTime) = (Math.Max(0, RemainingAdCount - 1), Calendar.UtcNow);
        Save();
    }

    static DateTime? ReadDate(string key) =>
        DateTime.TryParseExact(Preferences.GetText(key), DateForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime date) ? date : null;

    /// <summary>A date that is still to come counts as now: a clock that was once wrong must not lock the button for years.</summary>
    void ForgetFuture()
    {
        DateTime now = Calendar.UtcNow;
        if (_wholeCoolStartDateTime > now)
            _wholeCoolStartDateTime = now;
        if (_subCoolStartDateTime > now)
            _subCoolStartDateTime = now;
    }

    void ResetWhole()
    {
        (_wholeCoolStartDateTime, _subCoolStartDateTime, RemainingAdCount) = (Calendar.UtcNow, DateTime.MinValue, MaxAdCount);
        Save();
    }

    void Save()
    {
        Preferences.SetInt(REMAIN_AD_COUNT_KEY, RemainingAdCount);
        Preferences.SetText(WHOLE_COOL_TIME_START_KEY, _wholeCoolStartDateTime.ToString(DateForm, CultureInfo.InvariantCulture));
        Preferences.SetText(SUB_COOL_TIME_START_KEY, _subCoolStartDateTime.ToString(DateForm, CultureInfo.InvariantCulture));
    }
}
