/*
 * Shows one reward as a golden card with an icon, a text and an unlock badge. Build makes the card
 * empty, and Init fills it for a reward, so a card can be used again for another.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Something that opens with a star level: a picture and its name.</summary>
public sealed class StarLevelUpRewardView : Component
{
    public static readonly Vector2 Size = new(264, 104);

    const string TextKey = "STAR_LEVEL_REWARD_";

    Image _image = null!;
    Label _text = null!;

    public static StarLevelUpRewardView Build(SceneObject parent)
    {
        SceneObject card = parent.AddRowCard("LevelReward", "CardGold");
        card.Get<RowLayout>()!.Spacing = 4;
        return card.Add<StarLevelUpRewardView>(view =>
        {
            view._image = card.AddPicture("Icon", "IconGift", 72);
            view._text = card.AddParagraph("Text", "", 25);
            card.AddPicture("Unlocked", "IconUnlock", 44).Rect.Badge(Anchor.TopRight, -8, -14);
        });
    }

    public void Init(EStarLevelRewardType reward)
    {
        LevelUpRewardId icon = LevelRewards.IconOf(reward);
        _image.Picture = SpriteStorage.Get(icon);
        // The icon's number also picks the text: an icon with number 3 reads STAR_LEVEL_REWARD_3.
        // Renumbering the icons therefore changes the texts too.
        _text.Text = $"{TextKey}{(int)icon}".Locale();
    }
}
