using System.Collections;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Makes one kind of food, piece by piece, until it can hold no more. The cook takes the food by standing there, see
/// CoffeeMachine.Pickup.cs.
/// </summary>
public sealed partial class CoffeeMachine : Area
{
    const float SecondsToHeat = 0.6f;
    const float ShortestDelay = 0.2f;       // seconds for one piece, whatever makes the machine faster
    const float HumVolume = 0.4f;
    const float MarkHeight = 1.35f;         // metres over the foot of the uppermost piece

    static readonly Quaternion AsServed = Turns.FromAngles(0, 90, 0);

    readonly ItemGrid places = new(raw: 2, col: 1);

    public CoffeeMachineNode node = null!;

    /// <summary>Where the food piles up.</summary>
    public SceneObject CoffeeTransform = null!;

    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects = [];

    /// <summary>What one sees while nothing more fits, and while it cooks.</summary>
    public SceneObject? _maxObject;
    public ParticleSystem? _smoke;

    /// <summary>Just built: the first piece comes at once.</summary>
    public bool firstCreate;

    SoundSource _audioSource = null!;

    /// <summary>Told once the machine stands: what it makes, and whether it was built just now.</summary>
    public event Action<EFoodTypeFlag, bool>? EnableMachineAppearEvent;

    public event Action<ItemType>? EnableMachineEvent;

    public Animator? thisAnimator { get; private set; }

    public ItemType IngredientType { get; set; } = ItemType.Burger1;

    /// <summary>The finished food, the lowest piece first.</summary>
    public List<Item> Ingredients { get; } = new(50);

    bool HasRoom => Ingredients.Count < GetMaxValueLevel();

    bool IsRunning
    {
        set
        {
            thisAnimator?.SetBool("On", value);
            MarkFull();
            if (value)
            {
                _audioSource.Play();
                _smoke?.Play();
            }
            else
            {
                _audioSource.Stop();
                _smoke?.Stop();
            }
        }
    }

    /// <summary>Seconds for one piece.</summary>
    public float GetDelayLevel() => GetDelayLevel(node.grade, node.Look);

    public float GetDelayLevel(int level, int type)
    {
        float outfit = Singletons.skinManager.OrNull()?.ApplySkinStats(ESkinAbilityType.MachineSpeedUp) ?? 0;
        return Math.Max(node.coffeeMachineData.DelayLevel.At(level, type) / (1 + outfit), ShortestDelay);
    }

    /// <summary>How many pieces it holds.</summary>
    public float GetMaxValueLevel() => GetMaxValueLevel(node.grade, node.Look);

    public float GetMaxValueLevel(int level, int type) => node.coffeeMachineData.MaxValueLevel.At(level, type);

    /// <summary>Puts back what was saved, as far as there is room.</summary>
    public void SetCount(int count)
    {
        for (; count > 0 && HasRoom; count--)
            GetItem();
        MarkFull();
    }

    /// <summary>Looks like that grade from now on.</summary>
    internal void WearModel(int grade) => thisAnimator = gradeObjects[grade].GetInChildren<Animator>(includeHidden: true);

    protected override void OnWake()
    {
        base.OnWake();
        PlayerSpot spot = Object.GetOrAdd<PlayerSpot>();
        spot.Stay = PickupIngredients;
        spot.Left = () => Claim.IsPlayerHere = false;
        _audioSource = Object.Add<SoundSource>(hum => (hum.Clip, hum.Loop, hum.Volume) = (Assets.Get<SoundClip>("Sound/MachineHum"), true, HumVolume));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(MakeIngredients());
        StartRoutine(WaitEnableMachineEvent());
        EnableMachineEvent?.Invoke(IngredientType);
    }

    protected override void OnFrame() => _audioSource.Mute = !UserOptions.EnableSound;

    protected override void OnDisable()
    {
        Claim.Clear();
        foreach (Item item in Ingredients)
            item.PutAwayFrom(CoffeeTransform);

        Ingredients.Clear();
    }

    IEnumerator MakeIngredients()
    {
        // Nobody cooks behind the loading screen: the player finds what he left.
        while (Game.isLoading)
            yield return null;
        while (true)
        {
            yield return Yielders.WaitForSeconds(SecondsToHeat);
            while (Tweens.IsPlaying(Object))
                yield return null;
            while (!HasRoom)
                yield return null;

            IsRunning = true;
            while (HasRoom)
            {
                if (!firstCreate)
                    yield return Yielders.WaitForSeconds(GetDelayLevel());
                firstCreate = false;
                GetItem();
            }

            IsRunning = false;
        }
    }

    IEnumerator WaitEnableMachineEvent()
    {
        bool isNew = firstCreate;
        yield return null;
        EnableMachineAppearEvent?.Invoke(Common.Helper.GetEFoodTypeFlag(IngredientType), isNew);
    }

    void MarkFull()
    {
        _maxObject?.Active = !HasRoom;
        if (Ingredients.Count > 0)
            _maxObject?.LocalPosition = new Vector3(0, Ingredients[^1].Object.LocalPosition.Y + MarkHeight, 0);
    }

    void GetItem()
    {
        Item item = Singletons.objectPoolManager.PopFromPool(IngredientType).Get<Item>()!;
        Tweens.Kill(item.Object);
        item.Object.SetParent(CoffeeTransform, keepWorldPose: false);
        item.Object.LocalPosition = places.PlaceOf(Ingredients.Count, item);
        item.Object.LocalRotation = AsServed;
        Ingredients.Add(item);
    }
}
