using Dish = Vantrel.Statics.EFoodType;

namespace Brisolo;

/// <summary>
/// Everything that comes and goes during play: food, notes, customers, cars, effects. Take a thing with a pop, give it
/// back with a push, and destroy none. Things of which there is only one sort are in ObjectPoolManager.Singles.cs.
/// </summary>
public sealed partial class ObjectPoolManager : Singleton<ObjectPoolManager>
{
    const float MuchMemory = 4;     // gigabytes; with less, things are made when they are wanted

    static readonly ItemType[] UsedEverywhere = [ItemType.Money, ItemType.EmptyCup, ItemType.Burger1, ItemType.Package1];

    /// <summary>What stays in use when the player leaves for another restaurant.</summary>
    static readonly HashSet<Type> Lasting = [typeof(GoodsType), typeof(ObjectGaugeType), typeof(UIPrefab), typeof(SinglePoolType)];

    readonly Dictionary<PoolKind, ObjectPool> pools = [];
    readonly Dictionary<Type, SceneObject> idleParents = [];

    public static bool HasMuchMemory => Machine.MemoryGigabytes > MuchMemory;

    public SceneObject PopFromPool(ItemType kind) => SwitchOn(PoolOf(kind).Pop());

    public SceneObject PopFromPool(GoodsType kind) => SwitchOn(PoolOf(kind).Pop());

    public SceneObject PopFromPool(UIPrefab kind) => SwitchOn(PoolOf(kind).Pop());

    /// <summary>A new last row for a list.</summary>
    public SceneObject PopFromPool(UIPrefab kind, SceneObject list)
    {
        SceneObject row = PopFromPool(kind);
        row.SetParent(list, keepWorldPose: false);
        return row;
    }

    /// <summary>An effect, a customer, a car, a cup: whatever is at a place in the world.</summary>
    public SceneObject PopFromPool<TKind>(TKind kind, Vector3 position)
        where TKind : struct, Enum => SwitchOn(PopAt(kind, position));

    /// <summary>A gauge comes out switched off, at a place seen from its parent.</summary>
    public SceneObject PopFromPool(ObjectGaugeType kind, Vector3 position) => PopAtLocal(kind, position);

    /// <summary>Takes a thing back, with all that lies in it.</summary>
    public void PushToPool<TKind>(TKind kind, SceneObject trans)
        where TKind : struct, Enum => PoolOf(kind).Push(trans);

    /// <summary>Lets go of a thing that somebody keeps or destroys: it never comes back.</summary>
    public void DestoryPool<TKind>(TKind kind, SceneObject trans)
        where TKind : struct, Enum => PoolOf(kind).Forget(trans);

    /// <summary>Takes back everything that belongs to the restaurant being left.</summary>
    public void PushAll()
    {
        foreach ((PoolKind kind, ObjectPool pool) in pools.ToArray())
        {
            if (!Lasting.Contains(kind.Sort))
                pool.PushAll();
        }
    }

    public int UsedCount<TKind>(TKind kind)
        where TKind : struct, Enum => PoolOf(kind).UsedCount;

    /// <summary>Fills an item's pool before the first one is cooked.</summary>
    public void ItemInit(ItemType kind) => Prepare(PoolKind.Of(kind));

    /// <summary>Fills the pools of everything that a stage cooks and packs.</summary>
    public void StageItemInit(int stageId)
    {
        foreach (Dish dish in gameManager.GetStageData(stageId)?.FoodType.Values.Distinct() ?? [])
            ItemInit(Common.Helper.GetStageItemType(stageId, dish));
        ItemInit(Common.Helper.GetStagePackageType(stageId));
    }

    protected override void OnWake()
    {
        Singletons.objectPoolManager = Instance;
        Object.Position = Vector3.Zero;
        Array.ForEach(UsedEverywhere, ItemInit);
        foreach (PoolKind kind in PoolTemplate.KnownKinds)
        {
            if (kind.Sort != typeof(ItemType) && kind.Sort != typeof(GoodsType))
                Prepare(kind);
        }
    }

    void Prepare(PoolKind kind)
    {
        if (PoolTemplate.IsKnown(kind))
            PoolOf(kind).Prepare(HasMuchMemory);
    }

    SceneObject PopAt<TKind>(TKind kind, Vector3 position)
        where TKind : struct, Enum
    {
        SceneObject thing = PoolOf(kind).Pop();
        thing.Position = position;
        return thing;
    }

    SceneObject PopAtLocal<TKind>(TKind kind, Vector3 position)
        where TKind : struct, Enum
    {
        SceneObject thing = PoolOf(kind).Pop();
        thing.LocalPosition = position;
        return thing;
    }

    static SceneObject SwitchOn(SceneObject thing)
    {
        thing.Active = true;
        return thing;
    }

    ObjectPool PoolOf<TKind>(TKind kind)
        where TKind : struct, Enum => PoolOf(PoolKind.Of(kind));

    ObjectPool PoolOf(PoolKind kind)
    {
        if (pools.TryGetValue(kind, out ObjectPool? pool))
            return pool;
        if (!idleParents.TryGetValue(kind.Sort, out SceneObject? idleParent))
            idleParents[kind.Sort] = idleParent = new SceneObject(kind.Sort.Name, Object);
        return pools[kind] = new ObjectPool(kind, idleParent);
    }
}
