/*
 * Opens one of two upgrade panels, chosen by the stage, when Office welcomes the cook; leaving
 * calls both closers whatever the stage.
 */
namespace Brisolo;

/// <summary>The cook's own office.</summary>
public sealed class PlayerUpgradeArea : Office
{
    public override void OpenUI()
    {
        if (gameManager.IsEventStage())
            uiManager.PlyerEventUpgradeUIOpen(Zone.Zone_1);
        else
            uiManager.PlayerUpgradeUIOpen();
    }

    public override void CloseUI()
    {
        uiManager.PlayerTotalUpgradeUIClose();
        uiManager.PlayerUpgradeUIClose();
    }
}
