/*
 * Shows a row of stage buttons at the foot of the map and a counter of open restaurants. The
 * constructor builds one stop per stage, and Show and StageProgressBarChange later repaint those
 * stops in place. Show sets pictures, locks and the counter from the pins, while
 * StageProgressBarChange sets colours and money notes for one purse.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>All restaurants in a row at the foot of the map, and how many of them are the player's. A press on one leads to it.</summary>
sealed class StageRoute
{
    const float StopSize = 62;
    const float Gap = 5;
    const float Height = 86;
    const float Margin = 18;
    const float BesideCloseButton = 124;

    /// <summary>How far up a wide screen the row reaches, with its gap.</summary>
    internal const float WideTop = (2 * Margin) + (LargerWhenWide.WideScale * Height);

    static readonly Color SharesPurse = "#FFE48A";

    /// <summary>
    /// Filled in order from stage 0, so the index of a stop is its stage id.
    /// </summary>
    readonly List<(Button Button, Image Ground, Image Store, SceneObject Lock, Image Note)> stops = [];
    readonly Label openStageCountText;

    internal StageRoute(SceneObject screen, int stages, Action<int> chosen)
    {
        // Each stop takes its size and a gap, and one margin is added: 10 stages give 10 * 67 + 18
        // = 688.
        Row = screen.AddPanel("Route", "Pill").Rect.Pin(Anchor.Bottom, 0, Margin).Sized((stages * (StopSize + Gap)) + Margin, Height).Object;
        Row.Add<RowLayout>().Spacing = Gap;
        Row.Add<LargerWhenWide>();
        foreach (int stageId in Enumerable.Range(0, stages))
        {
            Image ground = Row.AddPanel($"Stage{stageId + 1}Stop", "Plate");
            SceneObject stop = ground.Rect.Sized(StopSize, StopSize).Object;
            Image store = stop.AddPicture("Store", Miniatures.PictureOf(stageId), StopSize - Gap);
            SceneObject closed = stop.AddPicture("Closed", "IconLock", 0.42f * StopSize).Rect.Pin(Anchor.BottomRight, -4, -4).Object;
            Image note = stop.AddPicture("Note", "IconMoney", 0.5f * StopSize);
            note.Rect.Pin(Anchor.TopLeft, -4, -10);
            stops.Add((stop.AddPress(() => chosen(stageId)), ground, store, closed, note));
        }

        SceneObject count = screen.AddPanel("Owned", "Pill").Rect.Pin(Anchor.TopLeft, BesideCloseButton, 30).Sized(220, 64).Object;
        count.AddPicture("Icon", "IconShop", 52).Rect.Pin(Anchor.Left, 14);
        openStageCountText = count.AddText("Count", "", TextSizes.Heading);
        openStageCountText.Rect.Stretch(left: 60, right: 10);
    }

    internal SceneObject Row { get; }

    internal bool IsUsable
    {
        // Only presses are switched; pictures, locks and colours stay as they are.
        set => stops.ForEach(stop => stop.Button.Interactable = value);
    }

    internal void Show(IReadOnlyList<WorldMapStage> pins)
    {
        foreach (WorldMapStage pin in pins)
        {
            // Goes by what the pin shows, not by StageOpenings, so row, locks and counter agree
            // with the pins. Each stageIndex must be below the number of stages given to the
            // constructor.
            stops[pin.stageIndex].Store.Picture = Pictures.Get(Miniatures.PictureOf(pin.stageIndex, pin.IsShownOpen));
            stops[pin.stageIndex].Lock.Active = !pin.IsShownOpen;
        }

        openStageCountText.Text = $"{pins.Count(static pin => pin.IsShownOpen)} / {pins.Count}";
    }

    /// <summary>Lights the restaurants that fill this purse, and marks those that earn with its note.</summary>
    internal void StageProgressBarChange(int moneyIndex)
    {
        for (int stageId = 0; stageId < stops.Count; stageId++)
        {
            // A stage without data compares null with the index, which is false, so it is left
            // unlit and without a note.
            bool shares = gameManager.GetStageData(stageId)?.money_index == moneyIndex;
            stops[stageId].Ground.Color = shares ? SharesPurse : Inks.Mist;
            // HasSold is read only for stages that share the purse, so the others need no entry in
            // InstanceData here.
            stops[stageId].Note.Object.Active = shares && gameManager.InstanceData[stageId].HasSold;
            stops[stageId].Note.Picture = Common.Helper.GetMoneySprite(Common.EMoneyType.Basic, stageMoneyIndex: moneyIndex);
        }
    }
}
