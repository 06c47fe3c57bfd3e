namespace Brisolo.Content;

/// <summary>A model with parts that move: the mesh, the joints its parts hang on, and what sets them going.</summary>
public sealed record MovingLook(string Model, Rig Rig, AnimationGraph Graph)
{
    /// <summary>Gives an object this look. What it does is up to the animator.</summary>
    public Animator AddTo(SceneObject thing, Theme? theme = null)
    {
        Animator animator = thing.GetOrAdd<Animator>();
        animator.Graph = Graph;
        PersonView view = thing.GetOrAdd<PersonView>();
        (view.Body, view.Rig, view.Animator) = (ThemedModels.Get(Model, theme), Rig, animator);
        return animator;
    }
}
