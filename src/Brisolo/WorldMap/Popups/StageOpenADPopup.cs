/*
 * Offers a restaurant before it is earned. Both buttons are built once, and each opening fills in
 * the condition and shows just one of them, depending on User.NoAds. Both end in Enter, one
 * directly and the other through the video's callback.
 */
using Vantrel.Core;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A restaurant that is not earned yet: what it takes, and the short cut by a video, or for nothing for a player without adverts.</summary>
public sealed class StageOpenADPopup : StageSheet
{
    Label stageOpenADPopupNewStageInfoText = null!;
    OfferButton forVideo = null!, forNothing = null!;

    protected override void BuildBelow(SceneObject body)
    {
        SceneObject card = body.AddRowCard("Condition", "CardGold");
        card.AddPicture("Star", "IconStar", 64);
        stageOpenADPopupNewStageInfoText = card.AddParagraph("Text", "", align: Anchor.Left);
        forVideo = OfferButton.ForVideo(body, "EnterADButton");
        forVideo.Button.Clicked += () => StagePopupEnterAD(StageId);
        forNothing = OfferButton.Free(body, "EnterNoAdsButton");
        forNothing.Button.Clicked += () => Enter(StageId);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        // The condition lies in the stage before: for stage 3 it names stage 2 and the level
        // wanted there.
        stageOpenADPopupNewStageInfoText.Text = LocaleKey.NEW_STAGE.Locale(NameOf(StageId - 1), StarLevelHelper.GetNewStageLevel(StageId - 1));
        forVideo.Show(LocaleKey.MAP_OPEN_NOW.Locale(), !User.NoAds);
        forNothing.Show(LocaleKey.MAP_OPEN_NOW.Locale(), User.NoAds);
    }

    /// <summary>
    /// The stage is handed over at the press, so the callback enters that one even if StageId has
    /// changed during the video.
    /// </summary>
    void StagePopupEnterAD(int stageId) => AdsHelper.RewardedVideo.Show(EPlacement.next_level, "", _ =>
    {
        Enter(stageId);
        gameManager.CompleteRewardAd();
    });

    void Enter(int stageId)
    {
        Close();
        WorldMapManager.StageEnterADReward(stageId);
    }
}
