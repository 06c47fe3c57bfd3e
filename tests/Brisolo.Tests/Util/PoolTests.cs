/*
 * Tests that the object pools reuse what is returned, hand nothing out twice and allocate nothing
 * once warmed up. The constructor replaces the game's templates with bare objects and then creates
 * the manager that the tests pop from and push to. The templates live in the shared Assets, so
 * Dispose puts the earlier ones back after each test.
 */
namespace Brisolo.Tests.Util;

public sealed class PoolTests : IDisposable
{
    const int ItemsInFrame = 100;
    const int Frames = 1000;

    /// <summary>
    /// Field initializers run before the constructor's body, so this captures the templates before
    /// Define replaces them.
    /// </summary>
    readonly Dictionary<string, PoolTemplate> shipped = Assets.PathsOf<PoolTemplate>().ToDictionary(path => path, path => Assets.Get<PoolTemplate>(path)!);
    readonly ObjectPoolManager pools;

    public PoolTests()
    {
        GameLoop.Reset();
        PoolTemplate.Define(ItemType.Burger1, BuildItem<Item>, initCount: 3);
        PoolTemplate.Define(ItemType.Package1, BuildItem<PackageItem>);
        PoolTemplate.Define(ParticleType.SmileEffect, parent => new SceneObject("Smile", parent));
        PoolTemplate.Define(SinglePoolType.MoneyArea, parent => new SceneObject("Pile", parent));
        // Added last, so the templates are already in place when the manager starts.
        pools = new SceneObject("ObjectPoolManager").Add<ObjectPoolManager>();
    }

    // Content is defined only once: all later tests would play with the bare things above.
    public void Dispose()
    {
        // Hands back the very objects captured at the start instead of building new ones.
        foreach ((string path, PoolTemplate template) in shipped)
            Assets.Define(path, () => template);
    }

    [Fact]
    public void Things_come_out_as_new_and_the_same_ones_come_again()
    {
        SceneObject burger = pools.PopFromPool(ItemType.Burger1);
        Assert.True(burger.ActiveInHierarchy);
        burger.LocalScale = Vector3.Zero;
        pools.PushToPool(ItemType.Burger1, burger);
        // The second push of the same burger must be ignored. If it were stored twice, the two
        // pops below would hand out one object to two owners. The scale of zero is undone when the
        // burger comes out again.
        pools.PushToPool(ItemType.Burger1, burger);
        Assert.False(burger.Active);

        Assert.Same(burger, pools.PopFromPool(ItemType.Burger1));
        Assert.Equal(Vector3.One, burger.LocalScale);
        Assert.NotSame(burger, pools.PopFromPool(ItemType.Burger1));
        Assert.Equal(2, pools.UsedCount(ItemType.Burger1));
    }

    [Fact]
    public void What_was_destroyed_is_never_handed_out()
    {
        SceneObject smile = pools.PopFromPool(ParticleType.SmileEffect, Vector3.Zero);
        pools.PushToPool(ParticleType.SmileEffect, smile);
        // The object dies while it lies in the pool, so the next pop has to notice that and supply
        // a living one at the requested place.
        smile.Destroy();

        SceneObject next = pools.PopFromPool(ParticleType.SmileEffect, new Vector3(1, 2, 3));
        Assert.False(next.IsDestroyed);
        Assert.Equal(new Vector3(1, 2, 3), next.Position);
    }

    [Fact]
    public void What_somebody_keeps_never_comes_back()
    {
        SceneObject smile = pools.PopFromPool(ParticleType.SmileEffect, Vector3.Zero);
        // This takes the object out of the pool's care, so the push that follows must not bring it
        // back in.
        pools.DestoryPool(ParticleType.SmileEffect, smile);
        pools.PushToPool(ParticleType.SmileEffect, smile);
        Assert.NotSame(smile, pools.PopFromPool(ParticleType.SmileEffect, Vector3.Zero));
    }

    [Fact]
    public void A_box_that_returns_gives_back_the_food_in_it()
    {
        SceneObject box = pools.PopFromPool(ItemType.Package1);
        SceneObject burger = pools.PopFromPool(ItemType.Burger1);
        box.Get<PackageItem>()!.items[1] = burger.Get<Item>();

        pools.PushToPool(ItemType.Package1, box);
        // The burger was never pushed itself; returning the box did it. The slot is cleared as
        // well, otherwise the box would come out again still holding food that the pool may have
        // given to somebody else.
        Assert.Equal(0, pools.UsedCount(ItemType.Burger1));
        Assert.Null(box.Get<PackageItem>()!.items[1]);
    }

    [Fact]
    public void Leaving_a_restaurant_takes_back_food_and_effects_but_no_piles()
    {
        pools.PopFromPool(ItemType.Burger1);
        SceneObject smile = pools.PopFromPool(ParticleType.SmileEffect, Vector3.Zero);
        SceneObject pile = pools.PopFromPoolMoneyArea(Vector3.Zero);
        Assert.False(pile.Active);
        // Piles come out switched off. It is switched on here so that the last check can show that
        // PushAll left it alone.
        pile.Active = true;

        pools.PushAll();
        Assert.Equal(0, pools.UsedCount(ItemType.Burger1));
        Assert.False(smile.Active);
        Assert.True(pile.Active);
    }

    [Fact]
    public void Food_that_comes_and_goes_allocates_nothing()
    {
        // The first round is a warm-up: compiling the methods and filling the pool may allocate,
        // and only the second round is measured. Each round is 1000 frames of 100 items, 100,000
        // pops and pushes, and the frames themselves count too.
        ComeAndGo();
        long before = GC.GetAllocatedBytesForCurrentThread();
        ComeAndGo();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    void ComeAndGo()
    {
        for (int frame = 0; frame < Frames; frame++)
        {
            for (int i = 0; i < ItemsInFrame; i++)
                pools.PushToPool(ItemType.Burger1, pools.PopFromPool(ItemType.Burger1));
            GameLoop.RunFrame();
        }
    }

    static SceneObject BuildItem<T>(SceneObject? parent)
        where T : Item, new()
    {
        var thing = new SceneObject("Item", parent);
        // The type is compared exactly, so only Item itself becomes Burger1 and a subclass such as
        // PackageItem becomes Package1.
        thing.Add<T>(item => item.itemType = typeof(T) == typeof(Item) ? ItemType.Burger1 : ItemType.Package1);
        return thing;
    }
}
