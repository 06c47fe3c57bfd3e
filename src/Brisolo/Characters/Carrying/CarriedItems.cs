namespace Brisolo;

/// <summary>What the player carries, counted by kind. Pads that are paid in food read it.</summary>
public sealed class CarriedItems : IFeature
{
    /// <summary>Money is not counted: the purse knows it.</summary>
    public Dictionary<ItemType, int> ItemCount { get; } = [];

    /// <summary>The machines of this restaurant make only one kind of food: whoever carries needs no tray.</summary>
    public bool IsSingleFoodCarry { get; set; } = true;

    /// <summary>Counts anew. Whoever gives the player something or takes it calls this.</summary>
    public void ItemCountInit()
    {
        ItemCount.Clear();
        List<Item> carried = gameManager.CurStage.Player.GetItems;
        carried.RemoveAll(static item => !item.Exists() || !item.Object.Active);
        foreach (Item item in carried)
        {
            if (item.itemType != ItemType.Money)
                ItemCount[item.itemType] = ItemCount.GetValueOrDefault(item.itemType) + 1;
        }

        gameManager.Wallet.TellOfChange();
    }

    void IFeature.EnterStage() =>
        IsSingleFoodCarry = gameManager.ZoneCoffeeMachines.SelectMany(machines => machines).DistinctBy(machine => machine.IngredientType).Count() <= 1;
}
