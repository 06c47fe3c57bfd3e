namespace Brisolo.Content;

/// <summary>Dresses a box. The lid of a closed one lifts on the trigger "IsAppear" and comes down on "IsComplete".</summary>
public static class PackageLook
{
    internal const int Lid = 1;

    const float Seconds = 0.22f;
    const float FoodScale = 0.5f;

    static readonly Vector3[] Places = [new(-0.12f, 0.16f, -0.09f), new(-0.12f, 0.16f, 0.09f), new(0.12f, 0.16f, -0.09f), new(0.12f, 0.16f, 0.09f)];

    static readonly Rig Rig = new(new Bone("Box", null, Vector3.Zero), new Bone("Lid", "Box", new Vector3(0, 0.31f, -0.22f)));

    static readonly AnimationGraph Graph = new AnimationGraph()
        .Trigger("IsAppear")
        .Trigger("IsComplete")
        .Add(new AnimationState("Closed", 1))
        .Add(new AnimationState("Open", 1, (_, pose) => pose.Turn(Lid, -105, 0, 0)))
        .Change("Closed", "Open", Seconds, Condition.On("IsAppear"))
        .Change("Open", "Closed", Seconds, Condition.On("IsComplete"));

    public static MovingLook For(string package) => new(package + "Moving", Rig, Graph);

    /// <summary>Whether a box of that model can be packed before the player's eyes.</summary>
    internal static bool Fits(string model) => Assets.Has<Mesh>(Models.Folder + For(model).Model);

    /// <summary>On events the food travels in open boxes.</summary>
    internal static void Dress(PackageItem box, string model)
    {
        if (box.itemType == ItemType.Package1001)
        {
            box._boxObjects = [Add(box, model + "Open")];
            box.tempItems = [.. Places.Select(place => Add(box, nameof(ItemType.PineappleJuice), place, FoodScale))];
            return;
        }

        box._boxObjects = [Add(box, model), Add(box, model + "Menu")];
        box._animator = For(model).AddTo(new SceneObject("Moving", box.Object, active: false));
    }

    static SceneObject Add(PackageItem box, string model, Vector3 place = default, float size = 1)
    {
        var part = new SceneObject("Part", box.Object) { LocalPosition = place, LocalScale = new Vector3(size) };
        part.Add<ModelView>(view => view.Mesh = Models.Get(model));
        return part;
    }
}
