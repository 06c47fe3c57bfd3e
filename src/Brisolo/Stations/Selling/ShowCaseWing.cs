namespace Brisolo;

/// <summary>
/// Puts up a <see cref="ShowCase"/> when the first counter has its last grade, where the upgrade pad lay. It fills slowly by
/// itself and serves the counter's line, so the cook has something to sell when the counter has run out.
/// </summary>
public sealed class ShowCaseWing : Component
{
    const float SecondsPerDish = 5;

    public ShowCase Display { get; set; } = null!;

    protected override void OnStart() => StartRoutine(Run());

    async Steps Run()
    {
        while (!Display.IsEarned)
            await Wait.NextFrame;
        Display.Object.Active = true;
        Common.Helper.CreateAnimation(Content.AppearLook.Of(Display.Object), isCreate: !gameManager.isLoading);
        StartRoutine(ShutIn.FreePlayer());
        while (true)
        {
            await Yielders.WaitForSeconds(SecondsPerDish);
            Display.Stack.Fill(1);
        }
    }
}
