namespace Brisolo;

/// <summary>Builds the office where staff is hired and trained.</summary>
public sealed class HRUpgradeAreaOpenArea : OfficePad
{
    public HRUpgradeArea hrUpgradeArea = null!;

    protected override PayRules Rules { get; } = new() { Hold = PayHold.Never, Guide = [GuideIndex.Open_HROffice], Report = "Create_HROffice_Stage_{0}" };

    protected override Office Office => hrUpgradeArea;
}
