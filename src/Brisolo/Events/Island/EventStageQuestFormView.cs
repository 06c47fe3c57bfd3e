using Brisolo.Content;
using Brisolo.Game.Helper;
using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>One quest in the event's window: what it asks for, how far it has come, and what it pays.</summary>
sealed class EventStageQuestFormView
{
    const float PictureSize = 76;
    const float GaugeHeight = 34;
    const float ButtonWidth = 176;
    const float SkinScale = 2.1f;           // the prize stands taller than its button

    readonly EventStageQuestInst quest;
    readonly Slider gauge;
    readonly Label count;
    readonly Button claim;
    readonly Label reward;
    readonly Image rewardIcon;
    readonly SceneObject dot;
    readonly SceneObject tick;

    internal EventStageQuestFormView(SceneObject list, EventStageQuestInst quest, Action claimed)
    {
        this.quest = quest;
        SceneObject card = list.AddRowCard($"Quest{quest.QuestId}", quest.IsForSkin ? "CardGold" : "Card");
        card.AddPicture("Picture", PictureOf(quest.Row.QuestImageTypeEnum), PictureSize);

        SceneObject middle = card.AddColumn("Task", gap: 4);
        middle.AddParagraph("Name", quest.Row.QuestNameKey.Locale(), align: Anchor.Left);
        gauge = middle.AddGauge("Gauge");
        gauge.Object.Wide().GetOrAdd<UiRect>().Sized(0, GaugeHeight);
        count = gauge.Object.AddText("Count", "", TextSizes.Small).Rimmed(Inks.Ink);

        claim = card.AddButton(ClaimButtonOf(quest), ButtonColor.Green, ButtonWidth, PictureSize).OnClick(claimed);
        reward = claim.Write("", TextSizes.Body, "IconGift");
        rewardIcon = reward.Object.Parent!.Find("Icon")!.Get<Image>()!;
        if (quest.IsForSkin)
            rewardIcon.Object.LocalScale = new Vector3(SkinScale);
        dot = claim.Object.AddRedDot();
        tick = card.AddBox("Paid").Sized(ButtonWidth, PictureSize).Object;
        tick.AddPicture("Tick", "IconTicked", 60);
    }

    internal static string ClaimButtonOf(EventStageQuestInst quest) => $"Quest{quest.QuestId}ClaimButton";

    internal void Refresh()
    {
        EQuestState state = quest.State;
        gauge.Value = (float)quest.Count / quest.Row.target_value;
        count.Text = $"{quest.Count}/{quest.Row.target_value}";
        reward.Text = quest.IsForSkin ? LocaleKey.EVENT_SKIN.Locale() : Common.Helper.GetCountText(quest.RewardValue);
        rewardIcon.Picture = RewardPicture();
        claim.Colored(state == EQuestState.Complete ? ButtonColor.Green : ButtonColor.Gray).Interactable = state == EQuestState.Complete;
        dot.Active = claim.Interactable;
        claim.Object.Active = state != EQuestState.Rewarded;
        tick.Active = state == EQuestState.Rewarded;
    }

    Picture? RewardPicture() => quest switch
    {
        { IsForSkin: true } => RewardHelper.PictureOfSkin(quest.RewardTypeEnum),
        { RewardTypeEnum: ERewardType.Money } => Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Basic),
        { RewardTypeEnum: ERewardType.Jewel } => Pictures.Get("IconJewel"),
        _ => CurrencyUtil.GetCurrencySprite(quest.RewardTypeEnum, quest.RewardValue),
    };

    static string PictureOf(EQuestImageType image) => image switch
    {
        EQuestImageType.PineappleJuice => nameof(ItemType.PineappleJuice),
        EQuestImageType.Icecream => nameof(ItemType.Icecream2),
        EQuestImageType.Coke => nameof(ItemType.Coffee4),
        EQuestImageType.Burger => "IconBurger",
        EQuestImageType.Potato => "IconFries",
        EQuestImageType.Hotdog => "IconHotdog",
        EQuestImageType.BurgerPackage or EQuestImageType.HawaiiPackage => "IconPackage",
        EQuestImageType.Table => "IconSeat",
        _ => "IconStar",
    };
}
