namespace Brisolo.Content;

/// <summary>Puts workers into a restaurant, switched off until they are hired. A ring on the floor tells them from guests.</summary>
public static class WorkerBodies
{
    const int PerZone = 5;
    const float Spacing = 0.9f;             // between two who wait to be hired
    const float BeforeOffice = 0.8f;
    const int Rows = 3;
    const string Ring = "WorkerRing";

    /// <summary>By the level of the boost.</summary>
    static readonly string[] Boards = ["WorkerBoard", "PurpleWorkerBoard", "GoldenWorkerBoard"];

    static readonly Vector3 OverHead = new(0, 1.75f, 0);
    static readonly Vector3 OverTiles = new(0, 0.02f, 0);

    /// <summary>The body of a worker or of named staff. Whoever has no <see cref="Worker.Skin"/> dresses himself.</summary>
    public static TWorker Build<TWorker>(SceneObject parent, string name, Vector3 place)
        where TWorker : Worker, new()
    {
        var body = new SceneObject(name, parent, active: false) { LocalPosition = place };
        NavAgent feet = People.AddFeet(body, StageBuilder.CommonAreas);
        new SceneObject("Ring", body) { LocalPosition = OverTiles }.Add<ModelView>(view => (view.Mesh, view.CastsShadow) = (Models.Get(Ring), false));
        return body.Add<TWorker>(worker =>
        {
            worker.ThisAgent = feet;
            worker.ModelTransform = new SceneObject("Look", body);
            worker.Hands = new Hands(worker) { AlwaysOnTray = true };
            worker.sleepBalloon = Effects.AddTo(new SceneObject("Sleep", body) { LocalPosition = OverHead }, "SleepEffect");
            worker.moveSpeedBoostObject = BoostProps.AddChoice(new SceneObject("Board", body), Boards);
            worker.capacityBoostObject = BoostProps.AddChoice(new SceneObject("Backpack", worker.ModelTransform), BoostProps.Backpacks);
            worker.FootFx = [Effects.AddTo(new SceneObject("FootFX", body), "FootEffect1"), Effects.AddTo(new SceneObject("SpeedUpFX", body), "FootEffect2")];
        });
    }

    /// <summary>Where the worker with that number first stands: before the staff office, or where the cook begins.</summary>
    public static Vector3 StartOf(StageLayout layout, int number)
    {
        (int row, int inRow) = Math.DivRem(number, 2);
        Place place = Array.Find(layout.Stations, static station => station.Kind == "StaffOffice")?.Floor ?? layout.FirstPosition;
        var offset = new Vector3(-inRow * Spacing, 0, (place.Depth / 2) + BeforeOffice + (row % Rows * Spacing));
        return place.Position + Vector3.Transform(offset, place.Rotation);
    }

    internal static void Define()
    {
        Models.Add(Ring, static shape => shape
            .Paint(Palette.White).Lathe(default, 0.004f, (0.36f, 0.01f), (0.52f, 0.01f), (0.52f, 0.03f), (0.36f, 0.03f), (0.36f, 0.01f))
            .Paint(Palette.Teal).Lathe(default, 0.004f, (0.39f, 0.01f), (0.49f, 0.01f), (0.49f, 0.04f), (0.39f, 0.04f), (0.39f, 0.01f)));
        foreach ((string board, Color color) in Boards.Zip([Palette.Yellow, Palette.Purple, Palette.Gold]))
        {
            Models.Add(board, shape => shape
                .Paint(color).Ball(new Vector3(0, 0.12f, 0), new Vector3(0.46f, 0.08f, 0.95f))
                .Paint(Palette.Coral)
                .Mirrored(static side => side.Ball(new Vector3(0.15f, 0.06f, 0.26f), 0.06f).Ball(new Vector3(0.15f, 0.06f, -0.26f), 0.06f)));
        }
    }

    /// <summary>All who can be hired, and the four who come with an outfit, a decoration, an offer and a gift.</summary>
    internal static void AddAll(StageLayout layout, Stage stage, int stageId)
    {
        var crew = new SceneObject("Workers", stage.Object);
        int count = 0;
        for (int zone = 0; zone < layout.Zones.Length; zone++)
            stage.ZoneWorkers.Add(new StageWorker([.. Enumerable.Range(0, PerZone).Select(_ => Add($"Worker{count + 1}", (Zone)zone))]));
        stage.SkinWorkers.Add(Add("SkinWorker"));
        stage.DecorationWorkers.Add(Add("DecorationWorker"));
        stage.ProductWorkers.Add(Add("ProductWorker"));
        stage.ProductWorkers.Add(Add("GiftWorker"));

        Worker Add(string name, Zone zone = Zone.Zone_1)
        {
            Worker worker = Build<Worker>(crew, name, StartOf(layout, count));
            (worker.Zone, worker.Skin) = (zone, new WorkerSkin(Uniforms(layout.Theme, person: (100 * stageId) + count++)));
            return worker;
        }
    }

    /// <summary>Each person has dice of his own: he has the same face every day, and the game's luck is not touched.</summary>
    static PersonLook[] Uniforms(Theme theme, int person)
    {
        PersonLook plain = Dice.Apart(person, () => theme.DressWorker(Wardrobe.Worker(theme.Main)));
        return
        [
            plain,
            plain with { Body = "ShirtTrousers", Apron = "Long", Hat = "Beret" },
            plain with { Body = "SuitTrousers", Apron = "Short", Top = Palette.Navy, Trim = Palette.Gold, ApronColor = Palette.White },
        ];
    }
}
