namespace Brisolo;

/// <summary>
/// Puts up a <see cref="ShowCase"/> when the first counter has its last grade, where the upgrade pad lay. It fills slowly by
/// itself and serves the counter's line, so the cook has something to sell when the counter has run out.
/// </summary>
public sealed class ShowCaseWing : Component
{
    const float SecondsPerDish = 5;

    public ShowCase Display { get; set; } = null!;

    static GameManager Game => Singletons.gameManager;

    protected override void OnStart() => StartRoutine(Run(Game.ZoneCounters[0][0]));

    async Steps Run(Counter counter)
    {
        (Display.Stack.ItemType, Display.customerList) = (counter.ItemTypes[0], counter.Line.Members);
        while (!counter.gradeObjects[^1].ActiveInHierarchy || counter.node.upgradeArea is { IsUpgrade: true })
            await Wait.NextFrame;
        Display.Object.Active = true;
        Common.Helper.CreateAnimation(Content.AppearLook.Of(Display.Object), isCreate: !Game.isLoading);
        StartRoutine(ShutIn.FreePlayer());
        while (true)
        {
            await Yielders.WaitForSeconds(SecondsPerDish);
            Display.SetItemCount(1);
        }
    }
}
