namespace Brisolo.Content;

/// <summary>A dining table with four chairs, room for food in its middle, and a money pile beside it.</summary>
sealed class TableBuilder : StationBuilder
{
    const float Room = 2.9f;                // metres, with the guests around it
    const float Width = 1.2f;
    const float UpgradeWidth = 1.1f;

    static readonly Vector3 SeatSize = new(0.5f, 1, 0.5f);

    static readonly Vector3 Middle = new(0, Tables.Height + 0.05f, 0);
    static readonly Vector3 Corner = new(1.15f, 0, -1.15f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Room, Room) { UpgradePad = new(-1.5f, 0, -1.5f) };

    public override void Build(Site site) => site.InZone.tableAreas.Add(site.AddPad<TableArea>(pad =>
    {
        pad.table = AddTable(pad.Object, site.Name, site.Layout.Theme);
        pad.table.tablearea = pad;
        pad.table.AreaUpgradableObjectDataKey = site.Key;
        pad.table.grade = site.Plan.StandsFromStart ? 0 : -1;
        pad.tableUpgradeArea = site.AddUpgradePad<TableUpgradeArea>(pad.Object, UpgradeWidth, upgrade => upgrade.tableArea = pad);
        return pad.table.Object;
    }));

    static Table AddTable(SceneObject parent, string name, Theme theme)
    {
        var thing = new SceneObject(name, parent, active: false);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, 0.5f, 0), new Vector3(Width, 1, Width)));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (new Vector3(0, 0.5f, 0), new Vector3(Room, 1, Room)));
        SceneObject look = AppearLook.AddTo(thing);
        Chair[] chairs = [.. Enumerable.Range(0, Tables.Seats).Select(seat => AddSeat(look, seat))];
        foreach (Chair chair in chairs)
            thing.Add<NavObstacle>(block => (block.Center, block.Size) = (chair.chairTargetTransform.LocalPosition, SeatSize));
        return thing.Add<Table>(table =>
        {
            table.chairs = chairs;
            table.gradeObjects = AddModels(look, chairs, theme);
            table.tray = Models.AddTo(thing, "Tray", isShown: false);
            table.tray.LocalPosition = Middle - new Vector3(0, 0.05f, 0);
            SetFood(table, thing);
            table.garbageType = [GarbageType.Garbage01, GarbageType.Garbage02, GarbageType.Garbage03];
            table.moneyArea = PileBuilder.Build(thing, name + "Money", Corner, raw: 2, col: 3);
        });
    }

    /// <summary>Chairs are objects of their own, because guests push them about; a picture shows them with their table.</summary>
    static TableTypeObjects[] AddModels(SceneObject look, Chair[] chairs, Theme theme)
    {
        SceneObject[] tables = Tables.Looks.AddTo(look, theme);
        SceneObject[][] seats = [.. chairs.Select(chair => Chairs.Looks.AddTo(chair.chairTransform!, theme))];
        foreach ((int grade, SceneObject table) in tables.Index())
            table.Get<GradeObjectSetting>()!.Thumbnails = Tables.WithChairs.Photograph(grade, theme);
        return [.. tables.Select((table, grade) => new TableTypeObjects(table, [.. seats.Select(seat => seat[grade])]))];
    }

    /// <summary>One kind of food stands in the middle, several share the table.</summary>
    static void SetFood(Table table, SceneObject thing)
    {
        table.ItemParent = new SceneObject("Food1", thing) { LocalPosition = Middle };
        table._itemParent2 = new SceneObject("Food2", thing) { LocalPosition = Middle };
        table._itemParent3 = new SceneObject("Food3", thing) { LocalPosition = Middle };
        table.PARENT_POSITION_ONE_MENU = Middle;
        table.PARENT_POSITION_TWO_MENU = [Middle + new Vector3(-0.2f, 0, 0), Middle + new Vector3(0.2f, 0, 0)];
        table.PARENT_POSITION_THREE_MENU = [Middle + new Vector3(-0.22f, 0, -0.13f), Middle + new Vector3(0.22f, 0, -0.13f), Middle + new Vector3(0, 0, 0.22f)];
    }

    static Chair AddSeat(SceneObject look, int seat)
    {
        var turn = new Vector3(0, 360f * seat / Tables.Seats, 0);
        Vector3 place = Vector3.Transform(new Vector3(0, 0, -Tables.SeatDistance), Turns.FromAngles(turn));
        return new Chair
        {
            chairTransform = new SceneObject($"Chair{seat + 1}", look) { LocalPosition = place, LocalRotation = Turns.FromAngles(turn) },
            chairFirstRotate = turn,
            chairTargetTransform = new SceneObject($"Seat{seat + 1}", look) { LocalPosition = place, LocalRotation = Turns.FromAngles(turn) },
            chairObject = new SceneObject($"Free{seat + 1}", look) { LocalPosition = place },
        };
    }
}
