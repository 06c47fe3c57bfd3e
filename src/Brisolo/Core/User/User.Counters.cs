/*
 * Reads and changes arrays of the record in which the id is the index. Reading an id outside an
 * array gives 0 or false, while ChangeEntry lengthens the array to make room for it. Banner ids
 * are checked against the length of banner_total_cnt, which is not lengthened here.
 */
namespace Vantrel.Core;

/// <summary>What the record counts for each skin and each banner. Skins may have any id; the number of banners is fixed.</summary>
public static partial class User
{
    public static int GetSkinCnt(int skinID) => Data.skin_piece_cnt.ElementAtOrDefault(skinID);

    public static bool IsSkinFound(int skinID) => Data.skin_find.ElementAtOrDefault(skinID);

    public static bool IsSkinUnlocked(int skinID) => Data.skin_unlock.ElementAtOrDefault(skinID);

    public static void IncreaseSkinCnt(int skinID, int val) => ChangeEntry(ref Data.skin_piece_cnt, skinID, GetSkinCnt(skinID) + val);

    public static void SetSkinFound(int skinID) => ChangeEntry(ref Data.skin_find, skinID, true);

    public static void SetSkinUnlocked(int skinID) => ChangeEntry(ref Data.skin_unlock, skinID, true);

    /// <summary>
    /// Covers the entries that the array has at this moment and does not lengthen it.
    /// </summary>
    public static void SetSkinUnlockedAll() => Change(ref Data.skin_unlock, [.. Data.skin_unlock.Select(static _ => true)]);

    public static int GetBannerCount(int bannerID) => Data.banner_total_cnt!.ElementAtOrDefault(bannerID);

    /// <summary>How often it was shown today. Only the day of the month is kept with the count.</summary>
    public static int GetDailyBannerCount(int bannerID)
    {
        // A missing day reads as 0, which no date has, so the first question stamps today. With
        // day 12 kept, asking on the 13th stores 13 and sets the count to 0: this getter writes.
        if (IsBanner(bannerID) && Data.banner_daily_time.ElementAtOrDefault(bannerID) != Calendar.LocalNow.Day)
        {
            ChangeEntry(ref Data.banner_daily_time, bannerID, Calendar.LocalNow.Day);
            ChangeEntry(ref Data.banner_daily_cnt, bannerID, 0);
        }

        return Data.banner_daily_cnt.ElementAtOrDefault(bannerID);
    }

    public static void IncreaseBannerCount(int bannerID)
    {
        if (!IsBanner(bannerID))
            return;
        Data.banner_total_cnt![bannerID]++;
        // Asking for the daily count first clears an older day's, so 7 from yesterday becomes 1,
        // not 8.
        ChangeEntry(ref Data.banner_daily_cnt, bannerID, GetDailyBannerCount(bannerID) + 1);
    }

    static bool IsBanner(int id) => id >= 0 && id < Data.banner_total_cnt!.Length;

    /// <summary>
    /// The id must not be negative. With 3 entries, id 5 lengthens the array to 6 and leaves 3 and
    /// 4 at their defaults; ref puts the new array into the record.
    /// </summary>
    static void ChangeEntry<T>(ref T[] entries, int id, T value)
    {
        if (id >= entries.Length)
            Array.Resize(ref entries, id + 1);
        Change(ref entries[id], value);
    }
}
