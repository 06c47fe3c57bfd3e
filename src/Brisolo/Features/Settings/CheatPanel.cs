/*
 * Offers shortcuts for testing as a grid of buttons over a line that tells the state of the day.
 * Build makes one button for each entry of Shortcuts, so a new cheat needs no more than an entry
 * there.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The developers' shortcuts as buttons, for testers who have no script. Players never get the button that opens it.</summary>
public sealed class CheatPanel : Window
{
    static readonly Vector2 ButtonSize = new(280, 72);

    /// <summary>
    /// The name is the label and, without its spaces, part of the button's object name: "No money"
    /// gives CheatNomoneyButton.
    /// </summary>
    static readonly (string Name, Action Cheat)[] Shortcuts =
    [
        ("Money", static () => Game.PlayMoneyCheat()),
        ("No money", static () => Game.PlayMoneyClearCheat()),
        ("Jewels", static () => Game.JewelCheat()),
        ("Tokens", static () => Game.TokenCheat()),
        ("Build next", static () => Game.CreateFlowObjectForCheat()),
        ("Stars", static () => Game.MaxLevelUpCheat()),
        ("Boosts", static () => Game.AllBoostsCheat()),
        ("Quests", RollingQuestCheat),
        ("Next day", static () => Game.SetCheatDay()),
        ("Tutorials", static () => Game.ForgetTutorialsCheat()),
    ];

    Label day = null!;

    /// <summary>One of everything that the quests of the day count.</summary>
    public static void RollingQuestCheat()
    {
        // Total has to stay the last value of the enum. RollingQuestManager counts just the kind
        // of its current quest, so at most one of these calls moves it.
        for (ERollingQuestType type = 0; type < ERollingQuestType.Total; type++)
            RollingQuestEventTrigger.EventOccurred(type, 1);
    }

    protected override void Build()
    {
        SceneObject body = AddFrame("Test", "RibbonRed");
        SceneObject grid = body.AddGrid("Shortcuts", ButtonSize.X, ButtonSize.Y);
        // The joined action runs the cheat first and OnOpen after it, so the line below shows the
        // new state.
        foreach ((string name, Action cheat) in Shortcuts)
            grid.AddButton($"Cheat{name.Replace(" ", "", StringComparison.Ordinal)}Button", ButtonColor.White, name, width: ButtonSize.X, height: ButtonSize.Y).OnClick(cheat + OnOpen);
        day = body.AddLabel("Day", "", TextSizes.Small).Soft();
    }

    protected override void OnOpen() => day.Text = $"Day +{Game.CheatDay}, interstitials {AnalyticsForStageData.GetInterstitialCount()}";
}
