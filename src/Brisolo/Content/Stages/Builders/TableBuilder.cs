/*
 * Builds a dining table with its seats, food places, tray and money pile, behind a pad that the
 * zone lists. Build makes the table first and then links table, pad and upgrade pad to one
 * another. AddTable makes the seats before the models, because the seat models of every grade hang
 * below the chair objects. The plan's Seating decides the height, the looks and the kind of table.
 */
namespace Brisolo.Content;

/// <summary>A dining table with four seats, room for food in its middle, and a money pile beside it.</summary>
sealed class TableBuilder : StationBuilder
{
    const float Room = 2.9f;                // metres, with the customers around it
    const float WidthWithSeats = 2.4f;
    const float TrayThickness = 0.05f;

    /// <summary>Another place for its upgrade pad.</summary>
    internal static readonly Place Aside = new(-1.5f, 1.5f);

    static readonly Vector3 Corner = new(0.9f, 0, -1.3f);

    /// <summary>
    /// The plan may move the upgrade pad, for instance to Aside; without that it lies at (-1.4,
    /// -1.4).
    /// </summary>
    public override StationPlaces PlacesOf(StationPlan plan) => new(Room, Room) { UpgradePad = plan.UpgradePad?.Position ?? new(-1.4f, 0, -1.4f) };

    public override void Build(Site site) => site.InZone.tableAreas.Add(site.AddPad<TableArea>(pad =>
    {
        pad.table = AddTable(pad.Object, site.Name, site.Layout.Theme, site.Plan.Seating);
        pad.table.tablearea = pad;
        pad.table.AreaUpgradableObjectDataKey = site.Key;
        // Grades count from 0, as the list of grade objects does, so -1 stands for a table that is
        // not built yet.
        pad.table.grade = site.Plan.StandsFromStart ? 0 : -1;
        pad.tableUpgradeArea = site.AddUpgradePad<TableUpgradeArea>(pad.Object, upgrade => upgrade.tableArea = pad);
        return pad.table.Object;
    }));

    static Table AddTable(SceneObject parent, string name, Theme theme, Seating seating)
    {
        var thing = new SceneObject(name, parent, active: false);
        // The obstacle's centre is at half the table's height, so it reaches from the floor to the
        // top. It is 2.4 m across, narrower than the 2.9 m floor volume below, so there is
        // walkable floor inside the volume.
        thing.Add<NavObstacle>(block =>
            (block.Center, block.Size, block.IsRound) =
                (new Vector3(0, seating.TableHeight / 2, 0), new Vector3(WidthWithSeats, seating.TableHeight, WidthWithSeats), true));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (new Vector3(0, 0.5f, 0), new Vector3(Room, 1, Room)));
        SceneObject look = AppearLook.AddTo(thing);
        Chair[] chairs = [.. Enumerable.Range(0, Tables.Seats).Select(seat => AddSeat(look, seat))];
        return thing.Add<Table>(table =>
        {
            (table.isSofaTable, table.isBarTable, table.isGround) = (seating == Seating.OnSofas, seating == Seating.OnStools, seating == Seating.OnCushions);
            // Takes the chairs with their transforms, because the seat models are hung below them.
            // The array made for sofas below is a copy without transforms and would not do here.
            table.gradeObjects = AddModels(look, chairs, theme, seating);

            // Nobody pushes a sofa about.
            table.chairs = table.isSofaTable ? Array.ConvertAll(chairs, static sofa => sofa with { chairTransform = null }) : chairs;
            table.tray = Models.AddTo(thing, "Tray", isShown: false);
            table.tray.LocalPosition = new Vector3(0, seating.TableHeight, 0);
            // The food stands on the tray, so its height is the table's plus the tray's 0.05.
            SetFood(table, thing, new Vector3(0, seating.TableHeight + TrayThickness, 0));
            table.garbageType = [GarbageType.Garbage01, GarbageType.Garbage02, GarbageType.Garbage03];
            // Built directly and not through AddPile: PlacesOf names no pile place, and this pile
            // belongs to the table and turns with it.
            table.moneyArea = PileBuilder.Build(thing, name + "Money", Corner, raw: 2, col: 3);
        });
    }

    /// <summary>Chairs are objects of their own, because customers push them about; a picture shows them with their table.</summary>
    static TableTypeObjects[] AddModels(SceneObject look, Chair[] chairs, Theme theme, Seating seating)
    {
        SceneObject[] tables = seating.TableLooks.AddTo(look, theme);
        // Ordered by seat and then by grade; the result below needs it the other way round.
        SceneObject[][] seats = [.. chairs.Select(chair => seating.SeatLooks.AddTo(chair.chairTransform!, theme))];
        foreach ((int grade, SceneObject table) in tables.Index())
            table.Get<GradeObjectSetting>()!.Thumbnails = seating.Together.Photograph(grade, theme);
        // Turns the order about: grade 1 gets table model 1 and the model at index 1 of each seat.
        // Seat looks must therefore have at least as many grades as table looks, or the index
        // fails.
        return [.. tables.Select((table, grade) => new TableTypeObjects(table, [.. seats.Select(seat => seat[grade])]))];
    }

    /// <summary>One kind of food stands in the middle, several share the table.</summary>
    static void SetFood(Table table, SceneObject thing, Vector3 middle)
    {
        // All three holders start in the middle. The arrays below hold the places for two foods,
        // 0.4 apart side by side, and for three, in a triangle.
        table.ItemParent = new SceneObject("Food1", thing) { LocalPosition = middle };
        table._itemParent2 = new SceneObject("Food2", thing) { LocalPosition = middle };
        table._itemParent3 = new SceneObject("Food3", thing) { LocalPosition = middle };
        table.PARENT_POSITION_ONE_MENU = middle;
        table.PARENT_POSITION_TWO_MENU = [middle + new Vector3(-0.2f, 0, 0), middle + new Vector3(0.2f, 0, 0)];
        table.PARENT_POSITION_THREE_MENU = [middle + new Vector3(-0.22f, 0, -0.13f), middle + new Vector3(0.22f, 0, -0.13f), middle + new Vector3(0, 0, 0.22f)];
    }

    static Chair AddSeat(SceneObject look, int seat)
    {
        // Shares the circle equally: with four seats they stand at 0, 90, 180 and 270 degrees.
        var turn = new Vector3(0, 360f * seat / Tables.Seats, 0);
        // The same turn moves the seat round the table and turns the chair, so each chair faces
        // the middle alike. Seat 0 lies at Z = -SeatDistance and seat 2 opposite, at
        // +SeatDistance.
        Vector3 place = Vector3.Transform(new Vector3(0, 0, -Tables.SeatDistance), Turns.FromAngles(turn));
        // The chair and the seat target are separate objects at one place, so moving the chair
        // leaves the target where it was. The starting angles are kept beside them.
        return new Chair
        {
            chairTransform = new SceneObject($"Chair{seat + 1}", look) { LocalPosition = place, LocalRotation = Turns.FromAngles(turn) },
            chairFirstRotate = turn,
            chairTargetTransform = new SceneObject($"Seat{seat + 1}", look) { LocalPosition = place, LocalRotation = Turns.FromAngles(turn) },
            chairObject = new SceneObject($"Free{seat + 1}", look) { LocalPosition = place },
        };
    }
}
