/*
 * Turns rewards and paid offers into boosts by passing each call on. Methods that take seconds end
 * in gameManager's BoostOn methods, and those named ADReward without an argument fill in
 * UIBoostTime. The NoAds methods go to GiftView or HudOffers instead, and each Jewel method calls
 * its NoAds twin.
 */
namespace Brisolo;

/// <summary>
/// Boosts as rewards: for as many seconds as were won, or for as long as the screen's own offers last. Those whose name
/// ends in NoAds or in Jewel take an offer without its video; whoever calls them has been paid.
/// </summary>
public sealed partial class UIManager
{
    public void MoneyBoostADNoAds() => GiftView.Give(ADObject.Money);
    public void MoneyBoostJewel() => MoneyBoostADNoAds();

    public void PlayerMoveSpeedBoostReward(float _seconds) => gameManager.PlayerMoveSpeedBoostOn(_seconds);
    /// <summary>
    /// Does the same as the reward, because Boost.Begin adds to the time left whether or not the
    /// boost is running.
    /// </summary>
    public void PlayerMoveSpeedBoostTimeAdd(float _seconds) => gameManager.PlayerMoveSpeedBoostOn(_seconds);
    public void PlayerMoveSpeedBoostADNoAds() => GiftView.Give(ADObject.MoveSpeed);
    public void PlayerMoveSpeedBoostJewel() => PlayerMoveSpeedBoostADNoAds();

    public void PlayerCapacityBoostReward(float _seconds) => gameManager.PlayerCapacityBoostOn(_seconds);
    public void PlayerCapacityBoostADNoAds() => GiftView.Give(ADObject.Capacity);
    public void PlayerCapacityBoostJewel() => PlayerCapacityBoostADNoAds();

    public void PlayerPriceUpBoostADReward() => gameManager.PlayerPriceUpBoostOn(gameManager.UIBoostTime, level: 0);
    public void PlayerPriceUpBoostADNoAds() => HudOffers.Give(BoostKind.PlayerPriceUp);

    public void WorkerMoveSpeedBoostADReward() => WorkerMoveSpeedBoostADReward(gameManager.UIBoostTime);
    /// <summary>
    /// The form without seconds and TimeAdd both end here, so level 0 holds for them too.
    /// </summary>
    public void WorkerMoveSpeedBoostADReward(float _seconds) => gameManager.WorkerMoveSpeedBoostOn(_seconds, level: 0);
    public void WorkerMoveSpeedBoostTimeAdd(float _time) => WorkerMoveSpeedBoostADReward(_time);
    public void WorkerMoveSpeedBoostADNoAds() => HudOffers.Give(BoostKind.WorkerMoveSpeed);

    public void WorkerCapacityBoostADReward() => WorkerCapacityBoostADReward(gameManager.UIBoostTime);
    public void WorkerCapacityBoostADReward(float _seconds) => gameManager.WorkerCapacityBoostOn(_seconds, level: 0);
    /// <summary>
    /// Begin overwrites the level, so the present one is passed along to keep the strength. When no
    /// boost runs, the level is NoLevel, -1, which Begin raises to 0.
    /// </summary>
    public void WorkerCapacityBoostTimeAdd(float _seconds) => gameManager.WorkerCapacityBoostOn(_seconds, BoostKind.WorkerCapacity.Current.Level);
    public void WorkerCapacityBoostADNoAds() => HudOffers.Give(BoostKind.WorkerCapacity);

    public void FoodEatSpeedBoostADReward() => FoodEatSpeedBoostADReward(gameManager.UIBoostTime);
    public void FoodEatSpeedBoostADReward(float _seconds) => gameManager.FoodEatSpeedBoostOn(_seconds, level: 0);
    public void FoodEatSpeedBoostADNoAds() => HudOffers.Give(BoostKind.FoodEatSpeed);

    public void SegwayADExperienceNoAds()
    {
        // VideoRideView passes this method to its video, so the window stays open until the
        // callback comes.
        gameManager.Segway.SegwayADExperience();
        Windows.Close<VideoRideView>();
    }

    /// <summary>
    /// Counts in minutes, unlike the boosts above, which count in seconds.
    /// </summary>
    public void NoAdsBoostReward(float _minutes) => gameManager.NoAdsBuff(_minutes);
}
