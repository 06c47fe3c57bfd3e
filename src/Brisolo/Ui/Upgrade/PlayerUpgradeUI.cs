using Vantrel.Statics;

namespace Brisolo;

/// <summary>Where the cook gets better in this restaurant.</summary>
public sealed class PlayerUpgradeUI() : UpgradePanel(LocaleKey.UPGRADE_TITLE_PLAYER, "RibbonRed", SkillTable.Player);
