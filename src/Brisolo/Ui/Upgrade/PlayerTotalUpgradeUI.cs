using Vantrel.Statics;

namespace Brisolo;

/// <summary>Where the cook buys his total levels.</summary>
public sealed class PlayerTotalUpgradeUI() : UpgradePanel(LocaleKey.UPGRADE_TITLE_PLAYER, "RibbonPurple", SkillTable.Total)
{
    protected override SlotLayout Layout => SlotLayout.Total;
}
