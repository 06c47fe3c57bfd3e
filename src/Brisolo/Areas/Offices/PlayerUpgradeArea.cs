namespace Brisolo;

/// <summary>The cook's own office.</summary>
public sealed class PlayerUpgradeArea : Office
{
    public override void OpenUI()
    {
        if (Game.IsEventStage())
            Ui.PlyerEventUpgradeUIOpen(Zone.Zone_1);
        else
            Ui.PlayerUpgradeUIOpen();
    }

    public override void CloseUI()
    {
        Ui.PlayerTotalUpgradeUIClose();
        Ui.PlayerUpgradeUIClose();
    }
}
