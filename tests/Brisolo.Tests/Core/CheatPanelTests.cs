/*
 * Drives the cheat panel as a tester would, through named buttons and keys, and checks the
 * registry behind it directly. The panel test starts the game twice on one save folder, since the
 * typed stage number has to outlast the change of restaurant. The registry test needs no game and
 * works on a CheatManager of its own.
 */
using Brisolo.Tests.Save;
using Brisolo.Tests.Shop;
using Vantrel.Util.Cheat;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Core;

public sealed class CheatPanelTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_tester_presses_types_and_finds_the_panel_as_he_left_it()
    {
        Open();
        Assert.False(Scenes.FindObject("CheatButton") is { ActiveInHierarchy: true });

        BeginAsTester();
        Press("CheatPurseTab", "CheatJewelsButton", "CheatGameTab", "CheatNextdayButton");
        GameLoop.RunSeconds(0.3f);
        Assert.Equal(10, Game.Jewel);
        Assert.Contains(Scenes.Find<CheatView>()!.Object.GetAllInChildren<Label>(), label => label.Text == "+1");
        Press("CheatStageTab", "CheatGotoField");
        // The 7 is taken back by the backspace, so the field holds 2, the stage that is waited for
        // below.
        Array.ForEach([Key.Digit7, Key.Backspace, Key.Digit2], Keys.Tap);
        Press("CheatGotoButton");
        RunUntil(() => Game.StageId == 2);

        BeginAsTester();
        Assert.Equal("2", Scenes.FindObject("CheatGotoField")!.GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void A_name_counts_once_in_its_group_and_a_status_that_makes_no_sense_runs_nothing()
    {
        var cheats = new CheatManager<CheatGroup>("Game", "1");
        List<bool> calls = [];
        Assert.Equal(3, cheats.RegisterCheckBox(CheatGroup.Game, "Log", "", calls.Add));
        Assert.Equal(4, cheats.RegisterCheckBox(CheatGroup.Purse, "Log", "", calls.Add));
        // The same name may stand in two groups, but a repeat within one group gives -1 and logs
        // an error with group and name.
        Assert.Equal(-1, cheats.RegisterCheckBox(CheatGroup.Game, "Log", "", calls.Add));
        ErrorLog.Expect("groupType(Game)Name(Log)");

        cheats.ItemsOf("Game")[0].OnExecute("TRUE");
        cheats.ItemsOf("Game")[0].OnExecute("perhaps");
        ErrorLog.Expect("bool");
        Assert.Equal([true], calls);
        // A status that is no bool calls nothing, yet it is kept as the text of the item. The item
        // of the same name in the other group stays empty.
        Assert.Equal(("perhaps", ""), (cheats.GetStatus("Game", "Log"), cheats.GetStatus("Purse", "Log")));
    }

    static void Press(params string[] controls) => Array.ForEach(controls, Shopper.Press);

    void BeginAsTester()
    {
        Begin(folder.Path);
        // The button is not active after a normal start, as the first test checks, so it is
        // switched on by hand before it is pressed.
        Singletons.uiManager.Places.Right.Find("CheatButton")!.Active = true;
        Press("CheatButton");
    }
}
