/*
 * Checks how SceneObjects behave as a tree: destruction, search, change of scene, change of
 * parent, poses and the order of siblings. Each test builds a small tree of its own and asks the
 * objects themselves or the static Scenes about it. A load is followed by a frame before the
 * result is looked at. Poses are mostly compared with Nearly, because turning and scaling do not
 * come out exact in floats. Marker is the component to be found, and it tells where it was when it
 * woke.
 */
namespace Hearth.Tests;

public class TreeTests
{
    [Fact]
    public void A_destroyed_object_counts_as_missing_with_all_that_hung_on_it()
    {
        var table = new SceneObject("Table");
        var plate = new SceneObject("Plate", table);
        Marker marker = plate.Add<Marker>();

        table.Destroy();

        // The variables still hold their objects, so a plain comparison with null could not be
        // relied on here; Exists has to tell.
        Assert.False(table.Exists() || plate.Exists() || marker.Exists());
        Assert.Null(marker.OrNull());
        Assert.Null(Scenes.FindObject("Plate"));
        // Hidden ones are included to show that the marker is gone and not just out of sight.
        Assert.Empty(Scenes.FindAll<Marker>(includeHidden: true));
        Assert.Throws<ArgumentException>(() => new SceneObject("Cup").SetParent(table));
    }

    [Fact]
    public void Things_are_found_by_kind_by_name_and_by_path()
    {
        var shop = new SceneObject("Shop");
        var kitchen = new SceneObject("Kitchen", shop, active: false);
        var grill = new SceneObject("Grill", kitchen);
        Marker hidden = grill.Add<Marker>();
        Marker open = new SceneObject("Door", shop).Add<Marker>();

        // The grill is active itself but hangs below a kitchen that is not, so the search passes
        // over it and gets to the door.
        Assert.Same(open, shop.GetInChildren<Marker>());
        Assert.Same(hidden, shop.GetInChildren<Marker>(includeHidden: true));
        Assert.Equal([hidden, open], Scenes.FindAll<Marker>(includeHidden: true));
        Assert.Same(open, Scenes.Find<Marker>());
        Assert.Same(grill, shop.Find("Kitchen/Grill"));
        // The path breaks off at the oven. A door elsewhere in the shop must not be taken for the
        // end of it.
        Assert.Null(shop.Find("Kitchen/Oven/Door"));
        Assert.Same(grill, Scenes.FindObject("Grill"));
        Assert.Same(hidden, new SceneObject("Steam", grill).GetInParents<Marker>());
        Assert.Same(hidden, grill.GetOrAdd<Marker>());
    }

    [Fact]
    public void Only_what_is_kept_outlives_its_scene()
    {
        Scenes.Define(0, "Kitchen", () => _ = new SceneObject("Cook"));
        Scenes.Define(1, "Street", () => { });
        Scenes.Load(0);
        GameLoop.RunFrame();
        SceneObject cook = Scenes.FindObject("Cook")!;
        // Hangs on the cook, who goes with his scene and would take along what is below him.
        // Keeping the purse therefore has to free it from him.
        var purse = new SceneObject("Purse", cook);
        purse.KeepAcrossScenes();

        Scenes.Load(1);
        GameLoop.RunFrame();

        Assert.Equal("Street", Scenes.Current?.Name);
        Assert.False(cook.Exists());
        Assert.True(purse.ActiveInHierarchy);
        Assert.Null(purse.Scene);
    }

    [Fact]
    public void A_new_parent_leaves_the_object_where_it_stands_when_asked()
    {
        var tray = new SceneObject("Tray")
        {
            Position = new Vector3(3, 1, -2),
            Rotation = Turns.FromAngles(0, 90, 0),
            LocalScale = new Vector3(2),
        };
        var burger = new SceneObject("Burger") { Position = new Vector3(1, 1, 1) };

        burger.SetParent(tray);
        Assert.Equal(new Vector3(1, 1, 1), burger.Position, Nearly);
        Assert.Equal(Vector3.One, burger.Scale, Nearly);
        // The burger is (-2, 0, 3) away from the tray. Turned back by 90 degrees that is (-3, 0,
        // -2), and the tray's scale of 2 halves it.
        Assert.Equal(new Vector3(-1.5f, 0, -1), burger.LocalPosition, Nearly);

        // Now the local numbers stay and become the place in the world.
        burger.SetParent(null, keepWorldPose: false);
        Assert.Equal(new Vector3(-1.5f, 0, -1), burger.Position, Nearly);
    }

    [Fact]
    public void An_object_wakes_at_its_place_below_the_new_parent()
    {
        var hidden = new SceneObject("Pool", active: false) { Position = new Vector3(9) };
        // Position is that in the world, so below the pool the local position is (-8, -9, -9). A
        // guest who woke before his pose was carried over would report those numbers.
        var guest = new SceneObject("Guest", hidden) { Position = new Vector3(1, 0, 0) };
        Vector3 wokeAt = default;
        // The pool is switched off, so the marker has not woken yet and the callback comes in
        // time.
        guest.Add<Marker>().Woke = place => wokeAt = place;

        guest.SetParent(null);

        Assert.Equal(new Vector3(1, 0, 0), wokeAt, Nearly);
    }

    [Fact]
    public void The_pose_follows_everything_above()
    {
        var shop = new SceneObject("Shop");
        var shelf = new SceneObject("Shelf", shop) { LocalPosition = new Vector3(0, 0, 2) };
        var cup = new SceneObject("Cup", shelf) { LocalPosition = new Vector3(0, 1, 0) };
        Assert.Equal(new Vector3(0, 1, 2), cup.Position, Nearly);
        int before = cup.PoseVersion;

        shop.Angles = new Vector3(0, 90, 0);
        shop.Position = new Vector3(10, 0, 0);

        Assert.NotEqual(before, cup.PoseVersion);
        // The turn takes (0, 1, 2) to (2, 1, 0), and the shop's own place adds 10. Only the shop
        // was touched, yet the cup's version has to change as well.
        Assert.Equal(new Vector3(12, 1, 0), cup.Position, Nearly);
        Assert.Equal(new Vector3(0, 90, 0), cup.Angles, Nearly);
        Assert.Equal(Vector3.UnitX, cup.Forward, Nearly);
        Assert.Equal(cup.Position, cup.ToWorld(cup.ToLocal(cup.Position)), Nearly);
    }

    [Fact]
    public void Siblings_keep_the_order_they_are_given()
    {
        var row = new SceneObject("Row");
        foreach (string name in new[] { "A", "B", "C" })
            _ = new SceneObject(name, row);

        row.Find("C")!.SiblingIndex = 0;
        // A is there already. Giving it the same parent again must not send it to the end, which
        // would make CBA.
        row.Find("A")!.SetParent(row);

        // Concat calls ToString on each child, which gives its name.
        Assert.Equal("CAB", string.Concat(row.Children));
        Assert.Equal(2, row.Find("B")!.SiblingIndex);
    }

    sealed class Marker : Component
    {
        internal Action<Vector3>? Woke { get; set; }

        protected override void OnWake() => Woke?.Invoke(Object.Position);
    }
}
