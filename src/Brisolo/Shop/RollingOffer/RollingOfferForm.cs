/*
 * Shows one card of the chain and plays its unlocking and opening. Build makes the parts once and
 * hands clicks to the given callback; SetInfo then puts a card into the form, which may have held
 * another before. SetInfo, Unlock and a refresh from OfferPath all end in ShowTurn, which works
 * out anew the prizes, the button and the colours, since purse and prices may have changed. Paying
 * is done elsewhere: GetReward only shows what was given.
 */
using Brisolo.Content;
using Brisolo.Shop;
using Brisolo.UI;
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using Card = Vantrel.Statics.RollingOfferData.RollingOffer;

namespace Game.RollingOffer;

/// <summary>A card of the rolling offer: a box, what is in it, and a button that says what it takes.</summary>
public sealed class RollingOfferForm : Component
{
    const int MostRewards = 3;
    const int MostIcons = 15;
    const float Margin = 10;
    const float RowHeight = 36;
    const float ButtonHeight = 68;
    const float LockSize = 50;

    internal static readonly Vector2 Size = new(184, 350);

    OfferBox box = null!;
    (Image Icon, Label Text)[] rows = [];
    Prize[] prizes = [];        // as the card shows them
    Button button = null!;
    Label price = null!;
    Label discount = null!;
    Image padlock = null!;
    SceneObject purchased = null!;

    public Card OfferData { get; private set; } = null!;

    public EProductName productName { get; private set; }

    /// <summary>A card for real money that nobody sells is free.</summary>
    public bool IsForSale => Price != null;

    internal UiRect Rect => Object.Get<UiRect>()!;

    /// <summary>
    /// Asked anew at each use, so a price that becomes known later appears at the next ShowTurn.
    /// Without one, a card for money is treated as free.
    /// </summary>
    string? Price => productName == EProductName.Unknown ? null : StoreSide.Current.LocalPrice(productName);

    internal static RollingOfferForm Build(SceneObject board, Action<RollingOfferForm> taken) =>
        board.AddPanel("Box", "Card").Rect.Sized(Size.X, Size.Y).Object.Add<RollingOfferForm>(form => form.Build(taken));

    internal void SetInfo(Card card, bool isUnlock)
    {
        Tweens.Kill(this);
        (OfferData, Object.Name, Object.LocalScale, purchased.Active) = (card, $"Box{card.Order}", Vector3.One, false);
        // The name must match in upper and lower case: PremiumPro and premiumpro are two products
        // with different contents. A name that can't be read becomes Unknown, which has no price.
        productName = card.OfferType == ECostType.InApp && Enum.TryParse(card.ProductName, out EProductName named) ? named : EProductName.Unknown;

        (padlock.Picture, padlock.Color, padlock.Object.Active) = (SpriteStorage.Get(OfferRewardId.Lock), Color.White, !isUnlock);
        // Brings back a padlock that Unlock had tilted and dropped.
        padlock.Rect.Pin(Anchor.TopLeft, 4, 4).Object.LocalAngles = Vector3.Zero;
        // Comes last, because ShowTurn reads the card, the product and the object's name set
        // above.
        ShowTurn(isUnlock);
    }

    /// <summary>The lock springs open and falls off.</summary>
    internal void Unlock()
    {
        const float TurnDegrees = -20, Rise = 35, Fall = 300, RiseSeconds = 0.2f, FallSeconds = 0.8f;
        // The lock rises 35 and then falls 300 from there, ending 265 below where it hung, after
        // 0.2 + 0.8 = 1 second.
        float top = padlock.Rect.AnchoredPosition.Y + Rise;
        padlock.Picture = SpriteStorage.Get(OfferRewardId.Unlock);
        OneShotEffects.Glint(padlock.Rect);
        Move(Tweens.Sequence()
            .Then(padlock.Rect.TweenAnchoredPositionY(top, RiseSeconds))
            .With(padlock.Object.TweenLocalAngles(new Vector3(0, 0, TurnDegrees), RiseSeconds / 2))
            .Then(padlock.Rect.TweenAnchoredPositionY(top - Fall, FallSeconds).Ease(Ease.InQuad))
            .With(padlock.TweenColorAlpha(0, FallSeconds)));
        // The card changes its look at once, while the lock still falls: ShowTurn leaves the
        // padlock alone.
        ShowTurn(true);
    }

    /// <summary>Opens the box and lets the rewards fly. They have been paid already.</summary>
    internal async Steps GetReward()
    {
        (button.Object.Active, purchased.Active, discount.Text) = (false, true, "");
        OneShotEffects.Glint(purchased.Get<UiRect>()!);
        Move(purchased.PopUp(0.3f));
        await box.Open(opened: FlyRewards);
    }

    /// <summary>Such a movement ends when the card is used for another offer.</summary>
    internal void Move(Tween movement) => movement.For(this).Id(Kit.TweenId);

    /// <summary>
    /// Uses the prizes kept by the last ShowTurn, so what flies out is what the card showed.
    /// </summary>
    void FlyRewards()
    {
        soundManager.PlayFX(SoundId.Upgrade);
        foreach ((ERewardType type, int value, _) in prizes)
        {
            Action<int, SceneObject> fly = type switch
            {
                ERewardType.Money => RewardFlights.Money,
                ERewardType.Jewel => RewardFlights.Jewels,
                ERewardType.Token => RewardFlights.Tokens,
                _ => (_, from) => GameFeatures.Get<BoostFlights>().Play(type, from),
            };
            // The number of icons is capped, not the reward: 55 jewels send 15 icons, 3 tokens
            // send 3. Boosts ignore the number and go by their type.
            fly(Math.Min(value, MostIcons), box.Object);
        }

        gameManager.TellOfCurrencies();
    }

    /// <summary>What would come of the card now, and what it takes.</summary>
    internal void ShowTurn(bool isUnlock)
    {
        // Comes first, as the rows, the box and later the flight all read this list.
        prizes = Prize.ArrivingOf(RollingOfferManager.PrizesOf(OfferData));
        ShowRewards();
        ShowButton();
        Object.Get<Image>()!.Picture = Pictures.Get(isUnlock ? "CardGold" : "Card");
        // Must follow ShowRewards, whose Fill ends the box's movements, the glow among them.
        box.Shine(isUnlock);
        button.Colored(!isUnlock ? ButtonColor.Gray : RollingOfferManager.IsForVideo(OfferData) ? ButtonColor.Blue : ButtonColor.Green);
    }

    void ShowRewards()
    {
        box.Fill(prizes);
        for (int i = 0; i < rows.Length; i++)
            rows[i].Icon.Object.Parent!.Active = i < prizes.Length;

        // Stops at the shorter of the two, so a prize beyond the third has no row of text, though
        // the box still shows it.
        foreach ((Prize prize, (Image icon, Label text)) in prizes.Zip(rows))
        {
            text.Text = prize.Text;
            icon.Picture = prize.Type switch
            {
                ERewardType.Money => Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Basic),
                ERewardType.Jewel or ERewardType.Token => ViewUtil.LoadIcon(prize.Type),
                _ => Pictures.Get("IconClock"),
            };
        }
    }

    void ShowButton()
    {
        bool isVideo = RollingOfferManager.IsForVideo(OfferData);
        // Gives names such as Box3GetButton, which RollingOfferDoor.Errands looks for when it
        // opens free boxes. Change both together.
        button.Object.Name = Object.Name + (isVideo ? "VideoButton" : IsForSale ? "BuyButton" : "GetButton");
        button.Object.Active = true;
        price.Object.Parent!.Find("Icon")!.Active = isVideo;
        // A price wins over the other texts. A video card says so only while its prizes fit into
        // the purse; otherwise it reads as free.
        price.Text = Price ?? (isVideo ? LocaleKey.SHOP_TR_GET : LocaleKey.Free).Locale();
        discount.Text = IsForSale && OfferData.DiscountRate > 0 ? $"{OfferData.DiscountRate}%" : "";
    }

    void Build(Action<RollingOfferForm> taken)
    {
        box = OfferBox.Build(Object);
        // Leaves 350 - 160 - 83 = 107 in height for the rows, between the box and the button.
        SceneObject list = Object.AddBox("Rewards").Stretch(Margin, OfferBox.Height, Margin, ButtonHeight + (1.5f * Margin)).Object;
        list.Add<RowLayout>().IsColumn = true;
        rows = [.. Enumerable.Range(0, MostRewards).Select(_ => list.AddRow("Reward", gap: 6))
            .Select(static row => (row.AddPicture("Icon", "IconClock", RowHeight - 2), row.AddLabel("Amount", "", TextSizes.Body - 2)))];

        // The callback gets the form, not a card, so it reads the OfferData of the moment of the
        // click even after the form was used again.
        button = Object.AddButton("GetButton", ButtonColor.Green, Size.X - (2 * Margin), ButtonHeight).OnClick(() => taken(this));
        button.Object.Get<UiRect>()!.Pin(Anchor.Bottom, 0, 1.4f * Margin);
        price = button.Write("", TextSizes.Body, "IconAd");
        // Lies in the button's place, as GetReward hides the one and shows the other.
        purchased = Object.AddPicture("Taken", "IconTicked", ButtonHeight).Rect.Pin(Anchor.Bottom, 0, 1.4f * Margin).Object;
        discount = Object.AddLabel("Discount", "").Rimmed(Inks.Red);
        discount.Rect.Pin(Anchor.TopRight, Margin, Margin);
        padlock = Object.AddPicture("Lock", "IconLock", LockSize);
    }
}
