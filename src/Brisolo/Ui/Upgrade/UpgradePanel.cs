/*
 * Builds the slots once and binds them to the zone and layout each time the panel opens, so Zone
 * must be set before OnOpen. A finished attempt in one slot, or a change of jewels, refreshes them
 * all and the red dots.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A sheet with a <see cref="SkillSlot"/> for each skill of a table. The cook walks on beside it.</summary>
public abstract class UpgradePanel(string titleKey, string ribbon, IReadOnlyList<Skill> skills) : Window
{
    const float Width = 680;
    const float SlotGap = 10;

    SkillSlot[] slots = [];

    /// <summary>Whose workers are meant.</summary>
    public Zone Zone { get; set; }

    protected virtual SlotLayout Layout => SlotLayout.Usual;

    protected override void Build() => AddPages(AddFrame(titleKey.Locale(), ribbon, width: Width));

    protected virtual void AddPages(SceneObject body) => AddSlots(body, skills);

    protected void AddSlots(SceneObject page, IReadOnlyList<Skill> sold)
    {
        SceneObject row = page.AddRow("Slots", gap: SlotGap);
        // Appends, so a panel with tabs can call this once for each page and still have all its
        // slots opened and refreshed together.
        slots = [.. slots, .. sold.Select(skill => new SkillSlot(row, skill, Refresh))];
    }

    protected override void OnOpen()
    {
        Rv.AD.CloseHutui();
        Array.ForEach(slots, slot => slot.Open(Zone, Layout));
        // Removing first keeps a single subscription if the panel is opened again without a close.
        gameManager.JewelChange -= Refresh;
        gameManager.JewelChange += Refresh;
    }

    protected override void OnClose() => gameManager.JewelChange -= Refresh;

    void Refresh()
    {
        Array.ForEach(slots, static slot => slot.Refresh());
        uiManager.Upgrades.ShowRedDots();
    }
}
