namespace Brisolo;

/// <summary>
/// An upgrade pad. Its slot or table switches it on while a goal has granted an upgrade that is not bought yet.
/// </summary>
public abstract partial class GradeArea : PaidArea
{
    const float Underfoot = 1.1f;           // metres from the middle
    const float SecondsToStepOff = 2;

    bool hasComeUnderfoot;

    /// <summary>Two pictures of what the next grade brings.</summary>
    public Image _upgradeIconRenderer = null!;
    public Image _upgradeIconRenderer2 = null!;

    /// <summary>What the next grade still costs.</summary>
    public Dictionary<ItemType, int> upgradeCost => curCost;

    /// <summary>A grade is paid, and has no look yet.</summary>
    public bool IsUpgrade { get; private set; }

    /// <summary>Whether there is something to buy here now.</summary>
    public bool IsOffered => UpgradeCount > 0 && !IsUpgrade && HasNextGrade && Station.IsStanding;

    /// <summary>The slot or table that is upgraded.</summary>
    public abstract Graded Station { get; }

    /// <summary>By grade; the first is the price to build.</summary>
    protected abstract CostData[] Prices { get; }

    /// <summary>Upgrades that were granted and not bought yet.</summary>
    protected abstract int UpgradeCount { get; set; }

    protected sealed override CostItem[] Price => Prices.Length > 1 ? Prices[Math.Clamp(Station.grade + 1, 1, Prices.Length - 1)].cost : [];

    protected sealed override bool IsForSale => HasNextGrade && !IsUpgrade && Station.IsStanding;

    bool HasNextGrade => Station.grade + 1 < Prices.Length;

    public void SetSprite(Picture? sprite1, Picture? sprite2)
    {
        _upgradeIconRenderer.Picture = sprite1 ?? _upgradeIconRenderer.Picture;
        _upgradeIconRenderer2.Picture = sprite2 ?? _upgradeIconRenderer2.Picture;
    }

    /// <summary>
    /// Restores the saved rest. A rest of 0 means the game ended while the last note flew: the grade is raised now. Until
    /// its station stands, the pad keeps what was paid, and hides.
    /// </summary>
    public sealed override void SetPrice(Dictionary<ItemType, int>? cost)
    {
        base.SetPrice(cost);
        if (!Station.IsStanding)
            Object.Active = false;
        else if (IsPaid && HasNextGrade)
            GiveGrade();
    }

    /// <summary>Raises the grade without any show.</summary>
    public void GiveGrade()
    {
        RaiseGrade();
        Station.SetGrade(Station.grade);
        PriceSetting();
    }

    /// <summary>One more upgrade may be bought here. The pad shows as soon as its station stands.</summary>
    public void Grant()
    {
        UpgradeCount++;
        Object.Active |= IsOffered;
    }

    /// <summary>Asks for the next grade's price; hides when there is none.</summary>
    public void PriceSetting()
    {
        InitPrice();
        Object.Active = IsOffered;
    }

    /// <summary>Shows the grade that was paid for, in the chosen look, and asks for the next one.</summary>
    public virtual void Upgrade(int type)
    {
        IsUpgrade = false;
        Station.purchasedType.Clear();
        Station.ObjectUpgrade(type);
        Release();
        PriceSetting();
        gameManager.SaveInstanceData();
    }

    /// <summary>Shows the grade that was paid for without asking the player for a look.</summary>
    public void TakeFirstLook()
    {
        Upgrade(type: 0);
        StarLevelHelper.AcquireExp(0, Station.Object.Position);
    }

    /// <summary>Gives the present grade another look.</summary>
    public void ChangeType(int type)
    {
        Station.ObjectUpgrade(type);
        gameManager.SaveInstanceData();
    }

    protected override void OnWake()
    {
        base.OnWake();
        InitPrice();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        hasComeUnderfoot = FollowCamera.Player is { } cook && Vector3.Distance(cook.Position, Object.Position) < Underfoot;
    }

    protected override void OnStepOff() => hasComeUnderfoot = false;

    /// <summary>Whoever stood here before the pad did has not chosen it: he may step off before it takes all his money.</summary>
    protected override async Steps Take()
    {
        if (hasComeUnderfoot)
        {
            do
            {
                await WindowStack.UntilScreenIsFree;
                await Yielders.WaitForSeconds(SecondsToStepOff);
            }
            while (!WindowStack.IsScreenFree);
            await UntilPlayerRests;
        }

        await base.Take();
    }

    protected sealed override void OnPaid()
    {
        IsUpgrade = true;
        RaiseGrade();
        EndOffer();
    }

    protected sealed override void OnFilled()
    {
        if (!Station.HasChoiceOfLooks)
        {
            TakeFirstLook();
            Visit(Station.Object);
            return;
        }

        PriceSetting();
        UpgradeObjectView.Focus(this, uiManager.UpgradeObjectView.Open);
    }

    /// <summary>Raises the grade and resets the price in one step, so that no save holds one without the other.</summary>
    void RaiseGrade()
    {
        Station.grade++;
        Station.type[Station.grade] = 0;
        Station.purchasedType.Clear();
        Station.AddPurchasedType(0);
        UpgradeCount = Math.Max(0, UpgradeCount - 1);
        ResetCost();
    }
}
