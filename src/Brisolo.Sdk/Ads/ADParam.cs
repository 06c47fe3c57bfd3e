/*
 * Carries one advert answer as plain fields, which ADManager.Answer reads from JSON and hands to
 * the listener. The getters turn raw numbers into enums or a bool, so callers need not handle
 * unknown values themselves.
 */
namespace Zt;

/// <summary>All that the other side tells about an advert that has ended.</summary>
public sealed class ADParam : JsonRecord
{
    public string palatformName = "";
    public string msg = "";
    public string adName = "";
    public string adPos = "";
    public string adType = "";
    public string adSourceType = "";
    public int adResult = (int)ADResult.Failed;
    public int code;
    public int ecpm;

    /// <summary>0 means that it may be played again.</summary>
    public int isPlayAgain = 1;
    public int rewardStatus;
    public string tradeId = "";
    public string sid = "";
    public string openType = "";
    public int status;
    public Error? error;

    /// <summary>
    /// Numbers other than those of Success and Failed become NotReady, even if ADResult defines
    /// them.
    /// </summary>
    public ADResult GetResult() => (ADResult)adResult is ADResult.Success or ADResult.Failed ? (ADResult)adResult : ADResult.NotReady;

    /// <summary>
    /// Here any defined number is kept, and only an undefined one falls back to NoReward.
    /// </summary>
    public ADRewardStatus GetRewardStatus() => Enum.IsDefined((ADRewardStatus)rewardStatus) ? (ADRewardStatus)rewardStatus : ADRewardStatus.NoReward;

    public bool GetIsPlayAgain() => isPlayAgain == 0;

    public string GetAgentName() => palatformName;

    public string GetPositionName() => adName;

    public int GetEcpm() => ecpm;

    public string GetTradeId() => tradeId;

    public string GetSid() => sid;

    public string GetOpenType() => openType;
}
