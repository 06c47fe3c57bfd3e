/*
 * Checks what SceneObject.Clone makes of a tree of objects and the components on them. xUnit
 * builds the class anew for each test, so the constructor gives every test its own template: a
 * switched-off waiter with a hand that carries a bell, a hat, and a boss who stands outside the
 * tree. The first four tests change or clone that template and compare both sides through Waiter,
 * whose properties hold the kinds of references and values a copy has to sort out. The last one
 * needs live objects and runs frames.
 */
namespace Hearth.Tests;

public class CloneTests
{
    static readonly Look SharedLook = new() { Name = "Red" };

    readonly SceneObject template;
    readonly Waiter waiter;

    public CloneTests()
    {
        // Switched off, so that the waiter added below does not wake here and the copies start
        // with Wakes at 0.
        template = new SceneObject("Waiter", active: false) { Position = new Vector3(1, 2, 3), LocalScale = new Vector3(2) };
        var hand = new SceneObject("Hand", template) { LocalPosition = new Vector3(0, 1, 0) };
        _ = new SceneObject("Hat", template, active: false);
        waiter = template.Add<Waiter>();
        waiter.Hand = hand;
        waiter.Bell = hand.Add<Bell>();
        // Has no parent, so the reference to it leads out of the tree and must stay the same in a
        // copy.
        waiter.Boss = new SceneObject("Boss");
    }

    [Fact]
    public void A_copy_refers_to_its_own_parts_and_to_what_stands_outside()
    {
        // The first place leads into the tree and has to be copied, or its At would still be the
        // template's hand. The second leads only outside and stays the very same object.
        waiter.Places = [new Place { At = waiter.Hand! }, new Place { At = waiter.Boss! }];
        // The key is an object of the tree, so the copy's dictionary must find the entry under the
        // new hand.
        waiter.Names[waiter.Hand!] = "hand";
        waiter.Look = SharedLook;

        SceneObject copy = template.Clone();
        Waiter twin = copy.Get<Waiter>()!;

        Assert.Same(copy.Find("Hand"), twin.Hand);
        Assert.Same(copy.Find("Hand")!.Get<Bell>(), twin.Bell);
        Assert.Same(waiter.Boss, twin.Boss);
        Assert.Same(twin.Hand, twin.Places[0].At);
        Assert.Same(waiter.Places[1], twin.Places[1]);
        Assert.Equal("hand", twin.Names[twin.Hand!]);
        Assert.Same(SharedLook, twin.Look);
    }

    [Fact]
    public void A_copy_shares_no_state_with_its_template()
    {
        waiter.Orders.Add(1);
        waiter.Purse.Coins = 5;

        Waiter twin = template.Clone().Get<Waiter>()!;
        twin.Orders.Add(2);
        twin.Purse.Coins++;

        Assert.Equal([1], waiter.Orders);
        Assert.Equal([1, 2], twin.Orders);
        Assert.Equal((5, 6), (waiter.Purse.Coins, twin.Purse.Coins));
    }

    [Fact]
    public void Events_inside_the_tree_reach_the_copy()
    {
        int rung = 0;
        // The target of this handler is the waiter itself. The lambda below reaches him only
        // through its closure and the field of this test, so cloning has to follow that way too
        // before the twin's hand can get the new name.
        waiter.Bell!.Rung += waiter.Count;
        waiter.Bell.Rung += () => waiter.Hand!.Name = $"Rung {++rung}";

        SceneObject copy = template.Clone();
        Waiter twin = copy.Get<Waiter>()!;
        twin.Bell!.Ring();

        Assert.Equal((0, 1), (waiter.Calls, twin.Calls));
        Assert.Equal(("Hand", "Rung 1"), (waiter.Hand!.Name, twin.Hand!.Name));
    }

    [Fact]
    public void A_copy_stands_where_its_template_stands_and_wakes_when_it_is_switched_on()
    {
        SceneObject copy = template.Clone();
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(2)), (copy.Position, copy.Scale));
        Assert.False(copy.Active || copy.Find("Hat")!.Active);
        // A copy of something switched off must not wake until Active is set.
        Assert.Equal(0, copy.Get<Waiter>()!.Wakes);

        copy.Active = true;
        Assert.Equal(1, copy.Get<Waiter>()!.Wakes);
        Assert.Equal(1, copy.Clone().Get<Waiter>()!.Wakes);

        var room = new SceneObject("Room") { Position = new Vector3(10, 0, 0) };
        // The template's position counts as local below the room: 10 + 1 gives 11.
        Assert.Equal(new Vector3(11, 2, 3), template.Clone(room).Position);
    }

    [Fact]
    public void A_copy_of_a_live_body_starts_its_own_life()
    {
        var pad = new SceneObject("Pad");
        pad.Add<BoxVolume>();
        var player = new SceneObject("Player");
        player.Add<BallVolume>(body => body.IsBody = true);
        Listener listener = player.Add<Listener>();
        // Lets the player meet the pad before it is cloned, so that the source's list is filled by
        // then.
        GameLoop.RunFrame();

        Listener twin = player.Clone().Get<Listener>()!;
        GameLoop.RunFrame();

        Assert.Contains(pad, twin.Met);
        // Both players stand at the same place, so the old one has to notice the new one.
        Assert.Contains(twin.Object, listener.Met);
    }

    sealed class Waiter : Component
    {
        internal SceneObject? Hand { get; set; }

        internal SceneObject? Boss { get; set; }

        internal Bell? Bell { get; set; }

        internal Look? Look { get; set; }

        internal Place[] Places { get; set; } = [];

        internal Dictionary<SceneObject, string> Names { get; } = [];

        internal List<int> Orders { get; } = [];

        internal Purse Purse { get; } = new();

        internal int Calls { get; private set; }

        internal int Wakes { get; private set; }

        internal void Count() => Calls++;

        /// <summary>
        /// Sets 1 and does not count up, so a copy that takes over 1 and wakes again still shows 1.
        /// </summary>
        protected override void OnWake() => Wakes = 1;
    }

    sealed class Bell : Component
    {
        internal event Action? Rung;

        internal void Ring() => Rung?.Invoke();
    }

    sealed class Listener : Component
    {
        /// <summary>
        /// The attribute belongs on the backing field, where the list lives. The test takes the
        /// twin's list for its own meetings, which holds only if nothing is carried over from the
        /// source.
        /// </summary>
        [field: StartsFresh]
        internal List<SceneObject> Met { get; } = [];

        protected override void OnTriggerEnter(Volume other) => Met.Add(other.Object);
    }

    sealed class Look
    {
        internal string Name { get; set; } = "";
    }

    sealed class Place
    {
        internal SceneObject? At { get; set; }
    }

    sealed class Purse
    {
        internal int Coins { get; set; }
    }
}
