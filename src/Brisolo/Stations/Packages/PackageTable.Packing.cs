namespace Brisolo;

/// <summary>Packing. Who does it is up to the table's <see cref="Brisolo.Post"/>; each goes on with the box that he finds.</summary>
public sealed partial class PackageTable
{
    const float CooksSecondsPerFood = 0.25f;
    const float SecondsToClose = 0.25f;

    public override Vector3 Facing => Tray.Place.Position;

    public override bool HasStock => StorageIngredients.HasFood;

    public override bool HasWork => HasStock && Output.HasRoom;

    // Whoever brings food is not in the packer's way.
    public override bool IsBeingFilled => false;

    /// <summary>Seconds that a worker or the packer needs for one food.</summary>
    public float GetDelayLevel() => GetDelayLevel(node.grade, node.Look);

    public float GetDelayLevel(int level, int type) => node.packageTableData.DelayLevel.At(level, type);

    public override float GetWorkerSellTimerLevel() => GetDelayLevel();

    /// <summary>Fills one box, as far as the food goes.</summary>
    public override async Steps WorkOnce(Seller packer)
    {
        while (!CanPack(packer))
        {
            if (packer.IsRelieved())
                return;
            await Wait.NextFrame;
        }

        packer.Begins?.Invoke();
        Animator? hands = packer.Hands();
        try
        {
            hands?.SetBool("Work", true);
            while (CanPack(packer))
            {
                Tray.Open(itemType);
                await Yielders.WaitForSeconds(packer.SecondsPerItem?.Invoke() ?? CooksSecondsPerFood);
                if (CanPack(packer))
                    LayOnTray(LargestStack());
                await Yielders.WaitForSeconds(Item.FlightSeconds);
            }

            if (Tray.IsFull)
                await Yielders.WaitForSeconds(SecondsToClose + Item.FlightSeconds);
        }
        finally
        {
            hands?.SetBool("Work", false);
        }
    }

    // Only the cook comes to the post with something in his hands.
    bool CanPack(Seller packer) =>
        HasWork && !Tray.IsFull && !packer.MustWait() && !packer.IsRelieved() && (packer.SecondsPerItem != null || PlayerSpot.Player.Hands.Count == 0);

    bool LayOnTray(FoodStack stack)
    {
        Tray.Open(itemType);
        return Transfer.One(stack, Tray);
    }

    /// <summary>Of two equal ones, the first on the menu: so the foods are taken in turn.</summary>
    FoodStack LargestStack()
    {
        FoodStack? largest = null;
        foreach (ItemType kind in IngredientTypes)
        {
            if (StackOf(kind) is { } stack && (largest == null || stack.Count > largest.Count))
                largest = stack;
        }

        return largest!;
    }

    /// <summary>A full box closes and hops onto the pile by itself, also when whoever filled it has walked away.</summary>
    async Steps PackageStorage()
    {
        while (true)
        {
            while (!Tray.IsPacked)
                await Wait.NextFrame;
            Tray.coffeeTray!.PlayCloseAnimation();
            await Yielders.WaitForSeconds(SecondsToClose);
            Tray.SendBox(Output, landed: static _ => GuideManager.Finish(GuideIndex.Wait_Packaging));
        }
    }
}
