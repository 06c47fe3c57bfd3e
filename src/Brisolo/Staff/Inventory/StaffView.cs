/*
 * Ties together the slots, the cards and the lounge, and holds the one selection they share.
 * Selecting, equipping and deselecting all end in Refresh, which redraws everything from the
 * inventory and the formation, so nothing here keeps its own copy of who works where. Build
 * creates the parts once; OnEnable then shows the lounge, collects new arrivals and starts without
 * a selection. Slots and the résumé window call back into this screen after a change.
 */
using Game.StaffRoom;
using Game.Tutorial;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>
/// The screen of drawn staff: the restaurant's slots, a card for everybody who can be drawn, and the way to the draws.
/// A card that is selected goes into the slot that is pressed next. Whoever has a slot sits in the room beside it all.
/// </summary>
public sealed class StaffView : Window
{
    const float SecondsBeforeArrivals = 0.25f;
    const float SecondsBeforeOffer = 10;
    const float RoomShare = 0.3f;       // of a narrow screen, which leaves two rows of cards
    const string OfferedKey = "DrawTutorial";

    /// <summary>
    /// Indexed by slot and giving a seat in the lounge: whoever is in slot 2 sits in seat 5. It
    /// needs an entry for each slot of the formation.
    /// </summary>
    static readonly int[] SeatOfSlot = [0, 1, 5, 7];

    /// <summary>
    /// Whose cards are marked as new. An ID leaves when its card is selected, and the rest when the
    /// screen closes.
    /// </summary>
    readonly HashSet<int> newIds = [];
    StaffLounge lounge = null!;
    StaffSlotView[] slots = [];
    ViewList<StaffForm> cards = null!;
    ScrollView scroll = null!;
    Label hint = null!;
    SceneObject freeDot = null!;

    public Button BtnDraw { get; private set; } = null!;

    public StaffInst? Selected { get; private set; }

    public StaffForm? SelectedForm => cards.Shown.FirstOrDefault(card => card.Data == Selected);

    static Formation Formation => StaffManager.Formation;

    /// <summary>The card of the best who works nowhere, brought into view.</summary>
    public StaffForm? ScrollToWaitingForm()
    {
        // Takes the first match in the order shown, so "best" rests on the order in which the
        // inventory lists its staff.
        StaffForm? form = cards.Shown.FirstOrDefault(static card => card.Data is { IsUnlock: true, IsEquipped: false });
        if (form != null)
            SetScrollPositionForm(form);
        return form;
    }

    internal void Select(StaffInst staff)
    {
        Selected = staff;
        // Removed before the refresh, so that the mark disappears in the same redraw.
        newIds.Remove(staff.ID);
        Refresh();
        DrawTutorial.Play(DrawTutorial.OpenInfo);
    }

    /// <summary>
    /// Both values are set while the window is being opened, as it can't open without Staff.
    /// </summary>
    internal void OpenInfo(StaffInst staff) => uiManager.Windows.Open<StaffInfoView>(info => (info.Staff, info.Screen) = (staff, this));

    /// <summary>
    /// A selection takes precedence: an occupied slot is then given to the selected one instead of
    /// opening the résumé of whoever is there. Without a selection an empty slot does nothing.
    /// </summary>
    internal void PressSlot(int slot)
    {
        if (Selected is { } staff)
            Equip(staff, slot);
        else if (Formation.At(gameManager.StageId, slot) is { } there)
            OpenInfo(there);
    }

    /// <summary>
    /// The formation changes first, then Deselect redraws slots and seats, and only then do the
    /// effects play, on a slot and a seat that already show him.
    /// </summary>
    internal void Equip(StaffInst staff, int slot)
    {
        Formation.Equip(staff, slot);
        Deselect();
        slots[slot].Celebrate();
        lounge.Welcome(SeatOfSlot[slot]);
    }

    internal void Deselect()
    {
        Selected = null;
        Refresh();
    }

    internal void Refresh()
    {
        // Those still to be drawn follow the owned ones, sorted by ID so that their cards keep a
        // steady order.
        IEnumerable<StaffInst> unknown =
            StaffData.Insts.Values.Where(static staff => staff is { IsUnlock: false, CanBeDrawn: true }).OrderBy(static staff => staff.ID);
        cards.Show(StaffManager.Inventory.Owned.Concat(unknown), (card, staff) => card.Show(staff, staff == Selected, newIds.Contains(staff.ID)));
        lounge.Furnish(gameManager.StageId);
        foreach ((int slot, StaffSlotView view) in slots.Index())
        {
            view.Show(isWanted: Selected != null);
            lounge.Seat(SeatOfSlot[slot], Formation.At(gameManager.StageId, slot));
        }

        hint.Text = Selected != null ? LocaleKey.STAFF_CHOOSE_SLOT.Locale(Selected.Name) : LocaleKey.STAFF_CHOOSE_CARD.Locale();
        freeDot.Active = StaffManager.CanFreeDraw();
        StaffRoomManager.RedDotCheck();
    }

    protected override void Build()
    {
        lounge = StaffLounge.Build();
        SceneObject body = AddFrame(LocaleKey.STAFF_TITLE.Locale());
        RoomFit.Replace(body, lounge.FitInto).RoomShare = RoomShare;
        SceneObject row = body.AddRow("Slots", gap: 10);
        slots = [.. Enumerable.Range(0, Formation.SlotCount).Select(slot => new StaffSlotView(row, slot, this))];
        hint = body.AddLabel("Hint", "", TextSizes.Small).Soft();
        SceneObject list = body.AddList("StaffList");
        // AddList returns the content, and the scroll view sits on its parent.
        scroll = list.Parent!.Get<ScrollView>()!;
        cards = new ViewList<StaffForm>(list.AddGrid("Cards", StaffForm.Size.X, StaffForm.Size.Y), grid => StaffForm.Build(grid, this));
        BtnDraw = body.AddButton("DrawStoreButton", ButtonColor.Green, LocaleKey.DRAW_STORE_TITLE.Locale(), "IconEmploy", width: 400, height: 80)
            .OnClick(static () => uiManager.Windows.Open<DrawStoreView>());
        freeDot = BtnDraw.Object.AddRedDot();
    }

    protected override void OnOpen()
    {
        if (!TutorialManager.IsPlayingType(ETutorialType.Draw))
            TutorialManager.Start(ETutorialType.Draw);
    }

    /// <summary>
    /// Arrivals and the offer are both handed over with a delay. The offer is left out until the
    /// draw tutorial is complete, and once OfferedKey is set.
    /// </summary>
    protected override void OnClose()
    {
        newIds.Clear();
        uiManager.ActiveCurrencyAtPopup(isOpen: false);
        Common.Helper.CheckPlayTime(SecondsBeforeArrivals, static () => StaffManager.StaffUpdate(init: false));
        if (TutorialManager.IsCompleteTutorial(ETutorialType.Draw) && !Preferences.GetBool(OfferedKey))
            Common.Helper.CheckPlayTime(SecondsBeforeOffer, OfferPacks);
    }

    // Also on the way back from the draws, which may have brought somebody.
    protected override void OnEnable()
    {
        lounge.Object.Active = true;
        // New IDs must be in before Deselect, whose refresh draws their marks. They are added to
        // those not looked at yet, so a detour to the draws loses none.
        newIds.UnionWith(StaffManager.Inventory.TakeNewStaffIds());
        Deselect();
        uiManager.ActiveCurrencyAtPopup(isOpen: true);
    }

    /// <summary>
    /// The lounge is an object of its own that has to be hidden along with the window. Nothing is
    /// done if there is no lounge.
    /// </summary>
    protected override void OnDisable() => lounge.OrNull()?.Object.Active = false;

    static void OfferPacks()
    {
        Preferences.SetBool(OfferedKey, true);
        GameFeatures.Get<OfferManager>().OfferHrRoom();
    }

    void SetScrollPositionForm(StaffForm form)
    {
        // Positions are read from the screen, so the layout has to be settled first.
        CanvasLayout.Settle();
        UiRect content = scroll.Content!;
        // Turns a distance on the screen into the content's own units. A card 300 below the
        // content's top, in content 1200 high that covers 600 on the screen, lies 600 units down.
        float below = (form.Object.Get<UiRect>()!.ScreenRect.Y - content.ScreenRect.Y) * content.Height / content.ScreenRect.Size.Y;
        // Leaves a gap above the card, and the clamp stops the list at its two ends.
        content.AnchoredPosition = content.AnchoredPosition with { Y = Math.Clamp(below - Layouts.Gap, 0, scroll.HiddenHeight) };
    }
}
