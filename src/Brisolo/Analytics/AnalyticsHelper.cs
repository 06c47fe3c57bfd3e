using static Brisolo.AnalyticsForStageData;

namespace Vantrel.Liftdeck.Analytics;

/// <summary>Notable moments, for whoever wants to count them. Some leave a mark in the preferences; none is sent anywhere.</summary>
public static partial class AnalyticsHelper
{
    internal const string TutorialJewelKey = "GetTutorialJewel";

    /// <summary>Money was earned or spent: with what, and how much.</summary>
    public static event Action<string, long>? Earned;
    public static event Action<string, long>? Spent;

    /// <summary>Jewels were won: with what, and how many.</summary>
    public static event Action<string, long>? EarnedJewels;

    public static void Transaction(string transactionSystem, long spentAmount = 0, long moneyGainAmount = 0, long gemGainAmount = 0)
    {
        if (spentAmount > 0)
            Spent?.Invoke(transactionSystem, spentAmount);
        if (moneyGainAmount > 0)
            Earned?.Invoke(transactionSystem, moneyGainAmount);
        if (gemGainAmount > 0)
            EarnedJewels?.Invoke(transactionSystem, gemGainAmount);
    }

    /// <summary>Progress has opened another restaurant.</summary>
    public static void OpenStage(int stageId)
    {
        if (!gameManager.IsEventStage())
            Preferences.SetBool($"Stage{stageId + 1}", true);
    }

    /// <summary>Counts how often an offer was seen: on one stage, or with -1 anywhere. Clicks are not counted.</summary>
    public static void Offer(EOfferId offerId, EInteractionType interactionType, int stageId = -1)
    {
        if (interactionType == EInteractionType.Seen && offerId != EOfferId.None)
            CountUp($"offerInteraction_{offerId}{(stageId >= 0 ? $"_{stageId}" : "")}");
    }

    public static void VideoBonus(int id, bool isReceivedThroughIAP) => CountUp("VideoBonusGetCount");

    /// <summary>Jewels were spent: those that the guide gave are no longer waiting for their first use.</summary>
    public static void SendWhereToUseTutorialJewel(EWhereToUse whereToUse, string sub = "")
    {
        if (Preferences.GetBool(TutorialJewelKey))
            Preferences.SetBool(TutorialJewelKey, false);
    }

    /// <summary>On entering a restaurant: sums up the one before it for the debug log, once in the life of a save.</summary>
    public static void SendStageInfo_Design(int stageId)
    {
        int left = Math.Max(stageId - 1, 0);
        string key = $"stageId_{left}_info";
        if (Preferences.Has(key))
            return;
        Log.Info($"StageId_{left}_Info: currencies {CurrencyCount()}, progress {GetProgress()}, cook {GetPlayerUpgrade(left)}, "
            + $"workers {GetWorkerUpgrade(left)}, staff {GetStaffUpgrade(left).staffCount}, tables {GetActiveTable(left)}, "
            + $"interstitials {GetInterstitialCount()}, outfits {GetSkinList()}");
        Preferences.SetInt(key, 1);
    }

    internal static void Reset()
    {
        Earned = Spent = EarnedJewels = null;
        Offering.Clear();
    }
}
