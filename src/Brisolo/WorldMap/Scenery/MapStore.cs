/*
 * Builds one miniature restaurant and sends it customers while it is open. Build sets up the
 * model, surroundings and door, IsOpen switches their looks, and the routine started in OnEnable
 * takes customers from the pool. Each customer then adds itself to the two lists and removes
 * itself again.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>A restaurant in miniature. Closed it is pale like an unpainted toy; open it has its colours, and customers.</summary>
sealed class MapStore : Component
{
    const float LeastSecondsBetween = 0.5f;     // from one customer to the next
    const float MostSecondsBetween = 2;
    const float CheerScale = 3.5f;

    ModelView store = null!;
    SceneObject lights = null!;

    internal int StageId { get; private set; }

    internal bool IsOpen
    {
        get;
        // Needs the store, lights and door that Build assigns, so it can only be set afterwards.
        set
        {
            field = lights.Active = Door.Object.Active = value;
            store.Mesh = Miniatures.StoreOf(StageId, value);
        }
    }

    internal WorldMapStageDoor Door { get; private set; } = null!;

    /// <summary>Everybody who comes, waits or leaves.</summary>
    internal List<WorldMapCustomer> customerList { get; } = [];

    /// <summary>The queue, from its head.</summary>
    internal List<WorldMapCustomer> waitCustomerList { get; } = [];

    internal static MapStore Build(SceneObject world, int stageId)
    {
        var thing = new SceneObject($"MapStore{stageId + 1}", world)
        {
            LocalPosition = MapPlan.PlaceOf(stageId),
            LocalAngles = new Vector3(0, MapPlan.StoreYaw, 0),
            LocalScale = new Vector3(MapPlan.StoreScale),
        };
        return thing.Add<MapStore>(place =>
        {
            place.StageId = stageId;
            place.store = new SceneObject("Store", thing).Add<ModelView>();
            place.lights = Miniatures.AddSurroundings(thing, stageId);
            place.Door = new SceneObject("Door", thing) { LocalPosition = MapPlan.Hinge }.Add<WorldMapStageDoor>();
            Models.AddTo(place.Door.Object, "MapDoor");
        });
    }

    internal void Celebrate()
    {
        store.Object.PopUp(0.6f, from: 0.4f);
        Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, Object.Position + Vector3.UnitY, scaleOffset: CheerScale);
    }

    protected override void OnEnable() => StartRoutine(WorldMapStageCustomerSpawn());

    protected override void OnDisable()
    {
        // Runs backwards because GoHome takes the customer out of this very list.
        for (int i = customerList.Count - 1; i >= 0; i--)
            customerList[i].GoHome();
    }

    async Steps WorldMapStageCustomerSpawn()
    {
        while (true)
        {
            // The delay is drawn once per round, in the loop's initializer, and then waited out
            // frame by frame.
            for (double due = Clock.Now + Dice.Range(LeastSecondsBetween, MostSecondsBetween); Clock.Now < due;)
                await Wait.NextFrame;
            // The cap counts those inside or leaving too, so a queue index never runs past
            // MapPlan.Queue. A round that finds the store closed or full is skipped, and a new
            // delay is drawn.
            if (IsOpen && customerList.Count < MapPlan.Queue.Length)
                objectPoolManager.PopFromPool(WorldMapCustomerType.Customer, Object.Position).Get<WorldMapCustomer>()!.MoveTotargetStage(this);
        }
    }
}
