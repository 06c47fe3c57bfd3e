using Vantrel.BuildTools;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>The pause between adverts on each day of play: this row's holds for a number of adverts, then the day's next row takes over.</summary>
public sealed class InterstitialDynamicInterval : Data
{
    const string Tag = "[InterstitialDaynamicInterval.GetIntervalListByDay]";

    static readonly InterstitialDynamicInterval DefaultData = new() { day = 1, interval = 30 };
    static readonly Dictionary<int, List<InterstitialDynamicInterval>> ByDay = [];

    public int count;
    public int day;
    public int interval;
    public int order;

    static InterstitialDynamicInterval() => DataBase.Cleared += ByDay.Clear;

    /// <summary>Days after the table's last are like that one.</summary>
    public static IReadOnlyList<InterstitialDynamicInterval> GetIntervalListByDay(int day)
    {
        if (day < 1)
            Log.Error($"{Tag} day 는 0 이하일 수 없습니다. day: {day}");
        day = Math.Min(Math.Max(day, 1), ByDay.Keys.DefaultIfEmpty(-1).Max());
        if (ByDay.TryGetValue(day, out List<InterstitialDynamicInterval>? rows))
            return rows;
        Log.Error($"{Tag} not found list. day: {day}");
        return [DefaultData];
    }

    /// <summary>Seconds before the day's next advert. With <paramref name="increaseCount"/> that advert counts as shown.</summary>
    public static float GetInterval(int day, bool increaseCount)
    {
        IReadOnlyList<InterstitialDynamicInterval> rows = GetIntervalListByDay(day);
        int shown = GetLastCount(day), covered = 0;
        if (increaseCount)
            SetLastCount(day, shown + 1);
        int seconds = rows.FirstOrDefault(row => (covered += row.count) > shown, rows[^1]).interval;
        Log.Info($"[IS_DynamicInterval] day: {day},  index: {shown},  interval: {seconds}");
        return seconds;
    }

    public static int GetLastCount(int day) => Preferences.GetInt(KeyOf(day));

    public static void SetLastCount(int day, int index) => Preferences.SetInt(KeyOf(day), index);

    public static void SetLastCountWithCheat(int day, int index)
    {
        if (BuildSetting.IS_DEV)
            SetLastCount(day, index);
    }

    public override void ParseJson() => ByDay.GetOrNew(day).AddInOrder(this, static row => row.order);

    static string KeyOf(int day) => $"idi_li_{day}";
}
