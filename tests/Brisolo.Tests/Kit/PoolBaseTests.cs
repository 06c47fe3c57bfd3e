/*
 * Checks ObjectPool with a small component, Row, that writes down what happens to it. Copies of
 * origin are made under list, so the children of list show what the pool has really created or
 * destroyed, while its counts show what it believes. Get, Return, Prepare, Resize and Clear are
 * called in an order that reaches the limits of the capacity.
 */
using Vantrel.Util;

namespace Brisolo.Tests;

public sealed class PoolBaseTests
{
    readonly SceneObject list;
    readonly Row origin;

    public PoolBaseTests()
    {
        GameLoop.Reset();
        list = new SceneObject("List");
        origin = new SceneObject("Row").Add<Row>();
    }

    [Fact]
    public void A_new_pool_holds_hidden_copies_and_hands_out_the_one_returned_last()
    {
        var pool = new ObjectPool<Row>(origin, list, capacity: 3);
        Assert.Equal([("Row", false), ("Row", false), ("Row", false)], list.Children.Select(row => (row.Name, row.Active)));

        Row first = pool.Get(increaseCapacity: false)!, second = pool.Get(increaseCapacity: false)!;
        pool.Return(second);
        first.OwnPool!.Return(first);
        // Neither the second return of the same row nor a row the pool never made may change the
        // counts or the order, so first is still the one returned last.
        pool.Return(second);
        pool.Return(origin);

        Assert.Equal((0, 3), (pool.ActiveCount, pool.InactiveCount));
        Assert.Same(first, pool.Get(increaseCapacity: false));
    }

    [Fact]
    public void A_full_pool_grows_only_when_it_may_and_never_drops_what_is_in_use()
    {
        var pool = new ObjectPool<Row>(origin, list, capacity: 0);
        Assert.Null(pool.Get(increaseCapacity: false));
        Row used = pool.Get(increaseCapacity: true)!;
        Assert.Equal(1, pool.Capacity);

        pool.Resize(5, trimExcess: false);
        // One row is in use, so five more would make 6 and exceed the capacity of 5; none is made.
        // Four more fit exactly.
        pool.Prepare(5, increaseCapacity: false);
        Assert.Equal(1, pool.Count);

        pool.Prepare(4, increaseCapacity: false);
        // Refused while a row is in use: all five stay. A size of 2 has room for it, so the spare
        // ones go and it survives.
        pool.Resize(0, trimExcess: true);
        Assert.Equal(5, pool.Count);
        pool.Resize(2, trimExcess: true);
        Assert.Equal((2, true), (list.Children.Count, used.Exists()));

        pool.Clear(trimExcess: true);
        Assert.Equal((0, 2, 0), (pool.Count, pool.Capacity, list.Children.Count));
        // Clear takes back the row that is still in use before it ends it.
        Assert.Equal("made got returned ended ", used.Life);
    }

    [Fact]
    public void An_item_that_fails_while_it_is_made_is_logged_and_destroyed()
    {
        // The callback runs before OnGenerate, so the row is already marked as broken when it is
        // made.
        var pool = new ObjectPool<Row>(origin, list, row => row.IsBroken = true, capacity: 0);

        Assert.Null(pool.Get(increaseCapacity: true));
        Assert.Empty(list.Children);
        Assert.Single(ErrorLog.Take());
    }

    sealed class Row : Component, IPoolObject
    {
        public IPoolBase? OwnPool { get; set; }

        public bool IsBroken { get; set; }

        public string Life { get; private set; } = "";

        public void OnGenerate() => Life += IsBroken ? throw new InvalidOperationException("Broken") : "made ";

        public void OnGet() => Life += "got ";

        public void OnReturn() => Life += "returned ";

        public void OnTerminate() => Life += "ended ";
    }
}
