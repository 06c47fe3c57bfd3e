using Brisolo.Content;
using Brisolo.Game.Helper;
using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>One reward on a card that fills a cell of any size: its picture, and below that how much it is.</summary>
public sealed class RewardCell : Component
{
    const float Gap = 12;           // between the cards of neighbouring cells
    const float TextShare = 0.34f;  // of the card's height

    UiRect card = null!;
    Image icon = null!;
    Label amount = null!;

    public ERewardType Type { get; private set; }

    public int Value { get; private set; }

    public static RewardCell Build(SceneObject grid) => grid.AddBox("Reward").Object.Add<RewardCell>(cell =>
    {
        cell.card = cell.Object.AddPanel("Card", "Card").Rect;
        cell.icon = cell.card.Object.AddPicture("Icon", "IconGift");
        cell.icon.Rect.Stretch(Gap, 1.5f * Gap, Gap).AnchorMin = new Vector2(0, TextShare);
        cell.amount = cell.card.Object.AddText("Amount", "", TextSizes.Amount);
        cell.amount.Rect.Stretch(Gap / 2, 0, Gap / 2, Gap).AnchorMax = new Vector2(1, TextShare);
        cell.amount.Shrinks = true;
    });

    /// <summary><paramref name="overlap"/> is how far the cells reach into one another; the cards in them never do.</summary>
    public void Show(ERewardType type, int value, float overlap = 0, bool isMaxMoney = false)
    {
        (Type, Value) = (type, value);
        card.Stretch(left: (overlap + Gap) / 2, right: (overlap + Gap) / 2);
        icon.Picture = CurrencyUtil.GetCurrencySprite(type, value, isMaxMoney) ?? Pictures.Get("IconGift");
        RewardHelper.GetRewardDesc(type, value, amount, "min", "day");
    }
}
