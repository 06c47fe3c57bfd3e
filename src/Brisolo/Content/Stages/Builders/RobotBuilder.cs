/*
 * Puts a dock and a cleaning robot under one common stand and adds the robot's Cleaner to the
 * stage. Build makes the dock first, because the Cleaner is handed the dock's CleanerArea together
 * with the zone. The robot's body then gets its navigation agent, meshes, garbage model, mouth and
 * brushes. The helpers return what their caller must store: AddDock the area with its battery
 * gauge, AddBrushes the parent of both brushes.
 */
namespace Brisolo.Content;

/// <summary>The cleaning robot of a zone on its dock. A star level brings it; in the second zone it waits for that zone, too.</summary>
sealed class RobotBuilder : StationBuilder
{
    const float Width = 1.4f;               // metres
    const float FloorWidth = 0.5f;          // the cook must stop on the dock: beside it he throws things away
    const float BrushSecondsForRound = 0.6f;

    static readonly Vector3 OverDock = new(0, 1.6f, -0.62f);
    static readonly Vector3 Lid = new(0, 0.68f, 0);
    static readonly Vector3 BrushPlace = new(0.28f, 0, 0.26f);
    /// <summary>
    /// Both brushes share this one graph, so the action must work only on the brush it is handed.
    /// It sets the angle outright from the time: 0.15 s gives 360 * 0.15 / 0.6 = 90 degrees, and
    /// 0.6 s gives 360, which looks the same as 0.
    /// </summary>
    static readonly AnimationGraph Whirling = new AnimationGraph().Add(new AnimationState("Whirl", BrushSecondsForRound)
    {
        Act = static (brush, seconds) => brush.LocalAngles = new Vector3(0, 360 * seconds / BrushSecondsForRound, 0),
    });

    public override StationPlaces PlacesOf(StationPlan plan) => new(Width, Width);

    public override void Build(Site site)
    {
        SceneObject stand = site.AddRoot(site.Name + "Stand");
        // Outside the first zone the stand moves below that scenery section, so it is shown and
        // hidden together with it. Section throws if the scenery is absent.
        if (site.Zone != Zone.Zone_1)
            stand.SetParent(site.Section("Zone2Open"));
        CleanerArea dock = AddDock(stand, site.Name + "Dock");
        var body = new SceneObject(site.Name, stand);
        site.Stage.Cleaner.Add(body.Add<Cleaner>(robot =>
        {
            (robot.Zone, robot.cleanerArea) = (site.Zone, dock);
            robot.ThisAgent = body.Add<NavAgent>(wheels => wheels.AreaMask = StageBuilder.CommonAreas);
            robot.ThisMeshFilter = Models.AddTo(body, "Robot").Get<ModelView>()!;
            robot.CleanerMeshes = [Models.Get("Robot"), Models.Get("RobotEmpty")];
            robot.Garbage = Models.AddTo(body, "Garbage1", isShown: false);
            robot.Garbage.LocalPosition = Lid;
            // The mouth lies at the same point as the garbage model, on the lid 0.68 above the
            // floor.
            robot.Mouth = new Sink(new SceneObject("Mouth", body) { LocalPosition = Lid });
            robot.GO_footFx = AddBrushes(body);
        }));
    }

    static SceneObject AddBrushes(SceneObject body)
    {
        var brushes = new SceneObject("Brushes", body);
        foreach (int side in new[] { -1, 1 })
        {
            SceneObject brush = Models.AddTo(brushes, "RobotBrush");
            // Mirrors the place across the body: X becomes -0.28 and then 0.28, while Z stays 0.26
            // for both.
            brush.LocalPosition = BrushPlace with { X = side * BrushPlace.X };
            brush.Add<Animator>(animator => animator.Graph = Whirling);
        }

        return brushes;
    }

    static CleanerArea AddDock(SceneObject stand, string name)
    {
        var dock = new SceneObject(name, stand);
        // The station takes up 1.4 m but this floor only 0.5 m, which leaves 0.45 m on each side
        // where the cook does not count as standing on the dock.
        dock.Add<BoxVolume>(floor => floor.Size = new Vector3(FloorWidth, 1, FloorWidth));
        return dock.Add<CleanerArea>(area => (area.thisTransform, area.chargeBalloonGauge) = (Models.AddTo(dock, "RobotDock"), AddBattery(dock)));
    }

    static Image AddBattery(SceneObject dock)
    {
        Image shell = dock.AddWorldCanvas("Battery", OverDock).AddPicture("Shell", "BatteryShell");
        Image charge = shell.Object.AddGround("Charge", Color.White);
        // With the pivot in the middle of the edge at y = 0, a change of the picture's height
        // scale leaves that edge in place.
        charge.Rect.Stretch(9, 15, 9, 9).Pivot = new Vector2(0.5f, 0);
        return charge;
    }
}
