/*
 * Draws one reward card and passes its presses on to the window. Build makes the parts once, and
 * Show fills them for a level and track, so one cell can be shown again and again as things
 * change. State is what BattlePathManager answered at the last Show, not a live value. After a
 * successful claim the window first shows the rows anew and then calls Celebrate.
 */
using Vantrel.Statics;
using static Brisolo.BattlePathManager;

namespace Brisolo;

/// <summary>One reward of the pass. The whole card is its button.</summary>
sealed class BattlePathCell : Component
{
    internal const float Width = 162;
    internal const float Height = 136;

    const float Margin = 10;
    const float TakenAlpha = 0.4f;

    Image card = null!;
    Button button = null!;
    CanvasGroup contents = null!;
    ViewList<PrizeView> prizes = null!;
    SceneObject padlock = null!;
    SceneObject tick = null!;
    SceneObject call = null!;

    internal int Level { get; private set; }

    internal EBattlePathType Track { get; private set; }

    internal EClaimState State { get; private set; }

    /// <summary>
    /// Levels count from 0 but names from 1: level 0 of the free track gives Free1ClaimButton.
    /// BattlePathManager.Errands looks for the same name, and a card bears it only while its reward
    /// waits.
    /// </summary>
    internal static string ButtonName(int level, EBattlePathType track) => $"{track}{level + 1}ClaimButton";

    internal static BattlePathCell Build(SceneObject row, Action<BattlePathCell> pressed) =>
        row.AddPanel("Reward", "Card").Rect.Sized(Width, Height).Object.Add<BattlePathCell>(cell => cell.Build(pressed));

    internal void Show(int level, EBattlePathType track)
    {
        (Level, Track, State) = (level, track, Instance.StateOf(level, track));
        bool isWaiting = State == EClaimState.Waiting;
        Object.Name = isWaiting ? ButtonName(level, track) : $"{track}{level + 1}Card";
        // The backgrounds of the tracks are reached by adding the track's number to the free one,
        // so both enums must keep the same order.
        card.Picture = SpriteStorage.Get(isWaiting ? BattlePathId.WaitingBackground : BattlePathId.FreeBackground + (int)track);
        prizes.Show(Instance.ShownAt(level, track), static (view, prize) => view.Show(prize));
        (padlock.Active, tick.Active, call.Active) = (State == EClaimState.Locked, State == EClaimState.Claimed, isWaiting);
        contents.Alpha = State == EClaimState.Claimed ? TakenAlpha : 1;
        // Locked, Ahead and Behind stay pressable, since the window answers such a press with the
        // reason.
        button.Interactable = State != EClaimState.Claimed;
    }

    /// <summary>
    /// Expects a Show after the claim: only then is the tick active.
    /// </summary>
    internal void Celebrate()
    {
        tick.PopUp(0.3f).Id(Kit.TweenId);
        foreach (PrizeView view in prizes.Shown)
            view.Prize.FlyFrom(view.Object);
    }

    void Build(Action<BattlePathCell> pressed)
    {
        (card, button) = (Object.Get<Image>()!, Object.AddPress(() => pressed(this)));
        contents = Object.AddBox("Prizes").Stretch(Margin, Margin, Margin, Margin).Object.Add<RowLayout>().Object.Add<CanvasGroup>();
        // Each prize gets the card's height less both margins: 136 - 2 * 10 = 116.
        prizes = new(contents.Object, static row => PrizeView.Build(row, 0, Height - (2 * Margin)).Object.Wide().Get<PrizeView>()!);
        padlock = Object.AddPicture("Lock", "IconLock", 40).Rect.Pin(Anchor.TopRight, 4, 4).Object;
        tick = Object.AddPicture("Taken", "IconTicked", 46).Rect.Pin(Anchor.TopRight, 4, 4).Object;
        call = Object.AddPanel("Call", "BarGreen").Rect.Pin(Anchor.TopRight, -6, -8).Sized(70, 36).Object;
        // The label lies on the card, and a press on it must reach the card's button.
        call.Get<Image>()!.CatchesPresses = false;
        call.AddText("Text", LocaleKey.Claim.Locale(), TextSizes.Small).Rimmed(Buttons.RimOf(ButtonColor.Green));
        call.Add<UIScale>();
    }
}
