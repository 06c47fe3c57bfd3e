using Vantrel.Util.Cheat;

namespace Brisolo;

/// <summary>The developers' shortcuts, a tab for each group, for testers who have no script. Players never get the button that opens it.</summary>
public sealed class CheatView : Window
{
    const float Width = 690;
    const float ListHeight = 740;

    Tabs tabs = null!;

    public override void FillWithSample() => tabs.Choose(Enum.GetValues<CheatGroup>().Length);

    protected override void Build()
    {
        CheatManager<CheatGroup> cheats = CheatList.Make();
        tabs = new Tabs(AddFrame("Test", "RibbonRed", width: Width));
        foreach (string group in cheats.Groups)
        {
            SceneObject page = tabs.AddList($"Cheat{group}", group, ListHeight);
            foreach (CheatItem item in cheats.ItemsOf(group))
                CheatItemView.Build(page, item, cheats.GetStatus(group, item.Name));
        }

        tabs.Choose(cheats.SelectedGroup);
        tabs.Changed += chosen => cheats.SelectedGroup = chosen;
    }
}
