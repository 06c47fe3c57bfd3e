/*
 * Forwards prices to CostTexts and times to TimerTexts. Mind the unit of boostTime: the first four
 * timer methods take seconds, the two day methods take minutes. So 90 gives "01m 30s" from
 * RefreshTimerUIText but "1h 30m" from RefreshDayTimerUIText.
 */
namespace Brisolo;

/// <summary>Prices and times in letters.</summary>
public sealed partial class UIManager
{
    readonly CostTexts costTexts = new();

    public string GetCreateCostText(Dictionary<ItemType, int>? cost) => costTexts.Of(cost);

    public string GetUpgradeCostText(Dictionary<ItemType, int> cost) => costTexts.Of(cost);

    public char[] RefreshTimerUIText(float boostTime) => TimerTexts.MinutesAndSeconds(boostTime);

    /// <summary>
    /// Puts a new array in the caller's variable; the day methods below write into the array they
    /// are given.
    /// </summary>
    public void RefreshTimerUIText(ref char[] timer, float boostTime) => timer = RefreshTimerUIText(boostTime);

    public char[] RefreshGaugeUIText(float boostTime) => TimerTexts.ShortMinutesAndSeconds(boostTime);

    public void RefreshGaugeUIText(ref char[] timer, float boostTime) => timer = RefreshGaugeUIText(boostTime);

    public void RefreshDayTimerUIText(char[] timer, float boostTime) => TimerTexts.WriteDays(timer, boostTime);

    public void RefreshGaugeDayUIText(char[] timer, float boostTime) => TimerTexts.WriteShortDays(timer, boostTime);
}
