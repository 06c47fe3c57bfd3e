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
        {
            if (count == views.Count)
                views.Add(build(parent));
            views[count].Object.Active = true;
            fill(views[count++], thing);
        }

        foreach (TView unused in views.Skip(count))
            unused.Object.Active = false;
    }
}
