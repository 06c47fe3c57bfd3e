using Brisolo.SNSFollow.UI;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo.SNSFollow;

/// <summary>Pays money, once for each network, to whoever opens the game's page there.</summary>
public static class SNSFollowManager
{
    const string FirstPopupKey = "zy_sns_first";
    const int RewardOrder = 2;          // as much as the second present of the day
    const int FlyingNotes = 10;

    static HashSet<ESNSType>? followed;

    public static ESNSType[] Networks { get; } = [ESNSType.Youtube, ESNSType.Tiktok, ESNSType.Instagram];

    /// <summary>The game's pages. It has none yet.</summary>
    public static Dictionary<ESNSType, string> Links { get; } = [];

    public static bool IsVisibleSNSPopup => uiManager.Windows.IsOpen<SNSFollowPopupView>();

    public static bool IsVisibleSNSSinglePopup => uiManager.Windows.IsOpen<SNSFollowSinglePopupView>();

    static HashSet<ESNSType> Followed => followed ??= FollowFile.Load();

    public static bool GetIsFollowing(ESNSType snsType) => Followed.Contains(snsType);

    public static int GetFollowCoinReward() => TimeRewardAmountByStage.GetRewardAmount(RewardOrder, gameManager.OpendedLastStage);

    public static string GetURL(ESNSType snsType) => Links.GetValueOrDefault(snsType, "");

    /// <summary>False, with a line in the log, when the network has no link that leads to a web page.</summary>
    public static bool OpenSNS(ESNSType snsType)
    {
        if (GetURL(snsType) is { Length: > 0 } link)
            return WebAddress.Open(link);
        Log.Error($"[SNSFollowManager.OpenSNS] 해당 타입은 SNS 를 열 수 없습니다. type: {snsType}");
        return false;
    }

    /// <summary>Opens the page, and marks and pays in the same step. Without a page it does neither.</summary>
    /// <param name="doneCallback">Told whether the reward was paid.</param>
    /// <param name="spreadPoint">From where on the screen the money flies, if it is to be shown.</param>
    public static void TryFollow(ESNSType snsType, Action<bool>? doneCallback, SceneObject? spreadPoint = null)
    {
        bool isPaid = !GetIsFollowing(snsType) && OpenSNS(snsType);
        if (isPaid)
            Pay(snsType, spreadPoint);
        doneCallback?.Invoke(isPaid);
    }

    public static void ShowSNSPopup(Action? onHideCallback)
    {
        if (CallingBackWindow.Show<SNSFollowPopupView>(onHideCallback))
            Preferences.SetInt(FirstPopupKey, 1);
    }

    public static void HideSNSPopup() => uiManager.Windows.Close<SNSFollowPopupView>();

    public static void ShowSNSSinglePopup(Action? onHideCallback) =>
        CallingBackWindow.Show<SNSFollowSinglePopupView>(onHideCallback, static popup => popup.Offer(FollowCycle.CalcTypeToShow()));

    public static void HideSNSSinglePopup() => uiManager.Windows.Close<SNSFollowSinglePopupView>();

    /// <summary>Offers the next network as soon as the player is in the middle of nothing.</summary>
    public static async Steps CheckSNSPopup()
    {
        await Wait.Until(static () => Common.Helper.ShowEnable(isForceOpen: false, isTutorial: false) && !gameManager.CurStage.Player.isAreaEnter);
        ShowSNSSinglePopup(gameManager.ActiveShareButton);
    }

    /// <summary>What a press on a network does: it pays the first time, and only opens the page ever after.</summary>
    internal static void FollowOrVisit(ESNSType snsType, SceneObject pressed, Action refresh)
    {
        if (GetIsFollowing(snsType))
            OpenSNS(snsType);
        else
            TryFollow(snsType, _ => refresh(), pressed);
    }

    internal static EOfferId OfferOf(ESNSType snsType) => Enum.Parse<EOfferId>(snsType.ToString());

    internal static void Reset()
    {
        followed = null;
        Links.Clear();
    }

    static void Pay(ESNSType snsType, SceneObject? spreadPoint)
    {
        int reward = GetFollowCoinReward();
        Followed.Add(snsType);
        FollowFile.Save(Followed);
        gameManager.AddMaxMainMoneyWithSave(reward);
        AnalyticsHelper.Transaction($"SNS_{snsType}", moneyGainAmount: reward);
        if (spreadPoint != null)
            RewardFlights.Money(FlyingNotes, spreadPoint);
    }
}
