using Vantrel.Statics;

namespace Brisolo;

/// <summary>Shows the buttons whose <see cref="GoalGates"/> are open and hides the others: when a stage opens, and after each goal.</summary>
public sealed class GatedButtons : IFeature
{
    public static void ActiveButtons()
    {
        // In the order in which a player earns them, so that none changes its place over night.
        ActiveHrRoomButton(isLoadReward: true);
        ActiveSkinButton();
        ActiveStoreButton();
        ActiveRollingOfferButton();
        uiManager.ActiveRouletteBtn(HasTablesFor(RemoteConfig.AB_RL_TC));
        uiManager.FeatureButtons.Delivery.Unlock(HasTablesFor(RemoteConfig.AB_DV_TC));
        uiManager.FeatureButtons.ShowInvite(gameManager.Gates.CheckInviteButtonTime);
        uiManager.Upgrades.ShowButtons();
        gameManager.ActiveFocusGoalButton();
    }

    public static void ActiveSkinButton() =>
        GameFeatures.Get<SkinDoor>().ShowButton(gameManager.Gates.CheckSkinButtonTime || gameManager.SkinUnlockId.Count > 1);

    /// <param name="isLoadReward">It was there before, and comes without an animation.</param>
    public static void ActiveHrRoomButton(bool isLoadReward)
    {
        if (gameManager.Gates.CheckHrRoomButtonTime)
            uiManager.OpenHrRoomButton(isLoadReward);
        else
            uiManager.CloseHrRoomButton();
    }

    void IFeature.OpenStage() => ActiveButtons();

    static void ActiveStoreButton()
    {
        if (gameManager.Gates.CheckInterstitialTime())
            uiManager.OpenStoreButtonUI(isAnimation: gameManager.IsEndRestore);
    }

    static void ActiveRollingOfferButton()
    {
        if (gameManager.Gates.CheckRollingOfferButtonTime)
            uiManager.OpenRollingOfferButtonUI(isAnimation: gameManager.IsEndRestore);
        else
            uiManager.CloseRollingOfferButton();
    }

    static bool HasTablesFor(string switchKey) => gameManager.StageId > 0 || gameManager.TotalActiveTableCount >= switchKey.RemoteConfigAsInt();
}
