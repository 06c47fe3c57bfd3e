namespace Brisolo;

/// <summary>Shows the money of the restaurant that the player is in: events have their own.</summary>
public sealed class CurrenySpriteChagner : Component
{
    public SpriteId _currencySpriteId1 = SpriteId.MoneyInGame;
    public SpriteId _currencySpriteId2 = SpriteId.EventMoneyInGame;

    public void SetSprite(bool isEventStage) =>
        Object.Get<Image>()?.Picture = SpriteStorage.Get(isEventStage ? _currencySpriteId2 : _currencySpriteId1);

    protected override void OnWake() => gameManager.ChangeStageEvent += Change;

    protected override void OnEnable() => Change();

    protected override void OnDestroy() => gameManager?.ChangeStageEvent -= Change;

    void Change() => SetSprite(gameManager.IsEventStage());
}
