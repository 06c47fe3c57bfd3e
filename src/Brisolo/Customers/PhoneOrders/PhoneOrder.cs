namespace Brisolo;

/// <summary>
/// The floor around somebody who ordered by phone: here the player hands over what is wanted. The order has a heap for each
/// food, with room for just as many as were ordered.
/// </summary>
public sealed class PhoneOrder : Component
{
    const float SecondsBetweenLooks = 0.1f;

    /// <summary>From the order until its end; the floor shows only then.</summary>
    public bool IsOpen => Object.Active;

    public Dictionary<EFoodType, FoodStack> Heaps { get; } = new(3);

    /// <summary>What is still wanted of each food.</summary>
    public Dictionary<EFoodType, int> OrderItems => Heaps.ToDictionary(static heap => heap.Key, static heap => heap.Value.RoomFor(heap.Value.ItemType));

    /// <summary>What was handed over, also what is still in the air.</summary>
    public Dictionary<EFoodType, int> HoldItems => Heaps.ToDictionary(static heap => heap.Key, static heap => heap.Value.CountForData);

    public SpecialOrderBalloonView? Balloon { get; private set; }

    /// <summary>Shows the order, with what was handed over on an earlier visit.</summary>
    public void Open(IEnumerable<FoodStack> laid, Counter counter, Dictionary<EFoodType, int>? handed = null)
    {
        Heaps.Clear();
        foreach (FoodStack heap in laid)
        {
            EFoodType food = Common.Helper.GetEFoodType(heap.ItemType);
            heap.Fill(handed?.GetValueOrDefault(food) ?? 0);
            Heaps[food] = heap;
        }

        Object.Active = true;
        Balloon = orderBalloonManager.SpecialOrders[counter.ZoneIndex];
        Balloon.Init(Object.Position, counter, OrderItems, HoldItems);
        Balloon.RefreshTimer(uiManager.PhoneOrders.Time);
    }

    public void InActiveCollider()
    {
        Balloon?.Hide();
        Balloon = null;
        Heaps.Clear();
        Object.Active = false;
    }

    protected override void OnWake()
    {
        PlayerSpot floor = Object.GetOrAdd<PlayerSpot>();
        (floor.Stay, floor.Left) = (TriggerEnter, TriggerExit);
    }

    static void TriggerExit()
    {
        // The window with the pay stays open, or still comes, wherever the cook has run to.
        if (phoneOrderManager.IsCompleteOrderItems())
            return;
        uiManager.ClosePhoneOrderPopupUI();
        phoneOrderManager.Reprice();
    }

    async Steps TriggerEnter()
    {
        uiManager.OpenPhoneOrderPopupUI(isFocusUp: false);
        Hands hands = PlayerSpot.Player.Hands;
        while (true)
        {
            await PassingBy.WithLoad();
            if (NextFor(hands) is { } heap)
                await FoodSell(hands, heap);
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }
    }

    /// <summary>The heap for the uppermost item that is still wanted.</summary>
    FoodStack? NextFor(Hands hands)
    {
        for (int i = hands.Items.Count - 1; i >= 0; i--)
        {
            ItemType item = hands.Items[i].itemType;
            if (Heaps.GetValueOrDefault(Common.Helper.GetEFoodType(item)) is { } heap && heap.RoomFor(item) > 0)
                return heap;
        }

        return null;
    }

    async Steps FoodSell(Hands hands, FoodStack heap)
    {
        var run = new ItemRun(hands.Items.CountOf(heap.ItemType), hands.Items.Count);
        while (Transfer.One(hands, heap))
        {
            run.Knock();
            AnalyticsForStageData.AddSellFoodCount(heap.ItemType, 1);
            Balloon?.Refresh(Common.Helper.GetEFoodType(heap.ItemType), heap.CountForData);
            uiManager.PhoneOrders.Refresh();
            if (!heap.HasRoom)
            {
                gameManager.SaveInstanceData();
                uiManager.OpenPhoneOrderPopupUI(isFocusUp: false);
            }

            while (!run.IsDue())
                await Wait.NextFrame;
        }
    }
}
