namespace Brisolo.Content;

/// <summary>A model with parts that move: the mesh, the joints its parts hang on, and what sets them going.</summary>
public sealed record MovingLook(string Model, Rig Rig, AnimationGraph Graph)
{
    /// <summary>What rises from it while it works.</summary>
    public string? Effect { get; init; }

    /// <summary>For machines: they stand still until "On" is set, and work in rounds of so many seconds.</summary>
    internal static AnimationGraph WorkWhileOn(float round, Clip work) => new AnimationGraph()
        .Add(new AnimationState("Off", 1))
        .Add(new AnimationState("On", round, work))
        .Change("Off", "On", 0.2f, Condition.On("On"))
        .Change("On", "Off", 0.3f, Condition.Off("On"));

    /// <summary>Gives an object this look. What it does is up to the animator.</summary>
    public Animator AddTo(SceneObject thing)
    {
        Animator animator = thing.GetOrAdd<Animator>();
        animator.Graph = Graph;
        PersonView view = thing.GetOrAdd<PersonView>();
        (view.Body, view.Rig, view.Animator) = (Models.Get(Model), Rig, animator);
        return animator;
    }
}
