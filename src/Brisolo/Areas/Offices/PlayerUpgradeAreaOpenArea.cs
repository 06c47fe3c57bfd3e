namespace Brisolo;

/// <summary>Builds the office where the player buys his upgrades.</summary>
public sealed class PlayerUpgradeAreaOpenArea : OfficePad
{
    public PlayerUpgradeArea playerUpgradeArea = null!;

    protected override PayRules Rules { get; } =
        new() { Hold = PayHold.Never, Guide = [GuideIndex.Open_UpgradeOffice], Report = "Create_PlayerOffice_Stage_{0}" };

    protected override Office Office => playerUpgradeArea;
}
