/*
 * Fills a CheatManager with the items of the testers' panel, which CheatView turns into tabs and
 * cards. An entry pairs a name and a description with a delegate, mostly a shortcut on
 * GameManager; those that must parse text or reach other systems use the small methods at the end.
 * Buttons just act, while the slider, the field and the check box pass on a value, and labels are
 * asked for their text repeatedly.
 */
using Vantrel.BuildTools;
using Vantrel.Util;
using Vantrel.Util.Cheat;

namespace Brisolo;

/// <summary>What the testers' panel offers.</summary>
static class CheatList
{
    const int PictureSize = 512;            // pixels

    /// <summary>
    /// CheatView asks for an item's status by group and name, so a name should occur once in its
    /// group. CheatItemView also derives the names of its controls from it, so renaming an item
    /// renames its button.
    /// </summary>
    internal static CheatManager<CheatGroup> Make()
    {
        var cheats = new CheatManager<CheatGroup>("Brisolo", BuildSetting.VERSION);
        // A method given by name binds the gameManager of this moment, while the lambdas further
        // down look it up each time they run.
        cheats.RegisterButton(CheatGroup.Purse, "Money", "10,000 notes.", gameManager.PlayMoneyCheat);
        cheats.RegisterButton(CheatGroup.Purse, "No money", "Empties this restaurant's purse.", gameManager.PlayMoneyClearCheat);
        // Replaces what is in the purse and doesn't add to it: with a money unit of 1, a share of
        // 0.25 sets 2,500.
        cheats.RegisterSlider(
            CheatGroup.Purse, "Set money", "From nothing up to 10,000 notes.", static share => gameManager.Money = (long)(share * Cheats.Money));
        cheats.RegisterButton(CheatGroup.Purse, "Jewels", $"{Cheats.Jewels} jewels.", gameManager.JewelCheat);
        cheats.RegisterButton(CheatGroup.Purse, "No jewels", "Takes all jewels.", gameManager.JewelClearCheat);
        cheats.RegisterButton(CheatGroup.Purse, "Tokens", $"{Cheats.Tokens} tokens.", gameManager.TokenCheat);
        cheats.RegisterButton(CheatGroup.Purse, "No tokens", "Takes all tokens.", gameManager.TokenClearCheat);

        cheats.RegisterButton(CheatGroup.Stage, "Build next", "Builds what the first row of goals offers.", gameManager.CreateFlowObjectForCheat);
        // Needs a lambda, since a method with an optional parameter and a result can't stand in
        // directly for a plain action.
        cheats.RegisterButton(
            CheatGroup.Stage, "Build all", "Builds and upgrades everything, the cheapest first.", static () => gameManager.BuildAllCheat());
        cheats.RegisterButton(CheatGroup.Stage, "Stars", "Fills the last star level.", gameManager.MaxLevelUpCheat);
        cheats.RegisterInputField(CheatGroup.Stage, "Go to", "A restaurant's id: from 0, or 1000 for the island.", GoTo);
        cheats.RegisterLabel(CheatGroup.Stage, "Goals", "How many are reached in each row.", static () => string.Join(' ', gameManager.StageFlowIndex));

        cheats.RegisterButton(CheatGroup.People, "Staff", "Everybody in the staff room comes to work.", static () => gameManager.StaffCheat());
        // Any grade but 0 draws a legend. Nothing happens while StaffManager is off.
        cheats.RegisterButton(CheatGroup.People, "Legend", "Draws one, where staff is drawn.", static () => gameManager.DrawCheat(grade: 1));
        cheats.RegisterButton(CheatGroup.People, "Boosts", "Starts all timed boosts.", static () => gameManager.AllBoostsCheat());
        cheats.RegisterButton(CheatGroup.People, "Trouble", "Makes both troubles due.", gameManager.TroubleCheat);
        cheats.RegisterButton(CheatGroup.People, "Phone order", "Calls the rider.", static () => gameManager.PhoneOrderCheat());
        cheats.RegisterButton(CheatGroup.People, "Quests", "One of everything that the quests of the day count.", gameManager.RollingQuestCheat);

        // Each press adds one to the count that the next label shows.
        cheats.RegisterButton(CheatGroup.Game, "Next day", "As if the player had been away.", gameManager.SetCheatDay);
        cheats.RegisterLabel(CheatGroup.Game, "Day", "How far the calendar is ahead.", static () => $"+{gameManager.CheatDay}");
        cheats.RegisterLabel(CheatGroup.Game, "Breaks", "Interstitials in this round of ten, and so far.", TellBreaks);
        // Turns 0 into 1 and 1 into 0; the next label shows the result.
        cheats.RegisterButton(CheatGroup.Game, "Other no-ads group", "Turns the switch AB_NOADS over.", gameManager.NoAdsABCheat);
        cheats.RegisterLabel(CheatGroup.Game, "No-ads group", "The switch AB_NOADS.", static () => $"{gameManager.Switches.ABNoAds}");
        cheats.RegisterButton(CheatGroup.Game, "Wheel", "Brings the usual wheel back.", gameManager.ResetRoulette_Cheat);
        cheats.RegisterButton(CheatGroup.Game, "Tutorials", "Each plays again.", gameManager.ForgetTutorialsCheat);
        cheats.RegisterButton(CheatGroup.Game, "Publisher", "The window with its switch for all adverts.", OpenPublishersTools);
        cheats.RegisterCheckBox(CheatGroup.Game, "Screen log", "The developers' lines in the top left corner.", ShowScreenLog);
        cheats.RegisterButton(CheatGroup.Game, "Frame rate", "Adds its line to the screen log.", gameManager.FrameRateCheat);
        cheats.RegisterButton(CheatGroup.Game, "Picture", "Writes Pictures/Scene.png beside the saves.", SavePicture);
        return cheats;
    }

    static void GoTo(string text)
    {
        // Letters and empty text fail to parse, and an id without a layout is turned down, so a
        // change is asked for only where there is something to build.
        if (int.TryParse(text, out int stageId) && Content.StageLayouts.Has(stageId))
            gameManager.StageChangeCheat(stageId);
    }

    /// <summary>
    /// The counts come from two places, the first from the game's breaks and the second from the
    /// stage analytics: "3, 23" means three in this round.
    /// </summary>
    static string TellBreaks() => $"{gameManager.Breaks.interstitialCount}, {AnalyticsForStageData.GetInterstitialCount()}";

    static void OpenPublishersTools() => uiManager.Windows.Open<Rv.ToolsPopUp>();

    static void ShowScreenLog(bool isOn)
    {
        ScreenLogPrinter.Instance.UseDebugLogScreen = isOn;
        // Written on each change of the check box, also when the log is switched off.
        ScreenLogPrinter.Instance.GetPrinterHandler("Version").Log = BuildSetting.VERSION;
    }

    static void SavePicture() => ScreenShotUtil.SaveScene(Storage.PathOf("Pictures"), "Scene", Camera.Main, PictureSize);
}
