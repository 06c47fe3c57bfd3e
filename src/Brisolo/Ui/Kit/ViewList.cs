namespace Brisolo;

/// <summary>Shows a view for each of some things, such as the cards of a list. Views are built when first needed, and used again.</summary>
public sealed class ViewList<TView>(SceneObject parent, Func<SceneObject, TView> build)
    where TView : Component
{
    readonly List<TView> views = [];

    public IEnumerable<TView> Shown => views.Where(static view => view.Object.Active);

    public void Show<TThing>(IEnumerable<TThing> things, Action<TView, TThing> fill)
    {
        int count = 0;
        foreach (TThing thing in things)
            fill(ShowAt(count++), thing);
        HideFrom(count);
    }

    /// <summary>For whoever fills the views himself, from the first on.</summary>
    public TView ShowAt(int index)
    {
        if (index == views.Count)
            views.Add(build(parent));
        views[index].Object.Active = true;
        return views[index];
    }

    public void HideFrom(int index)
    {
        for (; index < views.Count; index++)
            views[index].Object.Active = false;
    }
}
