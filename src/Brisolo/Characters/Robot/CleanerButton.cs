/*
 * Shows the time left on the robots' charge and drains it frame by frame, while Open and Close
 * switch the button and the robots together.
 */
namespace Brisolo;

/// <summary>The robots' button at the edge of the screen. They are on the stage, and use up their charge, only while it shows.</summary>
public sealed class CleanerButton : Component
{
    public const string ButtonName = "CleanerButton";

    const int NoTime = -1;

    Label time = null!;
    int shownSeconds = NoTime;

    public static CleanerButton Build(SceneObject column)
    {
        Button button = column.AddHudButton(ButtonName, "IconRobot", CleanerArea.OpenUI);
        button.Object.Active = false;
        return button.Object.Add<CleanerButton>(cleaner => cleaner.time = button.AddCaption());
    }

    public void Open(bool showButton)
    {
        if (Object.Active)
            return;
        SetShown(true);
        if (showButton)
            uiManager.ShowBtn(Object.Get<UiRect>()!);
    }

    public void Close() => SetShown(false);

    protected override void OnFrame()
    {
        // A frame longer than the time left ends at exactly 0, which is what Cleaner.HasCharge
        // tests.
        float left = gameManager.CleanerChargeTimer.Current = Math.Max(gameManager.CleanerChargeTimer.Current - Clock.Delta, 0);
        // Fractions are cut off, so 65.4 counts as 65. The last part of a second gives 0, not
        // NoTime, and the caption is cleared only when the charge is gone.
        int seconds = left > 0 ? (int)left : NoTime;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        time.WriteTimer(seconds == NoTime ? [] : TimerTexts.MinutesAndSeconds(left));
    }

    void SetShown(bool isShown)
    {
        Object.Active = isShown;
        foreach (Cleaner robot in gameManager.CurStage.Cleaner)
            robot.Object.Parent!.Active = isShown;
    }
}
