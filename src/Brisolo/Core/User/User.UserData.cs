/*
 * Keeps the player's record, with its starting values, in a local file. LoadFromLocal reads it or
 * makes a new one, lets FillGaps supply what is missing, and stores the result at once if anything
 * was created or changed. Later changes reach the file only through SaveToLocal, which User calls
 * when its record has been marked as changed.
 */
using System.Globalization;
using Brisolo.Save;
using Calendar = Hearth.Calendar;

namespace Vantrel.Core;

public static partial class User
{
    /// <summary>The record as it lies in its file. Its members are stored under their own names, in this order.</summary>
    [Within(-1, 1_000_000_000)]
    public sealed class UserData
    {
        public const string FILE_NAME = "UserData";
        const int BannerCount = 11;
        const int SkinCount = 101;

        public int score;
        public int last_ranking;
        public string fb_id = "";
        public int color = -1;
        public int skin = -1;
        public int item = -1;
        public int coin;
        public int key;
        public int stage = 1;
        public int cur_stage = 1;
        public int level = 1;
        public int purchaseCount;
        public float totalIapRev;
        public float totalIaaRev;
        public float lastRvRev;
        public int adimpressionCount;
        public int rvimpressionCount;
        public int isimpressionCount;
        public string nick_name = "";
        public string country = "US";
        public string createTime = Timestamp();
        public string updateTime = "";
        public int[]? banner_total_cnt = new int[BannerCount];
        public int[] banner_daily_cnt = new int[BannerCount];
        public int[] banner_daily_time = new int[BannerCount];
        public int[] skin_piece_cnt = new int[SkinCount];
        public bool[] skin_unlock = new bool[SkinCount];
        public bool[] skin_find = new bool[SkinCount];
        public bool is_country_unlocked;
        public bool is_reward_shown;
        public bool no_ads;
        public int roundCoin;
        public bool isOnOpenAppAds;

        /// <summary>Hours between the player's clock and UTC at the first launch; kept when the player travels.</summary>
        public string timeOffsetStr = "";

        /// <summary>The player's record; a new one, stored at once, when there is none that can be read.</summary>
        public static UserData LoadFromLocal()
        {
            (UserData? stored, bool isMended) = FileSaveUtil.Load(FILE_NAME, text => (StoredFields.Read<UserData>(text), Repairs.Count > 0));
            UserData data = stored ?? new UserData();
            // FillGaps stands first because || stops at the first true: placed later, it would be
            // skipped for a new or mended record, which would then be stored with its gaps.
            if (data.FillGaps() || stored == null || isMended)
                data.SaveToLocal();
            return data;
        }

        public void SaveToLocal()
        {
            // Set before writing, so that the file carries the time of its own saving.
            updateTime = Timestamp();
            FileSaveUtil.Save(FILE_NAME, StoredFields.Write(this));
        }

        bool FillGaps()
        {
            bool hasGaps = false;
            // A null or empty total stands for all three banner arrays, so they are replaced
            // together and the daily counts start again from zero. A total with any other length
            // is left alone.
            if (banner_total_cnt is not { Length: > 0 })
            {
                banner_total_cnt = new int[BannerCount];
                banner_daily_cnt = new int[BannerCount];
                banner_daily_time = new int[BannerCount];
                hasGaps = true;
            }

            if (string.IsNullOrEmpty(timeOffsetStr))
            {
                // Dividing by 60.0 keeps part hours: 330 minutes become "5.5". The invariant
                // culture keeps the point whatever the device's language.
                timeOffsetStr = (StoredDate.OffsetAt(Calendar.UtcNow) / 60.0).ToString(CultureInfo.InvariantCulture);
                hasGaps = true;
            }

            return hasGaps;
        }

        static string Timestamp() => TextForms.Date.Write(Calendar.UtcNow);
    }
}
