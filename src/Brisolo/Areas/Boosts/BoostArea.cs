using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>A gift on the floor that is had for a video. This one lets the cook carry more.</summary>
public class BoostArea : FloorGift
{
    /// <summary>The things that may float here; <see cref="ItemKind"/> is the one that does.</summary>
    public BoostObjectItem looks = null!;

    public int ItemKind { get; private set; }

    /// <summary>The highest kind of thing that may lie here.</summary>
    public int ItemKindRange { get; set; }

    public virtual ADObject Kind => ADObject.Capacity;

    public virtual EPlacement Placement => BoostKind.PlayerCapacity.Placement;

    /// <summary>False while the player could not take in what it gives: no video is asked for it then.</summary>
    public virtual bool CanArrive => true;

    /// <summary>What its tag says.</summary>
    protected virtual string InfoText => BoostKind.PlayerCapacity.PercentText;

    /// <summary>Gives what it promises.</summary>
    public virtual void Grant() => gameManager.PlayerCapacityBoostOn(gameManager.BoostTime);

    public override void Renew()
    {
        base.Renew();
        boostInfoText.Text = InfoText;
    }

    protected override void OpenOffer() => GiftView.Open(this);

    protected override void CloseOffer() => GiftView.Close(this);

    protected override void OnEnable()
    {
        base.OnEnable();
        ItemKind = Dice.Range(0, ItemKindRange + 1);
        looks.SelectItem(ItemKind);
    }
}
