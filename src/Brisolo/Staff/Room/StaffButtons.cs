using Brisolo.Content;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>The right side of a card: the buttons that pay for a staff member's next step, or the sign that there is none.</summary>
sealed class StaffButtons
{
    const float Width = 176;
    const float Height = 70;
    const float PointSeconds = 0.5f;

    readonly Action<Price> chosen;
    readonly CanvasGroup column;
    readonly Label caption;
    readonly Button free;
    readonly CurrencyButtonView main;
    readonly CurrencyButtonView other;
    readonly SceneObject hand;
    readonly SceneObject medal;

    /// <param name="chosen">Told what was paid. A video and a product are still to be asked for.</param>
    internal StaffButtons(SceneObject card, Action<Price> chosen)
    {
        this.chosen = chosen;
        column = card.AddBox("Buttons").Sized(Width, 176).Object.Add<CanvasGroup>();
        SceneObject place = column.Object.Add<RowLayout>(line => (line.IsColumn, line.Spacing) = (true, 4)).Object;
        medal = place.AddPicture("Medal", "IconMedal", 96).Object;
        caption = place.AddLabel("Caption", "", TextSizes.Small).Soft();
        free = place.AddButton("GetButton", ButtonColor.Green, LocaleKey.Free.Locale(), width: Width);
        main = place.AddPriceButton("PriceButton", Width, Height);
        other = place.AddPriceButton("VideoButton", Width, Height);
        hand = free.Object.AddPicture("Hand", "IconHand", 88).Rect.Pin(Anchor.BottomRight, -4, -58).Object;
    }

    internal void Show(StaffRoomInst staff)
    {
        StaffPrices? prices = StaffPrices.Of(staff);
        bool isProduct = prices?.Main.Currency == ECurrencyType.InApp;
        bool isPlain = isProduct || (prices is { IsFree: true } && !staff.IsUnlock);

        // Out of turn the buttons only show their prices, and a press goes through to the card.
        column.Interactable = column.BlocksPresses = staff.IsUnlock || staff.IsInOrder || isProduct;
        medal.Active = prices == null;
        caption.Text = (prices == null ? LocaleKey.Max : staff.IsUnlock ? LocaleKey.Upgrade : LocaleKey.Employ).Locale();
        Offer(main, isPlain ? null : prices?.Main, $"Staff{staff.Index + 1}PriceButton");
        Offer(other, prices?.Other, $"Staff{staff.Index + 1}VideoButton");
        (free.Object.Active, free.Object.Name) = (isPlain, $"Staff{staff.Index + 1}{(isProduct ? "Buy" : "Get")}Button");
        free.Object.GetInChildren<Label>(includeHidden: true)!.Text = (isProduct ? LocaleKey.Employ : LocaleKey.Free).Locale();
        free.ClearClicked();
        free.OnClick(() => chosen(prices!.Main));
        Point(isPlain && staff is { Stage: 0, Index: 0 });
    }

    /// <summary>Nothing more can be paid until the next <see cref="Show"/>.</summary>
    internal void Rest()
    {
        column.Interactable = false;
        Point(false);
    }

    void Offer(CurrencyButtonView button, Price? offered, string name)
    {
        (button.Object.Active, button.Object.Name, button.DisableButton) = (offered != null, name, !column.Interactable);
        if (offered is { } price)
            button.Set(price.Currency, price.Amount, () => chosen(price));
    }

    void Point(bool isShown)
    {
        Tweens.Kill(hand);
        (hand.Active, hand.LocalScale) = (isShown, Vector3.One);
        if (isShown)
            hand.TweenScale(0.8f, PointSeconds).Loop(kind: LoopKind.BackAndForth).Id(Kit.TweenId);
    }
}
