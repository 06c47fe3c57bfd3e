using Vantrel.Statics;

namespace Brisolo;

/// <summary>Where the workers of a zone are hired and trained.</summary>
public sealed class WorkerUpgradeUI() : UpgradePanel(LocaleKey.UPGRADE_TITLE_WORKER, "RibbonBlue", SkillTable.Workers);
