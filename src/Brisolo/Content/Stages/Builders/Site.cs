using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>
/// One station of a plan while it is built: what its builder may ask, and the parts that many stations share. Unless the
/// station stands from the start, its root is switched off until a goal offers it.
/// </summary>
sealed class Site(StageLayout layout, StationPlan plan, Stage stage, int stageId)
{
    const float ChangeWidth = 1.1f;         // metres

    public StageLayout Layout => layout;

    public StationPlan Plan => plan;

    public Stage Stage => stage;

    public string Name => plan.Name;

    public bool IsEvent => stageId >= StageManager.EVENT_STAGE_START_ID;

    public Zone Zone => layout.ZoneOf(plan);

    /// <summary>The lists of the station's zone.</summary>
    public StageObjects InZone => stage.StageObjects[(int)Zone];

    /// <summary>The key of its prices and abilities in the tables.</summary>
    public string Key => StageObjectKeys.Of(stageId, StationKeys.NameOf(layout, plan));

    /// <summary>A section of the scenery, to show or hide with the station.</summary>
    public SceneObject Section(string name) => stage.Object.Find("Scenery/" + name) ?? throw new ArgumentException($"{Name} needs the scenery {name}.");

    /// <summary>The object that holds all of the station, at the place of its pad.</summary>
    public SceneObject AddRoot(string name)
    {
        Place place = plan.OnStage(plan.Places.Pad ?? default);
        return new(name, stage.Object.Find("Stations"), plan.StandsFromStart) { LocalPosition = place.Position, LocalRotation = place.Rotation };
    }

    /// <summary>The station's money pile. Notes lie the same way everywhere, however the station is turned.</summary>
    public MoneyArea AddPile(SceneObject station)
    {
        MoneyArea pile = PileBuilder.Build(station, Name + "Money", plan.Places.Pile!.Value.Position);
        pile.Object.Angles = new Vector3(0, layout.Turn, 0);
        return pile;
    }

    /// <summary>A pad that builds one thing.</summary>
    /// <param name="build">Makes the thing, hidden, as a child of the pad, and returns it.</param>
    public TPad AddPad<TPad>(Func<TPad, SceneObject> build)
        where TPad : BuildPad, new() => AddRoot(Name + "Pad").Add<TPad>(pad =>
    {
        SceneObject built = build(pad);
        PadBuilder.Dress(pad);
        pad._upgradableObjectDataKey = Key;
        pad._appearAnimator = AppearLook.Of(built);
        (pad.isCreated, pad.IsADArea) = (plan.StandsFromStart, plan.IsForVideo);
        if (pad.isCreated)
            (pad.thisTransform.Active, pad.createCollider.Enabled, built.Active) = (false, false, true);
    });

    /// <summary>A slot for a station with grades, with its build pad and its upgrade pad, added to the zone's list.</summary>
    /// <param name="fill">Gives the slot its data and its hidden station.</param>
    public void AddSlot<TSlot>(Action<TSlot> fill)
        where TSlot : Node, new() => InZone.nodes.Add(AddRoot(Name + "Slot").Add<TSlot>(slot =>
    {
        fill(slot);
        slot.StandsFromStart = plan.StandsFromStart;
        slot.createArea = new SceneObject(Name + "Pad", slot.Object, active: false).Add<CreateArea>(pad =>
        {
            PadBuilder.Dress(pad);
            (pad._node, pad._appearAnimator, pad.IsADArea) = (slot, AppearLook.Of(slot.createObject), plan.IsForVideo);
        });
        slot.upgradeArea = AddUpgradePad<UpgradeArea>(slot.Object, pad => pad._node = slot);
    }));

    public TPad AddUpgradePad<TPad>(SceneObject root, Action<TPad> connect)
        where TPad : GradeArea, new() =>
        new SceneObject(Name + "Upgrade", root, active: false) { LocalPosition = plan.Places.UpgradePad!.Value }.Add<TPad>(pad =>
        {
            PadBuilder.DressUpgrade(pad);
            connect(pad);
            AddChangeOfLook(pad, root);
        });

    /// <summary>Beside the pad and not below it, because the pad comes and goes.</summary>
    void AddChangeOfLook(GradeArea pad, SceneObject root)
    {
        var floor = new SceneObject(Name + "Looks", root) { LocalPosition = pad.Object.LocalPosition };
        floor.Add<BoxVolume>(reach => (reach.Center, reach.Size) = (new Vector3(0, 0.5f, 0), new Vector3(ChangeWidth, 1, ChangeWidth)));
        Vector3 button = plan.Places.LookButton ?? pad.Object.LocalPosition / 2;
        floor.Add<ChangeType>(change => (change.Zone, change.ButtonPlace) = (pad, button - pad.Object.LocalPosition));
    }
}
