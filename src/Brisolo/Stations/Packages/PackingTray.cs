namespace Brisolo;

/// <summary>The place on a packing table where a box stands open, and the food that lies in it so far.</summary>
public sealed class PackingTray(SceneObject place) : Taker
{
    const float SecondsToUnfold = 0.25f;
    const float FoodScale = 0.68f;

    /// <summary>While it is packed a box is larger, so that one sees what goes in.</summary>
    static readonly Vector3 OpenScale = new(1.8f, 1.35f, 1.8f);

    /// <summary>The lid opens away from the camera.</summary>
    static readonly Quaternion LidAside = Turns.FromAngles(0, -90, 0);

    static readonly Vector3[] trayPosition = [new(-0.17f, 0.14f, -0.21f), new(-0.17f, 0.14f, 0.21f), new(0.17f, 0.14f, -0.21f), new(0.17f, 0.14f, 0.21f)];

    public SceneObject Place => place;

    /// <summary>The open box; null between two boxes.</summary>
    public PackageItem? coffeeTray { get; private set; }

    /// <summary>The food that has landed, in the order of its places.</summary>
    public List<Item> TempItem { get; } = new(PackageItem.PACKAGING_MAX_STEP);

    /// <summary>Every place is taken, if only by something that is still in the air.</summary>
    public bool IsFull => packageStep == trayPosition.Length;

    public bool IsPacked => TempItem.Count == trayPosition.Length;

    int packageStep => TempItem.Count + Coming.Count;

    public override int RoomFor(ItemType kind) => trayPosition.Length - packageStep;

    public int CountOf(ItemType kind) => TempItem.CountOf(kind) + CountComing(kind);

    /// <summary>Puts up a box, unless one stands here.</summary>
    public void Open(ItemType kind)
    {
        if (coffeeTray != null)
            return;
        SceneObject box = objectPoolManager.PopFromPool(kind);
        box.SetParent(place, keepWorldPose: false);
        (box.LocalPosition, box.Rotation, box.LocalScale) = (default, LidAside, Vector3.Zero);
        box.TweenScale(OpenScale, SecondsToUnfold).Ease(Ease.OutBack);
        coffeeTray = box.Get<PackageItem>()!;
        coffeeTray.PlayOpenAnimation();
    }

    /// <summary>The food turns into a packed box and that sets off, in one step: a save finds either the one or the other.</summary>
    public void SendBox(Taker to, Action<Item> landed)
    {
        PackageItem box = coffeeTray!;
        box.Pack(TempItem);
        TempItem.Clear();
        coffeeTray = null;
        box.LetGo();
        to.Catch(box, landed: landed);
        box.Object.LocalScale = OpenScale;
        box.Object.TweenScale(Vector3.One, Item.FlightSeconds);
    }

    /// <summary>Gives box and food back to the pool.</summary>
    public void Empty()
    {
        PutAwayComing();
        TempItem.ForEach(food => food.PutAwayFrom(place));
        TempItem.Clear();
        coffeeTray?.PutAwayFrom(place);
        coffeeTray = null;
    }

    protected override Landing Aim(Item item)
    {
        item.Object.TweenScale(new Vector3(FoodScale), Item.FlightSeconds);
        return new Landing(trayPosition[packageStep], On: place);
    }

    protected override void Receive(Item item) => TempItem.Add(item);
}
