namespace Brisolo;

/// <summary>The gear at the top of the right column and, for testers only, the wrench below it.</summary>
sealed class SettingButtons : IFeature
{
    SceneObject? toggleCheat;

    static UIManager Ui => Singletons.uiManager;

    void IFeature.EnterStage()
    {
        if (toggleCheat == null)
        {
            toggleCheat = Ui.Places.Right.AddHudButton("CheatButton", "IconWrench", ToggleCheat).Object;
            Ui.Places.Right.AddHudButton("SettingButton", "IconGear", Ui.OnClickSettingButton).Object.SiblingIndex = 0;
        }

        toggleCheat.Active = Rv.GameTest.isEnabled;
    }

    static void ToggleCheat()
    {
        if (Ui.Windows.IsOpen<CheatView>())
            Ui.Windows.Close<CheatView>();
        else
            Ui.Windows.Open<CheatView>();
    }
}
