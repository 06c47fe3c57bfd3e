using Common;
using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>A gift of money. It lands on a pile of its own, which stays when the gift is gone.</summary>
public sealed class MoneyBoostArea : BoostArea
{
    public MoneyArea moneyArea = null!;

    /// <summary>In notes. It changes only when the gift is called again, and never while the player reads it.</summary>
    public int reward;

    long announced;

    public override ADObject Kind => ADObject.Money;

    public override EPlacement Placement => EPlacement.money_floor;

    public long Worth => GiftMoney.Worth(reward);

    public override bool CanArrive => gameManager.Wallet.HasRoom(gameManager.CurMoneyIndex, Worth);

    protected override string InfoText => Helper.GetCountText(Worth);

    public override void Grant()
    {
        Helper.ParticlePlay(ParticleType.BuildEffect, ADObjectTransform.Position);
        // All at once: note by note, it would trickle for seconds before it reached the purse.
        moneyArea.SetMoneyCount(Amount.Fit((long)moneyArea.MoneyCountForData + reward));
        gameManager.SaveInstanceData();
    }

    public override void Renew()
    {
        if (!IsPaused)
            reward = GiftMoney.Notes();
        base.Renew();
    }

    protected override void OnWake()
    {
        moneyArea.TransactionSystemName = "FloorMoney";
        base.OnWake();
    }

    // A doubling may begin or end while it lies there.
    protected override void OnFrame()
    {
        base.OnFrame();
        if (announced == Worth)
            return;
        announced = Worth;
        boostInfoText.Text = InfoText;
    }
}
