using Brisolo.Content;
using Brisolo.Shop;
using Vantrel.Statics;

namespace Rv;

/// <summary>Asks whether the player really wants to leave.</summary>
public sealed class ExitDialog : Window
{
    const float PortraitSize = 200;

    Image cook = null!;
    Label text = null!;
    EventOverNotice eventIsOver = null!;
    SceneObject boostsEnd = null!;
    SceneObject orderEnds = null!;

    /// <summary>The player knows what he loses by leaving now.</summary>
    internal bool HasWarned => IsOpen && (IsLeaving || !Storage.CanSave);

    static bool IsLeaving => GameExitManager.inst.IsLeaving;

    static bool IsAnyBoostRunning => Array.Exists(BoostKind.All, static kind => kind.Current.IsRunning)
        || gameManager.Segway.Trial.IsRunning || VideoItem.Gifts.Any(static gift => gift.IsRunning);

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.EXIT_TITLE.Locale(), hasCross: false, width: 560);
        cook = body.AddBust("Cook", "IconCook", PortraitSize);
        text = body.AddParagraph("Text", "");
        eventIsOver = new EventOverNotice(body);
        boostsEnd = body.AddParagraph("BoostsEnd", LocaleKey.EXIT_BOOSTS.Locale(), TextSizes.Small).Soft().Object;
        orderEnds = body.AddParagraph("OrderEnds", LocaleKey.EXIT_ORDER.Locale(), TextSizes.Small).Soft().Object;
        SceneObject answers = body.AddRow("Answers");
        answers.AddButton("LeaveButton", ButtonColor.Red, LocaleKey.EXIT_LEAVE.Locale()).OnClick(GameExitManager.inst.OnSureBtnClick).Object.Wide();
        CloseButton = answers.AddButton("StayButton", ButtonColor.Green, LocaleKey.EXIT_STAY.Locale()).OnClick(GameExitManager.inst.OnCancleBtnClick);
        CloseButton.Object.Wide();
    }

    protected override void OnOpen()
    {
        cook.Picture = Outfits.CloseUpOf(skinManager.SelectedSkinIndex);

        // These are not saved, also boosts that were won as a prize.
        boostsEnd.Active = IsAnyBoostRunning;
        orderEnds.Active = phoneOrderManager.IsUnfinished;
        eventIsOver.Show(EventDoor.IsLastVisit);

        // Whether the progress can be saved is certain only once that was tried.
        Storage.Save();
        TellWhetherSaved();
    }

    protected override void OnFrame()
    {
        TellWhetherSaved();

        // What is kept is enough: the last save comes after it. On a slow disk a new one would never be done in time.
        if (IsLeaving && Storage.IsKept)
            Platform.ApplicationExit();
    }

    void TellWhetherSaved()
    {
        string key = IsLeaving && !Storage.IsStopped ? LocaleKey.EXIT_SAVING
            : Storage.CanSave ? LocaleKey.EXIT_TEXT
            : LocaleKey.EXIT_UNSAVED;
        text.Text = key.Locale();

        // Nobody is welcome back to an event that is over.
        text.Object.Active = key != LocaleKey.EXIT_TEXT || !EventDoor.IsLastVisit;
    }
}
