/*
 * Gives the strings by which adverts are asked for and closed through ADManager. The same name has
 * to be used for opening and closing, as CloseAD finds an advert by nothing else. Most values are
 * made with nameof, so the identifier itself is the string that is sent, and renaming such a
 * constant changes the position that is asked for.
 */
namespace Rv;

public static partial class AD
{
    /// <summary>The positions that the publisher knows. Those of rewarded videos end in "_mfzs" or "_mfz".</summary>
    public static class AdNames
    {
        /// <summary>
        /// These three have identifiers that differ from their values, so they are spelled out and
        /// can be renamed without changing what is sent.
        /// </summary>
        public const string Banner = "banner";
        public const string LoadMsg = "load_msg";
        public const string Hutui = "mini_video";
        /// <summary>
        /// The names of wins and losses stand a second time as plain strings in skip3AdName, which
        /// decides what SkipPlaqueFull3Times counts. A value changed only here would no longer be
        /// found there, and its interstitial would never be skipped.
        /// </summary>
        public const string level_fail = nameof(level_fail);
        public const string game_fail = nameof(game_fail);
        public const string activity_win = nameof(activity_win);
        public const string level_up = nameof(level_up);
        public const string level_win = nameof(level_win);
        public const string pause = nameof(pause);
        public const string extra_win = nameof(extra_win);
        public const string extra_fail = nameof(extra_fail);
        public const string game_out = nameof(game_out);
        public const string restart_game = nameof(restart_game);
        public const string sign_game = nameof(sign_game);
        public const string game_in = nameof(game_in);
        public const string out_mfzs = nameof(out_mfzs);
        public const string double_mfzs = nameof(double_mfzs);
        public const string dj_mfzs = nameof(dj_mfzs);
        public const string shop_mfzs = nameof(shop_mfzs);
        public const string level_up_mfzs = nameof(level_up_mfzs);
        public const string upgrade_dj_mfzs = nameof(upgrade_dj_mfzs);
        public const string skin = nameof(skin);
        public const string skin_mfzs = nameof(skin_mfzs);
        public const string gift_mfzs = nameof(gift_mfzs);
        public const string box_mfzs = nameof(box_mfzs);
        public const string add_energy_mfzs = nameof(add_energy_mfzs);
        public const string mission_mfzs = nameof(mission_mfzs);
        public const string level_win_mfzs = nameof(level_win_mfzs);
        public const string item_mfzs = nameof(item_mfzs);
        public const string role_mfz = nameof(role_mfz);
        public const string bank_mfz = nameof(bank_mfz);
        public const string fast_mfzs = nameof(fast_mfzs);
        public const string game_win = nameof(game_win);
        public const string buff_mfzs = nameof(buff_mfzs);
    }
}
