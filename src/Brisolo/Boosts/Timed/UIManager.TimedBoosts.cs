namespace Brisolo;

/// <summary>Boosts as rewards: for as many seconds as were won, or for as long as the screen's own offers last.</summary>
public sealed partial class UIManager
{
    public void PlayerMoveSpeedBoostReward(float _seconds) => Game.PlayerMoveSpeedBoostOn(_seconds);
    public void PlayerMoveSpeedBoostTimeAdd(float _seconds) => Game.PlayerMoveSpeedBoostOn(_seconds);
    public void PlayerCapacityBoostReward(float _seconds) => Game.PlayerCapacityBoostOn(_seconds);
    public void PlayerPriceUpBoostADReward() => Game.PlayerPriceUpBoostOn(Game.UIBoostTime, level: 0);

    public void WorkerMoveSpeedBoostADReward() => WorkerMoveSpeedBoostADReward(Game.UIBoostTime);
    public void WorkerMoveSpeedBoostADReward(float _seconds) => Game.WorkerMoveSpeedBoostOn(_seconds, level: 0);
    public void WorkerMoveSpeedBoostTimeAdd(float _time) => WorkerMoveSpeedBoostADReward(_time);

    public void WorkerCapacityBoostADReward() => WorkerCapacityBoostADReward(Game.UIBoostTime);
    public void WorkerCapacityBoostADReward(float _seconds) => Game.WorkerCapacityBoostOn(_seconds, level: 0);
    public void WorkerCapacityBoostTimeAdd(float _seconds) => Game.WorkerCapacityBoostOn(_seconds, BoostKind.WorkerCapacity.Current.Level);

    public void FoodEatSpeedBoostADReward() => FoodEatSpeedBoostADReward(Game.UIBoostTime);
    public void FoodEatSpeedBoostADReward(float _seconds) => Game.FoodEatSpeedBoostOn(_seconds, level: 0);

    public void NoAdsBoostReward(float _minutes) => Game.NoAdsBuff(_minutes);
}
