/*
 * Builds what is bought once and has no upgrade pad here, each as a BuildPad with the finished
 * thing attached. The public methods differ only in the callback they give to Room, which puts up
 * the pad, runs the callback and then sets price key, animation and starting state. Stations that
 * earn money go through Earner, which also gives them their pile. A callback must store its
 * component in the pad and return the scene object, since Room works on with it.
 */
namespace Brisolo.Content;

/// <summary>Everything else that is built once: the door, offices, rooms, bars, and land.</summary>
sealed partial class Furnisher
{
    const float DoorHeight = 1;
    /// <summary>
    /// Just before the door, so that the ribbon does not sink into the leaves.
    /// </summary>
    static readonly Vector3 BeforeLeaves = new(0, 0, 0.1f);

    /// <summary>
    /// The one pad that does not lie where its thing is built. Room has put it at the door's place,
    /// so it is moved to "DoorPad" first and the door is then set back by world position; moving
    /// the pad after that would drag the door along as its child.
    /// </summary>
    public DoorCreateArea Door(string name, string design) => Room<DoorCreateArea>(name, design, (pad, thing) =>
    {
        // The first thing that anybody buys. One pays before the door, not in it.
        thing.Active = true;
        (thing.Position, thing.Rotation) = (layout.Places[name + "Pad"].Position, Quaternion.Identity);
        Place room = layout.Places[name];
        var door = new SceneObject(name, thing, active: false) { Position = room.Position, Rotation = room.Rotation };
        // Reaches 1 m to either side of the door, across the full opening, and stands on the floor
        // because its centre is at half its height.
        door.Add<BoxVolume>(way => (way.Center, way.Size) = (new Vector3(0, DoorHeight / 2, 0), new Vector3(room.Width, DoorHeight, 2)));
        // The leaves hang below this look, and Room later asks for the look of the returned door
        // to animate its appearing.
        SceneObject look = AppearLook.AddTo(door);
        door.Add<Door>(swing => swing.doorAnimator = DoorLook.Front.AddTo(new SceneObject("Leaves", look)));
        pad._ribon = Models.AddTo(door, "Ribbon");
        (pad._ribon.Active, pad._ribon.LocalPosition) = (false, BeforeLeaves);
        pad.block = Section("DoorClosed");
        // The closed front fills the opening for as long as the door is not there, so it starts
        // hidden only if the door stands from the first day.
        pad.block.Active = !StandsFromStart(name);
        return pad.door = door;
    });

    /// <summary>
    /// The assignment yields the component just stored in the pad, and its Object is what Room
    /// needs back. The other rooms do the same.
    /// </summary>
    public HRUpgradeAreaOpenArea StaffOffice(string name, string design) => Room<HRUpgradeAreaOpenArea>(name, design, (pad, thing) =>
        (pad.hrUpgradeArea = RoomBuilder.StaffOffice(thing, name).Add<HRUpgradeArea>()).Object);

    public PlayerUpgradeAreaOpenArea PlayerOffice(string name, string design) => Room<PlayerUpgradeAreaOpenArea>(name, design, (pad, thing) =>
        (pad.playerUpgradeArea = RoomBuilder.PlayerOffice(thing, name).Add<PlayerUpgradeArea>()).Object);

    public SkinRoomArea SkinRoom(string name, string design) => Room<SkinRoomArea>(name, design, (pad, thing) =>
        (pad.skinRoom = RoomBuilder.SkinRoom(thing, name).Add<SkinRoom>()).Object);

    /// <summary>
    /// The pile is handed over by a callback because each station type has its own moneyArea, which
    /// Earner cannot reach through Component.
    /// </summary>
    public RestRoomArea RestRoom(string name, string design) => Room<RestRoomArea>(name, design, (pad, thing) =>
        (pad.restroom = Earner<RestRoom>(thing, name, static (toilets, pile) => toilets.moneyArea = pile)).Object);

    public SelfDrinkArea DrinkBar(string name, string design) => Room<SelfDrinkArea>(name, design, (pad, thing) =>
        (pad.selfDrink = Earner<SelfDrink>(thing, name, static (drinks, pile) => drinks.moneyArea = pile)).Object);

    public KioskArea Kiosk(string name, string design) => Room<KioskArea>(name, design, (pad, thing) =>
        (pad.kiosk = Earner<Kiosk>(thing, name, static (orders, pile) => orders.moneyArea = pile)).Object);

    public TakeOutTableArea TakeOutTable(string name, string design) => Room<TakeOutTableArea>(name, design, (pad, thing) =>
        (pad.takeOutTable = Earner<TakeOutTable>(thing, name, static (bags, pile) => bags.moneyArea = pile)).Object);

    public GoodsTableCreateArea GoodsTable(string name, string design) => Room<GoodsTableCreateArea>(name, design, (pad, thing) =>
        (pad.createGoodsTable = Earner<GoodsTable>(thing, name, static (goods, pile) =>
        {
            goods.goods = new StageGoods(GoodsType.Goods02, minPrice: 20, maxPrice: 40);
            // The buyer stands 1.1 m before the table and is turned round to face it.
            goods.CustomerTargtet = new SceneObject("Buyer", goods.Object) { LocalPosition = new Vector3(0, 0, 1.1f), LocalRotation = Turns.FromAngles(0, 180, 0) };
            goods.ItemParent = new SceneObject("Goods", goods.Object) { LocalPosition = new Vector3(0, 0.75f, 0) };
            goods.moneyArea = pile;
        })).Object);

    /// <summary>The asphalt and the lines belong to the land.</summary>
    public ParkingArea CarPark(string name, string design) => Room<ParkingArea>(name, design, (pad, thing) =>
    {
        // Only the object with its Parking and the money pile; it is inactive until the pad shows
        // it.
        var park = new SceneObject(name, thing, active: false);
        pad.parking = park.Add<Parking>(cars => cars.moneyArea = PileOf(park));
        return park;
    });

    /// <summary>Something that is one piece and earns money, which piles up at a place of its own.</summary>
    TStation Earner<TStation>(SceneObject pad, string name, Action<TStation, MoneyArea> keep)
        where TStation : Component, new()
    {
        SceneObject thing = RoomBuilder.Single(pad, name);
        return thing.Add<TStation>(station => keep(station, PileOf(thing)));
    }

    /// <summary>A pad at the place of what it builds, with the price of a design row.</summary>
    TPad Room<TPad>(string name, string design, Func<TPad, SceneObject, SceneObject> build)
        where TPad : BuildPad, new()
    {
        // Takes the place of the thing itself, not one called "...Pad"; only Door looks that up
        // and moves there.
        SceneObject thing = Stand(name + "Pad", name);
        return thing.Add<TPad>(pad =>
        {
            // Comes first because the look is taken from the built thing, and because the door's
            // callback still moves the pad.
            SceneObject built = build(pad, thing);
            PadBuilder.Dress(pad);
            pad._upgradableObjectDataKey = KeyOf(design);
            pad._appearAnimator = AppearLook.Of(built);
            pad.isCreated = StandsFromStart(name);
            // What stands from the first day never passes through a purchase, so it has to be
            // shown here.
            if (pad.isCreated)
                ShowBuilt(pad, built);
        });
    }
}
