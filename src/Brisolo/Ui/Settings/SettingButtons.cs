namespace Brisolo;

/// <summary>The gear at the top of the right column and, for testers only, the wrench below it.</summary>
sealed class SettingButtons : IFeature
{
    SceneObject? toggleCheat;

    void IFeature.EnterStage()
    {
        if (toggleCheat == null)
        {
            toggleCheat = uiManager.Places.Right.AddHudButton("CheatButton", "IconWrench", ToggleCheat, worksOnTour: true).Object;
            uiManager.Places.Right.AddHudButton("SettingButton", "IconGear", uiManager.OnClickSettingButton, worksOnTour: true).Object.SiblingIndex = 0;
        }

        toggleCheat.Active = Rv.GameTest.isEnabled;
    }

    static void ToggleCheat()
    {
        if (uiManager.Windows.IsOpen<CheatView>())
            uiManager.Windows.Close<CheatView>();
        else
            uiManager.Windows.Open<CheatView>();
    }
}
