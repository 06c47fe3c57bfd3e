using Vantrel.Statics;

namespace Brisolo;

/// <summary>Shows the buttons whose <see cref="GoalGates"/> are open and hides the others: when a stage opens, and after each goal.</summary>
public sealed class GatedButtons : IFeature
{
    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    public static void ActiveButtons()
    {
        ActiveSkinButton();
        ActiveHrRoomButton(isLoadReward: true);
        ActiveStoreButton();
        ActiveRollingOfferButton();
        Ui.ActiveRouletteBtn(HasTablesFor(RemoteConfig.AB_RL_TC));
        Ui.FeatureButtons.Delivery.Unlock(HasTablesFor(RemoteConfig.AB_DV_TC));
        Ui.FeatureButtons.ShowInvite(Game.Gates.CheckInviteButtonTime);
        Ui.Upgrades.ShowButtons();
        Game.ActiveFocusGoalButton();
    }

    public static void ActiveSkinButton() => GameFeatures.Get<SkinDoor>().ShowButton(Game.Gates.CheckSkinButtonTime || Game.SkinUnlockId.Count > 1);

    /// <param name="isLoadReward">It was there before, and comes without an animation.</param>
    public static void ActiveHrRoomButton(bool isLoadReward)
    {
        if (Game.Gates.CheckHrRoomButtonTime)
            Ui.OpenHrRoomButton(isLoadReward);
        else
            Ui.CloseHrRoomButton();
    }

    void IFeature.OpenStage() => ActiveButtons();

    static void ActiveStoreButton()
    {
        if (Game.Gates.CheckInterstitialTime())
            Ui.OpenStoreButtonUI(isAnimation: Game.IsEndRestore);
    }

    static void ActiveRollingOfferButton()
    {
        if (Game.Gates.CheckRollingOfferButtonTime)
            Ui.OpenRollingOfferButtonUI(isAnimation: Game.IsEndRestore);
        else
            Ui.CloseRollingOfferButton();
    }

    static bool HasTablesFor(string switchKey) => Game.StageId > 0 || Game.TotalActiveTableCount >= switchKey.RemoteConfigAsInt();
}
