/*
 * Builds the stations that can be improved, each as a Node with two pads: one on its own place to
 * buy it, one nearby to upgrade it. The public methods fill in design data, component and finished
 * object, and Slot does what they share. Its order matters, as the buying pad takes its animation
 * from the object that the fill callback has stored. The bin is the exception: it is put up whole,
 * without pads.
 */
namespace Brisolo.Content;

/// <summary>Stations, each with the pad that builds it and the pad that makes it better.</summary>
sealed partial class Furnisher
{
    const float UpgradeWidth = 1.5f;        // metres

    // Seen from the station's own front.
    static readonly Vector3 BesideMachine = new(-1.25f, 0, 1.45f);
    /// <summary>
    /// These offsets turn with the station. Counter1 at (5.6, 10.3) faces the lane, turned by 180
    /// degrees, so its upgrade pad lies at (3.1, 10.3).
    /// </summary>
    static readonly Vector3 BesideCounter = new(2.5f, 0, 0);
    static readonly Vector3 BeforePackageTable = new(0, 0, 2.2f);
    static readonly Vector3 MouthOfBin = new(0, 0.7f, 0);
    /// <summary>
    /// The window faces the lane from z = -2.2, so behind it means indoors, at z = 0.6.
    /// </summary>
    static readonly Vector3 BehindWindow = new(0, 0, -2.8f);

    /// <summary>
    /// Built anew on each read, so the pictures are not fetched before a station asks for them.
    /// </summary>
    static UpgradeSprite Hires => Gains("IconEmploy");

    /// <param name="name">The place, and what the machine is called.</param>
    /// <param name="design">Its design row, without the restaurant's number.</param>
    /// <param name="food">For which place on the menu it cooks.</param>
    /// <param name="looks">What it looks like at each grade; a grill unless something else is said.</param>
    public CoffeeMachineNode Machine(string name, string design, EFoodType food, MovingLook[]? looks = null) => Slot<CoffeeMachineNode>(name, BesideMachine, slot =>
    {
        slot.coffeeMachineData = new CoffeeMachineData(KeyOf(design)) { UpgradeSprite = [Gains("IconSpeed", "IconCapacity")] };
        // Without looks of its own a machine becomes a grill; Machine2 passes FountainLook.Grades
        // instead.
        slot.coffeeMachine = MachineBuilder.Build(slot.Object, name, looks ?? GrillLook.Grades);
        // Must be set in every callback, as Slot reads it right afterwards for the buying pad.
        slot.createObject = slot.coffeeMachine.Object;
        slot.MachineType = food;
    });

    public CounterNode Counter(string name, string design) => Slot<CounterNode>(name, BesideCounter, slot =>
    {
        slot.counterData = new CounterData(KeyOf(design)) { EmploySprites = Hires, UpgradeSprites = Gains("IconSpeed") };
        // Each counter needs a path named after it, such as "Counter1Queue", while all guests
        // leave towards the same last point of "GuestExit".
        slot.counter = CounterBuilder.Build(slot.Object, name, default, layout.Paths[name + "Queue"], layout.Paths["GuestExit"][^1]);
        slot.createObject = slot.counter.Object;
        // Follows the line above because the pile is made for createObject.
        slot.counter.moneyArea = PileOf(slot.createObject);
    });

    public PackageTableNode PackageTable(string name, string design) => Slot<PackageTableNode>(name, BeforePackageTable, slot =>
    {
        slot.packageTableData = new PackageTableData(KeyOf(design)) { EmploySprites = Hires, UpgradeSprites = Gains("IconSpeed", "IconCapacity") };
        slot.packageTable = PackingBuilder.BuildTable(slot.Object, name);
        slot.createObject = slot.packageTable.Object;
    });

    public DriveCarCounterNode DriveWindow(string name, string design) => Slot<DriveCarCounterNode>(name, BehindWindow, slot =>
    {
        slot.driveCarCounterData = new DriveCarCounterData(KeyOf(design)) { EmploySprites = Hires, UpgradeSprites = Gains("IconPriceUp") };
        slot.driveCarCounter = PackingBuilder.BuildWindow(slot.Object, name);
        slot.createObject = slot.driveCarCounter.Object;
        slot.driveCarCounter.moneyArea = PileOf(slot.createObject);
    });

    public TrashBox TrashBox(string name)
    {
        SceneObject thing = Stand(name, name);
        // Covers the bin alone, so that walkers go round it.
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, 0.5f, 0), new Vector3(0.8f, 1, 0.7f)));
        // Reaches from 0.1 behind the bin's middle to 1.5 before it, so it takes in the floor
        // where someone stands to use the bin.
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (new Vector3(0, 0.5f, 0.7f), new Vector3(1.6f, 1, 1.6f)));
        return thing.Add<TrashBox>(bin =>
        {
            bin.Look = Models.AddTo(thing, "TrashBox");
            bin.ItemParent = new SceneObject(name + "Mouth", thing) { LocalPosition = MouthOfBin };
        });
    }

    /// <summary>
    /// TSlot must be a Node, since both pads point back to it and the two pads and the starting
    /// state are stored in it.
    /// </summary>
    TSlot Slot<TSlot>(string name, Vector3 besideIt, Action<TSlot> fill)
        where TSlot : Node, new()
    {
        SceneObject thing = Stand(name + "Slot", name);
        return thing.Add<TSlot>(slot =>
        {
            // Has to run before the pads are made: AppearLook.Of needs createObject, which only
            // the callback sets.
            fill(slot);
            slot.StandsFromStart = StandsFromStart(name);
            slot.createArea = AddPad<CreateArea>(thing, name + "Pad", default, pad =>
            {
                PadBuilder.Dress(pad);
                (pad._node, pad._appearAnimator) = (slot, AppearLook.Of(slot.createObject));
            });
            // Gets the node but no look, since what it improves is already standing.
            slot.upgradeArea = AddPad<UpgradeArea>(thing, name + "Upgrade", besideIt, pad =>
            {
                PadBuilder.DressUpgrade(pad, UpgradeWidth);
                pad._node = slot;
            });
        });
    }

    /// <summary>What one gets for an upgrade.</summary>
    static UpgradeSprite Gains(string first, string second = "IconArrowUp") => new(Pictures.Get(first), Pictures.Get(second));

    /// <summary>
    /// The pad starts inactive and is placed relative to its slot, so it turns with the station. A
    /// zero offset puts it right on the station's place.
    /// </summary>
    static TPad AddPad<TPad>(SceneObject thing, string name, Vector3 place, Action<TPad> dress)
        where TPad : PaidArea, new()
    {
        var pad = new SceneObject(name, thing, active: false) { LocalPosition = place };
        return pad.Add(dress);
    }
}
