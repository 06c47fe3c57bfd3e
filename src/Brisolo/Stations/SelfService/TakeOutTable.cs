namespace Brisolo;

/// <summary>Packs its stock into bags by itself, two foods in each, and sells a bag to everybody who comes.</summary>
public sealed class TakeOutTable : SelfServiceStation
{
    const int NEED_INGREDIENT_COUNT = 2;
    const int MaxItemValue = 6;             // bags
    const float CreateDelay = 2;            // seconds for one
    const float SecondsBetweenLooks = 0.1f;
    const int BacklogWhenFull = 20;         // foods

    /// <summary>What one sees while no more bags fit.</summary>
    public SceneObject maxItemObject = null!;

    /// <summary>The packed bags, side by side.</summary>
    public FoodStack GetFoodList { get; } = new(ItemType.TakeOutPackage, MaxItemValue) { Grid = new ItemGrid(raw: 2, col: 3) };

    public ItemType ItemType => GetFoodList.ItemType;

    public override float OrderTime => 3;

    public override int Backlog => GetFoodList.HasRoom ? 0 : BacklogWhenFull;

    /// <summary>Where two foods are sold, a bag takes one of each.</summary>
    int EachInBag => foodCount > 1 ? 1 : NEED_INGREDIENT_COUNT;

    bool CanPack
    {
        get
        {
            int atHand = 0;
            foreach (FoodStack stack in Stock.Values)
                atHand += Math.Min(stack.Count, EachInBag);
            return atHand >= NEED_INGREDIENT_COUNT && GetFoodList.HasRoom;
        }
    }

    /// <summary>Puts back the bags that were saved.</summary>
    public void SetItemCount(int count) => GetFoodList.Fill(count);

    internal override void TakeOrder(Customer guest) => guest.Order.TakeOutOrder(guest.Type);

    internal override FoodStack? ForSale(ItemType kind) => kind == ItemType ? GetFoodList : null;

    internal override OrderBalloon BalloonOf(int line) => orderBalloonManager.TakeOutOrder;

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(MakeIngredients());
    }

    protected override void OnLateFrame() => maxItemObject.Active = !GetFoodList.HasRoom;

    protected override void OnDisable()
    {
        base.OnDisable();
        GetFoodList.Empty();
    }

    async Steps MakeIngredients()
    {
        while (true)
        {
            while (!CanPack)
                await Yielders.WaitForSeconds(SecondsBetweenLooks);
            await Yielders.WaitForSeconds(CreateDelay);
            if (CanPack)
                Pack();
        }
    }

    /// <summary>The food turns into a bag in one step: a save finds either the one or the other.</summary>
    void Pack()
    {
        int missing = NEED_INGREDIENT_COUNT;
        foreach (FoodStack stack in Stock.Values)
        {
            for (int taken = 0; taken < EachInBag && missing > 0 && stack.Items is [.., var top]; taken++, missing--)
            {
                stack.Release(top);
                top.PutAway();
            }
        }

        GetFoodList.Fill(1);
        GetFoodList.Items[^1].Bounce();
    }
}
