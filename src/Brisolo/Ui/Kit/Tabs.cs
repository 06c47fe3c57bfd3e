namespace Brisolo;

/// <summary>A row of buttons in a column, and below it the page of the one that is chosen: at first the first.</summary>
public sealed class Tabs(SceneObject column)
{
    const float Height = 72;

    readonly SceneObject row = column.AddRow("Tabs", gap: Layouts.Gap / 2);
    readonly List<(Button Tab, SceneObject Page)> pages = [];

    public event Action<int>? Changed;

    public int Chosen { get; private set; }

    /// <summary>Adds a tab, and gives its page: a column.</summary>
    public SceneObject Add(string name, string text) => Add(name, text, column.AddColumn($"{name}Page"));

    /// <summary>Adds a tab whose page scrolls, see <see cref="Layouts.AddList"/>.</summary>
    public SceneObject AddList(string name, string text, float height = 0)
    {
        SceneObject list = column.AddList($"{name}Page", height);
        Add(name, text, list.Parent!);
        return list;
    }

    public void Choose(int index)
    {
        Chosen = index;
        Show();
        Changed?.Invoke(index);
    }

    /// <summary>Shows one tab alone, or all again, and chooses the first that shows.</summary>
    public void Offer(int? only)
    {
        for (int i = 0; i < pages.Count; i++)
            pages[i].Tab.Object.Active = i == (only ?? i);
        Choose(only ?? 0);
    }

    SceneObject Add(string name, string text, SceneObject page)
    {
        int index = pages.Count;
        pages.Add((row.AddButton($"{name}Tab", ButtonColor.White, text, height: Height).OnClick(() => Choose(index)), page));
        pages[index].Tab.Object.Wide();
        Show();
        return page;
    }

    void Show()
    {
        for (int i = 0; i < pages.Count; i++)
        {
            pages[i].Page.Active = i == Chosen;
            pages[i].Tab.Colored(i == Chosen ? ButtonColor.Purple : ButtonColor.White);
        }
    }
}
