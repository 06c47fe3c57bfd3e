namespace Brisolo.Content;

/// <summary>How a thing comes into the world when "Create" is set: it grows past its size and settles.</summary>
public static class AppearLook
{
    const string Name = "Look";
    const float Seconds = 0.55f;

    static readonly AnimationGraph Graph = GraphOf(Grow);
    static readonly AnimationGraph LandGraph = GraphOf(Rise);

    /// <summary>The part of a thing that grows. Everything one sees of it belongs below, and nothing that others stand or walk on.</summary>
    public static SceneObject AddTo(SceneObject thing)
    {
        var look = new SceneObject(Name, thing);
        look.Add<Animator>(animator => animator.Graph = Graph);
        return look;
    }

    /// <summary>What lets a thing grow that was built this way.</summary>
    public static Animator? Of(SceneObject thing) => thing.Find(Name)?.Get<Animator>();

    /// <summary>Lets a piece of land come up out of the ground, wherever its middle is.</summary>
    public static void AddToLand(SceneObject land)
    {
        land.Add<Animator>(animator => animator.Graph = LandGraph);
        land.Add<DitrictionAnimatorController>();
    }

    static AnimationGraph GraphOf(Action<SceneObject, float> act) => new AnimationGraph()
        .Add(new AnimationState("Idle", 1))
        .Add(new AnimationState("Create", Seconds) { Loops = false, Act = act })
        .Change("Idle", "Create", 0, Condition.On("Create"))
        .Change("Create", "Idle", 0, Condition.Off("Create"));

    static void Rise(SceneObject land, float seconds) => land.LocalScale = new Vector3(1, Easing.At(Ease.OutBack, Math.Min(seconds / Seconds, 1)), 1);

    // Height swings against width, as if the thing were soft.
    static void Grow(SceneObject thing, float seconds)
    {
        float share = Math.Min(seconds / Seconds, 1);
        float size = Easing.At(Ease.OutBack, share);
        float wobble = 0.22f * (1 - share) * MathF.Sin(share * 3 * MathF.PI);
        thing.LocalScale = share >= 1 ? Vector3.One : new Vector3(size * (1 - wobble), size * (1 + wobble), size * (1 - wobble));
    }
}
