namespace Brisolo.Content;

/// <summary>What the modules build with.</summary>
public sealed partial record Theme
{
    public FloorStyle HallFloor { get => field ?? FloorStyles.Tiles(DiningFloor.Light, DiningFloor.Dark); init; }

    public FloorStyle SecondHallFloor { get => field ?? HallFloor; init; }

    public FloorStyle KitchenTiles { get => field ?? FloorStyles.Tiles(KitchenFloor.Light, KitchenFloor.Dark); init; }

    /// <summary>Of the garden, and of plots that are not bought yet.</summary>
    public FloorStyle Yard { get => field ?? FloorStyles.Mown(Lawn); init; }

    /// <summary>Of the way to the door, and of bought plots.</summary>
    public FloorStyle Path { get; init; } = FloorStyles.Slabs("#E6D6BA", 1);

    public FloorStyle Pavement { get; init; } = FloorStyles.Slabs("#DDD5C7", 1.6f);

    public Color Road { get; init; } = Palette.Asphalt;

    /// <summary>Of a road that is paved. Without it, the road is smooth and has a dashed line.</summary>
    public FloorStyle? Roadway { get; init; }

    /// <summary>Draws a wall of some length along x, behind z = 0, that looks along +z.</summary>
    public Action<Shape, Theme, float> HighWall { get; init; } = Walls.High;

    /// <summary>Draws one that is low enough to look over, at most 0.4 wide, with its middle on z = 0.</summary>
    public Action<Shape, Theme, float> LowWall { get; init; } = Walls.Low;

    /// <summary>They hang along the high walls, in turn.</summary>
    public Prop[] WallThings { get; init; } = ["Window", "Poster2", "WallShelf", "Window", "Clock"];

    /// <summary>They stand at the two ends of a kitchen, at most 1.4 wide.</summary>
    public (Prop Left, Prop Right) Larder { get; init; } = ("Fridge", "Sink");

    /// <summary>What is strewn over gardens, low enough to walk through.</summary>
    public Prop[] Weeds { get; init; } = ["Tuft", "FlowerPatch", "Tuft"];

    /// <summary>What lies or grows on plots that are not bought yet.</summary>
    public Prop[] Wilderness { get; init; } = ["Tree3", "Bush1", "Rock", "Bush2"];

    /// <summary>It stands in the corners of bought plots.</summary>
    public Prop Pot { get; init; } = "Pot1";

    /// <summary>Two metres of it, along x.</summary>
    public Prop Fence { get; init; } = "Fence";

    public Prop Lamp { get; init; } = "Lamp";

    /// <summary>They stand on the kerb between the lamps, in turn, and are at most 0.8 deep.</summary>
    public Prop[] Kerbside { get; init; } = [];

    /// <summary>What passes in the street's far lane.</summary>
    public Prop[] Traffic { get; init; } = ["Car1", "Van", "Car5", "Taxi", "Car4", "Pickup"];

    /// <summary>What comes to its windows.</summary>
    public CarType[] Cars { get; init; } = [CarType.Car01, CarType.Car02, CarType.Car03, CarType.Car04, CarType.Car05];

    /// <summary>It stands before the house, and is seen from afar.</summary>
    public Prop Sign { get; init; } = "BurgerSign";
}
