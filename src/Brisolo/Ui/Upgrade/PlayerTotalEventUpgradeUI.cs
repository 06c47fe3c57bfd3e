using Vantrel.Statics;

namespace Brisolo;

/// <summary>The one panel of an event, with a tab for the cook and one for the workers. An office opens it with its own tab alone.</summary>
public sealed class PlayerTotalEventUpgradeUI() : UpgradePanel(LocaleKey.Upgrade, "RibbonPurple", SkillTable.Total)
{
    public const int PlayerPage = 0;
    public const int WorkerPage = 1;

    Tabs tabs = null!;

    protected override SlotLayout Layout => SlotLayout.Total;

    /// <summary>Without a page it offers both, the cook's in front.</summary>
    public void Fill(Zone zone, int? onlyPage)
    {
        Zone = zone;
        tabs.Offer(onlyPage);
    }

    protected override void AddPages(SceneObject body)
    {
        tabs = new Tabs(body);
        base.AddPages(tabs.Add("Player", LocaleKey.UPGRADE_TITLE_PLAYER.Locale()));
        AddSlots(tabs.Add("Workers", LocaleKey.UPGRADE_TITLE_WORKER.Locale()), SkillTable.Workers);
    }
}
