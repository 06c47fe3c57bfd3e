/*
 * Binds one skill to its two buttons and carries a tap through to the redrawn panel. Open must
 * come before Refresh, because it makes the step that Refresh reads. Refresh decides which buttons
 * are seen and lets Ask give each its price and what follows the payment. Both ways end in Finish,
 * which calls back to the panel, and the panel refreshes its slots, this one included.
 */
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Sells the steps of one skill, in every upgrade panel: one button for the price, one for a video or for jewels.</summary>
sealed class SkillSlot
{
    const float ButtonHeight = 66;
    const float ButtonGap = 8;

    static readonly Price Video = new(ECurrencyType.AD, 0);
    static readonly Price JewelsForVideo = new(ECurrencyType.Jewel, GameManager.AD_JEWEL_USE_VALUE);

    readonly Skill skill;
    readonly Action upgraded;
    readonly SkillCard card;
    readonly UiRect buttons;
    readonly CurrencyButtonView priceButton;
    readonly CurrencyButtonView videoButton;
    readonly Label max;
    SkillStep step;
    /// <summary>
    /// Set only by ChooseOffer, on opening and after an attempt; Refresh can withdraw it but not
    /// grant it. Jewels gained while the panel is open therefore don't turn a video button into a
    /// jewel button at once.
    /// </summary>
    bool offersJewels;

    public SkillSlot(SceneObject row, Skill skill, Action upgraded)
    {
        (this.skill, this.upgraded) = (skill, upgraded);
        Object = row.AddCard($"{skill.Name}Slot");
        card = new SkillCard(Object, skill.Look);

        // As high at the top level as before it, so that the slots of a panel stay level.
        buttons = Object.AddBox("Buttons");
        buttons.Object.Wide().Add<RowLayout>(column => (column.IsColumn, column.Spacing) = (true, ButtonGap));
        priceButton = AddButton(PriceButtonOf(skill));
        videoButton = AddButton(VideoButtonOf(skill));
        max = buttons.Object.AddPanel("Max", "CardGold").Rect.Sized(0, ButtonHeight).Object.Wide().AddText("Text", "", TextSizes.Body);
    }

    public SceneObject Object { get; }

    /// <summary>
    /// UpgradeButton uses the same two names to say where an offer is tapped, so they must stay
    /// those of the built controls.
    /// </summary>
    public static string PriceButtonOf(Skill skill) => $"Upgrade{skill.Name}Button";

    public static string VideoButtonOf(Skill skill) => $"Upgrade{skill.Name}ADButton";

    public void Open(Zone zone, SlotLayout layout)
    {
        step = new SkillStep(skill, zone, layout);
        // With video steps one button shows at a time, so 66 is enough; otherwise two and the gap
        // need 2 * 66 + 8 = 140.
        buttons.Sized(0, layout.HasVideoSteps ? ButtonHeight : (2 * ButtonHeight) + ButtonGap);
        Object.Active = skill.IsOffered;
        ChooseOffer();
        Refresh();
    }

    /// <summary>An offer for jewels stands as long as the jewels are there, also those that are set aside.</summary>
    public void Refresh()
    {
        offersJewels &= AdvertOrJewels.HasEnoughJewels;
        card.Show(step);
        max.Text = LocaleKey.Max.Locale();
        max.Object.Parent!.Active = step.IsAtTop;
        priceButton.Object.Active = !step.IsAtTop && step.Layout.SellsForPrice(step.Level);
        videoButton.Object.Active = !step.IsAtTop && step.Layout.SellsForVideo(step.Level);
        // At the top the ladder may have no further row, and asking for the price would run past
        // its end.
        if (step.IsAtTop)
            return;
        Ask(priceButton, step.Price);
        // A step that itself costs jewels keeps the video, or both buttons would ask for jewels.
        Ask(videoButton, offersJewels && step.Price.Currency != ECurrencyType.Jewel ? JewelsForVideo : Video);
    }

    void ChooseOffer() => offersJewels = step.Layout.TakesJewels && JewelsForVideo.IsWithinReach;

    void Ask(CurrencyButtonView button, Price price)
    {
        // The callbacks keep this copy, so a later Open for another zone can't redirect a step
        // already asked for. Its level is still read live when they run.
        SkillStep asked = step;
        (button.DisableButton, button.Button.Interactable) = (step.LacksWorker, !step.LacksWorker);
        button.Set(price.Currency, price.Amount, price == Video
            ? () => AdsHelper.RewardedVideo.Show(skill.Video, "", _ => Finish(asked.UpgradeAD()))
            : () => Finish(asked.Purchase(price)));
    }

    /// <summary>
    /// Runs after a failed attempt too. The offer is chosen before the callback, since that
    /// callback redraws this slot with it.
    /// </summary>
    void Finish(bool isTaken)
    {
        if (isTaken)
            card.Cheer();
        ChooseOffer();
        upgraded();
    }

    CurrencyButtonView AddButton(string name)
    {
        CurrencyButtonView button = buttons.Object.AddPriceButton(name, 0, ButtonHeight);
        button.WhereToUse = skill.WhereToUse;
        button.Object.Wide();
        return button;
    }
}
