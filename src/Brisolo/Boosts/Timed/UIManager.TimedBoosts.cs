namespace Brisolo;

/// <summary>Boosts as rewards: for as many seconds as were won, or for as long as the screen's own offers last.</summary>
public sealed partial class UIManager
{
    public void PlayerMoveSpeedBoostReward(float _seconds) => gameManager.PlayerMoveSpeedBoostOn(_seconds);
    public void PlayerMoveSpeedBoostTimeAdd(float _seconds) => gameManager.PlayerMoveSpeedBoostOn(_seconds);
    public void PlayerCapacityBoostReward(float _seconds) => gameManager.PlayerCapacityBoostOn(_seconds);
    public void PlayerPriceUpBoostADReward() => gameManager.PlayerPriceUpBoostOn(gameManager.UIBoostTime, level: 0);

    public void WorkerMoveSpeedBoostADReward() => WorkerMoveSpeedBoostADReward(gameManager.UIBoostTime);
    public void WorkerMoveSpeedBoostADReward(float _seconds) => gameManager.WorkerMoveSpeedBoostOn(_seconds, level: 0);
    public void WorkerMoveSpeedBoostTimeAdd(float _time) => WorkerMoveSpeedBoostADReward(_time);

    public void WorkerCapacityBoostADReward() => WorkerCapacityBoostADReward(gameManager.UIBoostTime);
    public void WorkerCapacityBoostADReward(float _seconds) => gameManager.WorkerCapacityBoostOn(_seconds, level: 0);
    public void WorkerCapacityBoostTimeAdd(float _seconds) => gameManager.WorkerCapacityBoostOn(_seconds, BoostKind.WorkerCapacity.Current.Level);

    public void FoodEatSpeedBoostADReward() => FoodEatSpeedBoostADReward(gameManager.UIBoostTime);
    public void FoodEatSpeedBoostADReward(float _seconds) => gameManager.FoodEatSpeedBoostOn(_seconds, level: 0);

    public void NoAdsBoostReward(float _minutes) => gameManager.NoAdsBuff(_minutes);
}
