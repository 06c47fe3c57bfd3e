namespace Brisolo;

/// <summary>Keeps something that shows money in the look of the current stage's purse.</summary>
public abstract class MoneyChanger : Component
{
    /// <summary>On an event, the money of the stage that the player came from.</summary>
    public bool IsForceMainMoney { get; set; }

    /// <summary>The money of the newest stage, wherever the player is.</summary>
    public bool IsMaxMainMoney { get; set; }

    protected int MoneyIndex => IsMaxMainMoney ? gameManager.MaxMoneyIndex : MoneySprites.IndexHere(IsForceMainMoney);

    /// <summary>False for what goes away with its stage: that only looks when it is switched on.</summary>
    protected virtual bool OutlivesStage => true;

    protected abstract void OnChangeStageEvent();

    protected override void OnWake()
    {
        if (OutlivesStage)
            gameManager?.ChangeStageEvent += OnChangeStageEvent;
    }

    protected override void OnEnable() => OnChangeStageEvent();

    protected override void OnDestroy() => gameManager?.ChangeStageEvent -= OnChangeStageEvent;
}
