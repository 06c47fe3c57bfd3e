/*
 * Draws one card of the reward chain and lets its prize fly when it is paid. TimeRewardProductView
 * builds a card for each step and passes the current step to Refresh, which derives the state from
 * the two indexes and switches the parts of the card to match. The amount of a finished card is
 * kept in Preferences under a key with the card's index, so it outlives both the view and a change
 * of prices.
 */
using Brisolo.Content;
using Vantrel.Statics;
using Vantrel.UIv2;

namespace Brisolo.Shop.UI;

/// <summary>One step of the day's rewards on its card.</summary>
public sealed class TimeRewardProductItemView : UIBase
{
    const string KEY_DONE_STR = "zw_trpiv_dstr";
    const float DoneAlpha = 0.5f;
    const float ButtonHeight = 60;

    int index;
    int? offered;       // what the card has shown before it was done
    Image IMG_icon = null!;
    Label amount = null!;
    Label wait = null!;
    Button BTN_TryGet = null!;
    CanvasGroup CVG_AlphaGroup = null!;
    SceneObject GO_GetImg = null!;
    SceneObject padlock = null!;

    public enum EState
    {
        Ready,
        Cooldown,
        CanGet,
        Done,
    }

    public EState State { get; private set; }

    string DoneKey => KEY_DONE_STR + index;

    /// <summary>What would come of it now.</summary>
    Prize Prize => TimeRewardHelper.PrizeOf(index).Arriving;

    /// <summary>
    /// Names count from 1 and indexes from 0: index 0 gives TimeReward1GetButton.
    /// </summary>
    public static string ButtonName(int index) => $"TimeReward{index + 1}GetButton";

    internal static TimeRewardProductItemView Build(SceneObject row, int index, Action clicked)
    {
        SceneObject card = row.AddCard($"TimeReward{index + 1}");
        card.Get<RowLayout>()!.Padding = new Padding(8, 8, 12, 14);
        return card.Add<TimeRewardProductItemView>(item => item.Build(index, clicked));
    }

    internal void Refresh(TimeRerwardInfo? step)
    {
        // With OrderIndex 2 in a chain of four, cards 0 and 1 are Done, card 3 is Ready, and card
        // 2 is Cooldown or CanGet by its clock. A null step means that the whole chain is taken,
        // so it has to be tested first.
        State = step == null || index < step.OrderIndex ? EState.Done
            : index > step.OrderIndex ? EState.Ready
            : step.IsOnCoolDown ? EState.Cooldown : EState.CanGet;

        // Needs the new State, because AmountToShow stores or deletes the kept amount by it.
        amount.Text = Common.Helper.GetCountText(AmountToShow());
        IMG_icon.Picture = Prize.Type == ERewardType.Jewel
            ? SpriteStorage.Get(SpriteId.RewardJewel1)
            : Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Stack, index);
        Object.Get<Image>()!.Picture = Pictures.Get(State == EState.CanGet ? "CardGold" : "Card");
        CVG_AlphaGroup.Alpha = State == EState.Done ? DoneAlpha : 1;
        padlock.Active = State == EState.Ready;
        wait.Object.Active = State == EState.Cooldown;
        BTN_TryGet.Object.Active = State == EState.CanGet;
        GO_GetImg.Active = State == EState.Done;
    }

    /// <summary>Lets what the step has paid fly to its purse.</summary>
    internal void OnGetRewardEffect()
    {
        // The flight grows along the chain: 10 notes for index 0, 30 for index 1, 50 for index 2.
        // Money that was offered as 0 sends none, while an amount not yet known (null) still does.
        const int FirstNotes = 10, MoreNotesEachStep = 20;
        Taptic.Light();
        if (Prize.Type == ERewardType.Jewel)
            RewardFlights.Jewels(Prize.Value, IMG_icon.Object);
        else if (offered != 0)
            RewardFlights.Money(FirstNotes + (index * MoreNotesEachStep), IMG_icon.Object);
    }

    /// <summary>A step that is done goes on showing what it paid, also when a new restaurant has made the others worth more.</summary>
    int AmountToShow()
    {
        if (State != EState.Done)
        {
            // A card that is open again belongs to a new chain. If the old amount stayed, it would
            // be shown once more when this step is done.
            Preferences.Delete(DoneKey);
            offered = Prize.Value;
            return Prize.Value;
        }

        // Only the first Refresh after the step is done writes. A card that offered 500 keeps 500,
        // even if the prize would now be 800. If this view never showed the step open, today's
        // value has to do.
        if (!Preferences.Has(DoneKey))
            Preferences.SetInt(DoneKey, offered ?? Prize.Value);
        return Preferences.GetInt(DoneKey);
    }

    void Build(int place, Action clicked)
    {
        // Must be set before Refresh runs, since the prize, the state and DoneKey all depend on
        // it.
        index = place;
        SceneObject reward = Object.AddColumn("Reward", gap: 0);
        CVG_AlphaGroup = reward.Add<CanvasGroup>();
        IMG_icon = reward.AddPicture("Icon", "IconGift", 88);
        amount = reward.AddLabel("Amount", "", TextSizes.Body);

        // Padlock, tick, hourglass and button share this box. Refresh leaves just one of them
        // active for each state.
        SceneObject foot = Object.AddBox("Foot").Sized(0, ButtonHeight).Object.Wide();
        padlock = foot.AddPicture("Lock", "IconLockGrey", 44).Object;
        GO_GetImg = foot.AddPicture("Taken", "IconTicked", 52).Object;
        wait = foot.AddText("Wait", "<sprite=Picture/IconHourglass>", TextSizes.Amount);
        BTN_TryGet = foot.AddButton(ButtonName(index), ButtonColor.Green, LocaleKey.SHOP_TR_GET.Locale(), height: ButtonHeight + 8).OnClick(clicked);
        BTN_TryGet.Object.Get<UiRect>()!.Stretch();
    }
}
