using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>The right side of a card: the buttons that pay for a staff member's next step, or the sign that there is none.</summary>
sealed class StaffButtons
{
    const float Width = 176;
    const float Height = 70;

    readonly Action<Price> chosen;
    readonly CanvasGroup column;
    readonly Label caption;
    readonly Button free;
    readonly CurrencyButtonView main;
    readonly CurrencyButtonView other;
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
    }

    /// <summary>Nothing more can be paid until the next <see cref="Show"/>.</summary>
    internal void Rest() => column.Interactable = false;

    void Offer(CurrencyButtonView button, Price? offered, string name)
    {
        (button.Object.Active, button.Object.Name, button.DisableButton) = (offered != null, name, !column.Interactable);
        if (offered is { } price)
            button.Set(price.Currency, price.Amount, () => chosen(price));
    }
}
