/*
 * Displays one quest and lets the player claim its reward. AddParts builds an empty row, AddTo
 * takes one from the pool and ties it to a quest, and Refresh fills in everything that changes
 * with progress. AddTo doesn't call Refresh, so the caller must do so before the row is right.
 * Claiming goes through the quest manager, whose Changed event brings the window to refresh its
 * rows.
 */
using Brisolo.Content;
using Brisolo.Game.Helper;
using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>One quest in the event's window: what it asks for, how far it has come, and what it pays.</summary>
sealed class EventStageQuestFormView : Component
{
    const float PictureSize = 76;
    const float GaugeHeight = 34;
    const float ButtonWidth = 176;
    const float SkinScale = 2.1f;           // the prize stands taller than its button
    const int FirstStar = 1;                // on the restaurant's badge from the start; levels count from there

    EventStageQuestInst quest = null!;
    Image picture = null!;
    Label task = null!;
    Slider gauge = null!;
    Label count = null!;
    Button claim = null!;
    Label reward = null!;
    Image rewardIcon = null!;
    SceneObject dot = null!;
    SceneObject tick = null!;

    internal static EventStageQuestFormView Build(SceneObject parent, bool isForSkin) =>
        parent.AddRowCard("Quest", isForSkin ? "CardGold" : "Card").Add<EventStageQuestFormView>(row => row.AddParts(isForSkin));

    /// <summary>Takes a row for this quest from the pool.</summary>
    internal static EventStageQuestFormView AddTo(SceneObject list, EventStageQuestInst quest)
    {
        // Rows for outfits have their own pool kind because card and icon scale are fixed when a
        // row is built.
        UIPrefab kind = quest.IsForSkin ? UIPrefab.QuestFormViewForSkin : UIPrefab.QuestFormView;
        // A pooled row may have served another quest, so the quest, both object names, the picture
        // and the task are set anew on each use.
        EventStageQuestFormView row = objectPoolManager.PopFromPool(kind, list).Get<EventStageQuestFormView>()!;
        (row.quest, row.Object.Name, row.claim.Object.Name) = (quest, $"Quest{quest.QuestId}", ClaimButtonOf(quest));
        (row.picture.Picture, row.task.Text) = (Pictures.Get(PictureOf(quest.Row.QuestImageTypeEnum)), quest.Row.QuestNameKey.Locale());
        return row;
    }

    /// <summary>
    /// EventChores finds the button by this name, so the name on the row and the one it looks for
    /// must both come from here.
    /// </summary>
    internal static string ClaimButtonOf(EventStageQuestInst quest) => $"Quest{quest.QuestId}ClaimButton";

    internal void Refresh()
    {
        EQuestState state = quest.State;
        // The cast avoids whole-number division: 3 of 4 gives 0.75, not 0. Count stops at the
        // target, so the value doesn't pass 1.
        gauge.Value = (float)quest.Count / quest.Row.target_value;
        // Progress quests count levels gained, while the badge starts at one star. A count of 2
        // with a target of 4 therefore reads 3/5, though the gauge stands at a half.
        int before = quest.Row.QuestConditionTypeEnum == EQuestConditionType.QCN_E_PROGRESS ? FirstStar : 0;
        count.Text = $"{before + quest.Count}/{before + quest.Row.target_value}";
        // The amount is what a claim would bring now, so it can change between two refreshes; an
        // outfit has a text instead of a number.
        reward.Text = quest.IsForSkin ? LocaleKey.EVENT_SKIN.Locale() : Common.Helper.GetCountText(quest.Prize.Value);
        rewardIcon.Picture = RewardPicture();
        // A running quest keeps its button visible but grey and dead; only a complete one can be
        // pressed, and the red dot follows it.
        claim.Colored(state == EQuestState.Complete ? ButtonColor.Green : ButtonColor.Gray).Interactable = state == EQuestState.Complete;
        dot.Active = claim.Interactable;
        // Once the reward is paid, the tick takes the button's place.
        claim.Object.Active = state != EQuestState.Rewarded;
        tick.Active = state == EQuestState.Rewarded;
    }

    /// <summary>
    /// No quest is known yet at this point, so texts stay empty and the pictures are placeholders
    /// until AddTo and Refresh.
    /// </summary>
    void AddParts(bool isForSkin)
    {
        picture = Object.AddPicture("Picture", "IconStar", PictureSize);

        SceneObject middle = Object.AddColumn("Task", gap: 4);
        task = middle.AddParagraph("Name", "", align: Anchor.Left);
        gauge = middle.AddGauge("Gauge");
        gauge.Object.Wide().GetOrAdd<UiRect>().Sized(0, GaugeHeight);
        count = gauge.Object.AddText("Count", "", TextSizes.Small).Rimmed(Inks.Ink);

        // The quest is read at the moment of the click, so a reused row claims the one it shows
        // now. The manager ignores a quest that isn't complete.
        claim = Object.AddButton("ClaimButton", ButtonColor.Green, ButtonWidth, PictureSize)
            .OnClick(() => GameFeatures.Get<EventStageQuestManager>().Claim(quest));
        reward = claim.Write("", TextSizes.Body, "IconGift");
        rewardIcon = reward.Object.Parent!.Find("Icon")!.Get<Image>()!;
        if (isForSkin)
            rewardIcon.Object.LocalScale = new Vector3(SkinScale);
        dot = claim.Object.AddRedDot();
        // As large as the claim button, so the tick fills the same space when the two are swapped.
        tick = Object.AddBox("Paid").Sized(ButtonWidth, PictureSize).Object;
        tick.AddPicture("Tick", "IconTicked", 60);
    }

    /// <summary>
    /// Outfits are tested first, by kind rather than by a single reward type; whatever is neither
    /// outfit, money nor jewels gets a picture that may depend on its amount.
    /// </summary>
    Picture? RewardPicture() => quest switch
    {
        { IsForSkin: true } => RewardHelper.PictureOfSkin(quest.RewardTypeEnum),
        { RewardTypeEnum: ERewardType.Money } => Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Basic),
        { RewardTypeEnum: ERewardType.Jewel } => Pictures.Get("IconJewel"),
        _ => CurrencyUtil.GetCurrencySprite(quest.RewardTypeEnum, quest.RewardValue),
    };

    /// <summary>
    /// Both package quests share a picture, and an image type not named here falls back to the
    /// star.
    /// </summary>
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
