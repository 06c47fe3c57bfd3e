namespace Brisolo;

/// <summary>Somebody whom the <see cref="PhoneOrderManager"/> sends. The player serves him in person, where he stands or sits.</summary>
public abstract class PhoneOrderCustomer : Customer
{
    public PhoneOrder PhoneOrder { get; set; } = null!;

    public abstract OrderCustomerType Kind { get; }

    /// <summary>Of his whole order, in money, with all boosts of the moment.</summary>
    public long PriceNow => Prices.Boosted(
        FoodPrice * gameManager.MoneyUnit * gameManager.Multipliers.OfMoney,
        gameManager.CurPlayerPriceUpBoost);

    protected int ZoneIndex => targetCounter.ZoneIndex;

    /// <summary>Who he is in the scene that introduces him.</summary>
    protected abstract DirectionCharacterType Role { get; }

    static PhoneOrderManager? Manager => phoneOrderManager;

    /// <summary>Sets off from where a counter's line begins.</summary>
    public abstract void Spawn(Counter target);

    /// <summary>The order has been paid, or its time is up.</summary>
    public virtual void EndOrder(bool isHappy) => PhoneOrder.InActiveCollider();

    public virtual void SuccessAction() => Common.Helper.ParticlePlay(ParticleType.ConfettiRain, Object.Position);

    public virtual void FailAction()
    {
    }

    public void SaveTempData() => TempDataManager.Save(Remember());

    /// <summary>Is back where he was when the player left, with all that he had got.</summary>
    public void LoadTempData(TempDataManager.CustomerData record)
    {
        BelongTo(gameManager.ZoneCounters[record.ZoneIndex][0]);
        navAgent.Enabled = false;
        Object.Position = record.Position;
        TakePlace(record);
        Order.LoadPlaceOrderData(record.OrderItems.ToDictionary(static food => food.Key, food => food.Value + record.HoldItems[food.Key]), ZoneIndex);
        PhoneOrder.Open(LayHeaps(), targetCounter, record.HoldItems);
    }

    public override void Exit(bool isHappy)
    {
        HideMoods();
        (isHappy ? thanks : angryBalloon)?.Play();
        movement.Exit(exit: true);
        MakeWayForNext();
    }

    public override void GoHome() => objectPoolManager.PushToPool(Kind, Object);

    /// <summary>Makes room for what he has ordered.</summary>
    protected abstract FoodStack[] LayHeaps();

    protected abstract void TakePlace(TempDataManager.CustomerData record);

    /// <summary>An order keeps its price, which only <see cref="PhoneOrderManager.Reprice"/> changes.</summary>
    protected virtual TempDataManager.CustomerData Remember()
    {
        long price = Manager?.Record?.FoodPrice ?? PriceNow;
        return new(Kind, PhoneOrder.OrderItems, PhoneOrder.HoldItems, Object.Position, ZoneIndex, price);
    }

    /// <summary>The counter tells his zone and his way out, though he does not stand in its line.</summary>
    protected void BelongTo(Counter counter)
    {
        SetTargetCounter(counter);
        LeaveLine();
    }

    /// <summary>The first of his kind introduces himself, and the time runs only afterwards.</summary>
    protected void PlaceOrder()
    {
        if (PhoneOrderManager.IsFirstAppear(Kind))
        {
            directionManager.Play(Role, Object, OpenOrder);
            return;
        }

        OpenOrder();
        followCamera.Focus(Object);
    }

    protected override void OnDisable()
    {
        PhoneOrder.InActiveCollider();
        MakeWayForNext();
        base.OnDisable();
    }

    void OpenOrder()
    {
        // The restaurant may have been left during his scene.
        if (Manager?.Customer != this)
            return;
        Order.PlacePhoneOrder(Type, ZoneIndex);
        PhoneOrder.Open(LayHeaps(), targetCounter);
        Manager.Play();
        soundManager.PlayRestaurantFX(SoundId.PhoneRing);
    }

    void MakeWayForNext()
    {
        if (Manager?.Customer == this)
            Manager.Customer = null;
    }
}
