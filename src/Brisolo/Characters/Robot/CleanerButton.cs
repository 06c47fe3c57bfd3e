namespace Brisolo;

/// <summary>The robots' button at the edge of the screen. They are on the stage, and use up their charge, only while it shows.</summary>
public sealed class CleanerButton : Component
{
    public const string ButtonName = "CleanerButton";

    Label time = null!;
    int shownSeconds = -1;

    public static CleanerButton Build(SceneObject column)
    {
        Button button = column.AddHudButton(ButtonName, "IconRobot", CleanerArea.OpenUI, worksOnTour: true);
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
        float left = gameManager.CleanerChargeTimer.Current = Math.Max(gameManager.CleanerChargeTimer.Current - Clock.Delta, 0);
        if ((int)left == shownSeconds)
            return;
        shownSeconds = (int)left;
        time.WriteTimer(left > 0 ? TimerTexts.MinutesAndSeconds(left) : []);
    }

    void SetShown(bool isShown)
    {
        Object.Active = isShown;
        foreach (Cleaner robot in gameManager.CurStage.Cleaner)
            robot.Object.Parent!.Active = isShown;
    }
}
