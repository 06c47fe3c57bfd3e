/*
 * Draws one slot of the current restaurant and sells it when its turn comes. The constructor
 * builds every part for all states, and Show only switches them on or off by comparing the slot's
 * index with the number of open slots. Presses on the face go to StaffView.PressSlot. A payment
 * leads to Open, directly or after a video, which opens the slot in the formation and has the
 * whole screen redrawn.
 */
using Brisolo.Content;
using Game.StaffRoom;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>One of a restaurant's slots: closed, for sale, empty, or with the face of whoever works in it.</summary>
sealed class StaffSlotView
{
    const float PortraitScale = 0.84f;
    const float SwellSeconds = 0.3f;

    static readonly Vector2 Size = new(152, 204);

    /// <summary>
    /// Counts from zero; object names use the number plus one.
    /// </summary>
    readonly int slot;
    readonly SceneObject card, photo, plus, padlock, arrow;
    readonly StaffPortrait portrait;
    readonly Label name;
    readonly CurrencyButtonView price;

    internal StaffSlotView(SceneObject row, int slot, StaffView screen)
    {
        this.slot = slot;
        // The manager's slot differs here only in its panel and its mark; it is opened and filled
        // like the others.
        bool isManager = slot == Formation.ManagerSlot;
        card = row.AddBox($"Slot{slot + 1}").Sized(Size.X, Size.Y).Object;
        SceneObject face = card.AddPanel($"Slot{slot + 1}Button", isManager ? "CardGold" : "Card").Rect.Stretch().Object;
        face.AddPress(() => screen.PressSlot(slot));
        plus = face.AddPicture("Plus", "IconEmploy", 88).Rect.Pin(Anchor.Center, 0, 18).Object;
        padlock = face.AddPicture("Lock", "IconLock", 72).Rect.Pin(Anchor.Center, 0, 26).Object;
        photo = face.AddBox("Photo").Pin(Anchor.Center, 0, 19).Object;
        portrait = new StaffPortrait(photo, PortraitScale);
        name = face.AddText("Name", "", TextSizes.Small);
        name.Rect.Band(Anchor.Bottom, 9, 30);
        arrow = card.AddPicture("Arrow", "IconArrowDown", 48).Rect.Pin(Anchor.TopRight, -4, -12).Object;
        price = card.AddPriceButton($"Slot{slot + 1}PriceButton", Size.X - 16, 62);
        price.Object.Get<UiRect>()!.Pin(Anchor.Bottom, 0, 12);
        // Subscribed once, as Show changes only the price. For a video the slot opens in the
        // callback, not when the button reports its payment.
        price.Paid += () =>
        {
            if (price.CurrencyType == ECurrencyType.AD)
                BoostVideo.Show(EPlacement.staff_unlock, () => Open(screen));
            else
                Open(screen);
        };
        if (isManager)
            card.AddPanel("ManagerMark", "BarCoral").Rect.Sized(80, 32).Pin(Anchor.TopLeft, -4, -10).Object
                .AddText("Text", LocaleKey.MANAGER.Locale(), TextSizes.Small).Rimmed(Inks.Deep(Inks.Coral));
    }

    static Formation Formation => StaffManager.Formation;

    /// <param name="isWanted">A card is selected, and looks for a slot.</param>
    internal void Show(bool isWanted)
    {
        // Slots open in order, so a count is enough. With 2 open, slots 0 and 1 can be used, slot
        // 2 shows padlock and price, and slot 3 only the padlock.
        int stageId = gameManager.StageId, open = Formation.OpenSlots(stageId);
        StaffInst? staff = Formation.At(stageId, slot);
        (photo.Active, plus.Active, padlock.Active) = (staff != null, staff == null && slot < open, slot >= open);
        (arrow.Active, price.Object.Active) = (isWanted && slot < open, slot == open);
        // A closed slot ignores presses on its face; the one for sale answers through its price
        // button.
        card.GetInChildren<Button>(includeHidden: true)!.Interactable = slot < open;
        name.Text = staff?.Name ?? (slot < open ? LocaleKey.STAFF_EMPTY_SLOT.Locale() : "");
        // Staff is null for an empty slot, whose photo box has been hidden above.
        portrait.Show(staff);
        Price cost = Formation.PriceOf(slot);
        price.SetCurrencyNeedValue(cost.Currency, cost.Amount);
    }

    /// <summary>
    /// Used for a slot just bought and, from StaffView.Equip, for one just filled.
    /// </summary>
    internal void Celebrate()
    {
        card.PopUp(SwellSeconds, from: 0.7f).Id(Kit.TweenId);
        soundManager.PlayFXWithTaptic(SoundId.Upgrade);
    }

    void Open(StaffView screen)
    {
        // No index is passed: only the slot right after the open ones has a price button, so the
        // next slot is this one. The screen is refreshed as a whole, because the slot after it now
        // goes on sale.
        Formation.OpenNextSlot();
        screen.Refresh();
        Celebrate();
    }
}
