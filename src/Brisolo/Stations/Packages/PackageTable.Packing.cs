namespace Brisolo;

/// <summary>Packing. Who does it is up to the table's <see cref="Brisolo.Post"/>; each goes on with the box that he finds.</summary>
public sealed partial class PackageTable : IPostWork, IPostStation
{
    const float CooksSecondsPerFood = 0.25f;
    const float SecondsToClose = 0.25f;

    /// <summary>Where one stands to pack; "On" while somebody does.</summary>
    public SceneObject sellBoard { get; set; } = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The hired packer, hidden until then.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator { get; set; } = null!;

    /// <summary>Null until the table has been built.</summary>
    public Post Post { get; private set; } = null!;

    public bool HasWork => StorageIngredients.HasFood && Output.HasRoom;

    Vector3 IPostWork.Facing => Tray.Place.Position;

    bool IPostWork.HasStock => StorageIngredients.HasFood;

    // Whoever brings food is not in the packer's way.
    bool IPostWork.IsBeingFilled => false;

    /// <summary>Seconds that a worker or the packer needs for one food.</summary>
    public float GetDelayLevel() => GetDelayLevel(node.grade, node.Look);

    public float GetDelayLevel(int level, int type) => node.packageTableData.DelayLevel.At(level, type);

    float IPostWork.GetWorkerSellTimerLevel() => GetDelayLevel();

    /// <summary>Fills one box, as far as the food goes.</summary>
    async Steps IPostWork.WorkOnce(Seller packer)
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
