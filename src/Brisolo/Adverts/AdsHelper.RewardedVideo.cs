using Rv;
using Vantrel.BuildTools;
using static Vantrel.Liftdeck.Ads.EPlacement;

namespace Vantrel.Liftdeck.Ads;

public static partial class AdsHelper
{
    /// <summary>Where every feature asks for its video.</summary>
    public static partial class RewardedVideo
    {
        const string KEY_IS_SKIPPED_CHEAT = "ah_rv_sk";

        /// <summary>A developer's switch, which players' builds ignore.</summary>
        public static bool IsOnSkippedCheat
        {
            get => BuildSetting.IS_DEV && Preferences.GetInt(KEY_IS_SKIPPED_CHEAT) == 1;
            set => Preferences.SetBool(KEY_IS_SKIPPED_CHEAT, value);
        }

        /// <summary>Whether a button for this placement's video is worth showing.</summary>
        public static bool IsReady(EPlacement placement) => AD.IsVideoReady(SlotOf(placement) ?? AD.AdNames.out_mfzs);

        /// <summary>Asks for a video and returns at once.</summary>
        /// <param name="doneCallback">Is called with true once the video has been watched to its end, and otherwise not at all.</param>
        /// <param name="endedCallback">Is called last, whatever happened: the place to undo what was locked while waiting.</param>
        public static void Show(EPlacement placement, string extInfo, Action<bool>? doneCallback, Action? endedCallback = null)
        {
            Log.Trace("视频广告点击: " + placement);
            AD.OpenVideo(AdName(placement), () => doneCallback?.Invoke(true), onEnded: endedCallback);
        }

        // A placement that the publisher never gave a slot borrows one, and plays like any other.
        static string AdName(EPlacement placement)
        {
            if (SlotOf(placement) is { } slot)
                return slot;
            if (placement != Unknown && Enum.IsDefined(placement))
                Log.Trace("展示没有广告位");
            Log.Trace("出错了=>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>  " + placement);
            return AD.AdNames.out_mfzs;
        }

        static string? SlotOf(EPlacement placement) => placement switch
        {
            player_capacity or player_speed or player_price => AD.AdNames.upgrade_dj_mfzs,
            worker_capacity or worker_speed or worker_employ or worker_income or best_upgrade or open_table => AD.AdNames.level_up_mfzs,
            money_floor => AD.AdNames.shop_mfzs,
            boost_floor or capa_floor => AD.AdNames.dj_mfzs,
            offline_reward => AD.AdNames.out_mfzs,
            next_level or offline_plus => AD.AdNames.skin_mfzs,
            time_reward => AD.AdNames.fast_mfzs,
            skin_free => AD.AdNames.role_mfz,
            cleaning => AD.AdNames.add_energy_mfzs,
            order_3x => AD.AdNames.mission_mfzs,
            up_machine or up_table or up_pktable or up_counter or up_dthru => AD.AdNames.item_mfzs,
            starlv_x2 => AD.AdNames.level_win_mfzs,
            _ => null,
        };
    }
}
