using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Makes one kind of food, piece by piece, until it can hold no more. The cook takes the food by standing in
/// its <see cref="PickupZone"/>; workers come for it, too. What one sees and hears of it is in CoffeeMachine.Show.cs.
/// </summary>
public sealed partial class CoffeeMachine : Area, IPickupStation
{
    const float SecondsToHeat = 0.6f;
    const float ShortestDelay = 0.2f;       // seconds for one piece, whatever makes the machine faster

    static readonly Quaternion AsServed = Turns.FromAngles(0, 90, 0);

    public CoffeeMachineNode node = null!;

    /// <summary>Where the food piles up.</summary>
    public SceneObject CoffeeTransform { get => Output.Place; set => Output.Place = value; }

    /// <summary>Just built: the first piece comes at once.</summary>
    public bool firstCreate;

    public CoffeeMachine()
    {
        Output = new FoodStack(ItemType.Burger1, () => (int)MathF.Ceiling(GetMaxValueLevel())) { Turn = AsServed, Grid = new ItemGrid(raw: 2, col: 1) };
        Output.Changed += MarkFull;
    }

    /// <summary>Told once the machine stands: what it makes, and whether it was built just now.</summary>
    public event Action<EFoodTypeFlag, bool>? EnableMachineAppearEvent;

    public event Action<ItemType>? EnableMachineEvent;

    /// <summary>The finished food.</summary>
    public FoodStack Output { get; }

    public ItemType IngredientType { get => Output.ItemType; set => Output.ItemType = value; }

    public Vector3 PickupPoint => Object.Get<PlayerSpot>()!.PlaceBefore(CoffeeTransform.Position);

    public List<Item> Ingredients => Output.Items;

    bool HasRoom => Output.HasRoom;

    /// <summary>Seconds for one piece.</summary>
    public float GetDelayLevel() => GetDelayLevel(node.grade, node.Look);

    public float GetDelayLevel(int level, int type)
    {
        float outfit = skinManager.OrNull()?.BonusOf(ESkinAbilityType.MachineSpeedUp) ?? 0;
        return Math.Max(node.coffeeMachineData.DelayLevel.At(level, type) / (1 + outfit), ShortestDelay);
    }

    /// <summary>How many pieces it holds.</summary>
    public float GetMaxValueLevel() => GetMaxValueLevel(node.grade, node.Look);

    public float GetMaxValueLevel(int level, int type) => node.coffeeMachineData.MaxValueLevel.At(level, type);

    /// <summary>Puts back what was saved, as far as there is room.</summary>
    public void SetCount(int count) => Output.Fill(count);

    protected override void OnWake()
    {
        base.OnWake();
        Object.Add<PickupZone>(zone =>
            (zone.Stack, zone.Taking, zone.LeftOver) = (Output, FinishGuide, static () => gameManager.CheckCallCapacityADObject()));
        _audioSource = Object.Add<SoundSource>(hum => (hum.Clip, hum.Loop, hum.Volume) = (Assets.Get<SoundClip>("Sound/MachineHum"), true, HumVolume));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(MakeIngredients());
        StartRoutine(WaitEnableMachineEvent());
        EnableMachineEvent?.Invoke(IngredientType);
    }

    protected override void OnDisable() => Output.Empty();

    async Steps MakeIngredients()
    {
        // Nobody cooks behind the loading screen: the player finds what he left.
        while (gameManager.isLoading)
            await Wait.NextFrame;
        while (true)
        {
            await Yielders.WaitForSeconds(SecondsToHeat);
            while (Tweens.IsPlaying(Object))
                await Wait.NextFrame;
            while (!HasRoom)
                await Wait.NextFrame;

            IsRunning = true;
            while (HasRoom)
            {
                if (!firstCreate)
                    await Yielders.WaitForSeconds(GetDelayLevel());
                firstCreate = false;
                Output.Fill(1);
            }

            IsRunning = false;
        }
    }

    async Steps WaitEnableMachineEvent()
    {
        bool isNew = firstCreate;
        await Wait.NextFrame;
        EnableMachineAppearEvent?.Invoke(Common.Helper.GetEFoodTypeFlag(IngredientType), isNew);
    }

    static void FinishGuide()
    {
        GuideManager.Finish(GuideIndex.PickUp_Coffee1);
        GuideManager.Finish(GuideIndex.PickUp_Coffee2);
        if (gameManager.CurStage.kioskArea?.kiosk is { IsLive: true })
            GuideManager.Finish(GuideIndex.PickUp_Coffee3);
    }
}
