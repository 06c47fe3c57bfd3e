using Vantrel.Localize;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Something that opens with a star level: a picture and its name.</summary>
public sealed class StarLevelUpRewardView : Component
{
    const string TextKey = "STAR_LEVEL_REWARD_";
    const float Width = 150;
    const float Height = 172;

    Image _image = null!;
    Label _text = null!;

    public static StarLevelUpRewardView Build(SceneObject parent)
    {
        SceneObject card = parent.AddPanel("LevelReward", "Slot").Rect.Sized(Width, Height).Object;
        return card.Add<StarLevelUpRewardView>(view =>
        {
            view._image = card.AddPicture("Icon", "IconGift", 96);
            view._image.Rect.Pin(Anchor.Top, 0, 14);
            view._text = card.AddText("Text", "", 23);
            view._text.Rect.Stretch(8, 112, 8, 8);
        });
    }

    public void Init(EStarLevelRewardType reward)
    {
        LevelUpRewardId icon = LevelRewards.IconOf(reward);
        _image.Picture = SpriteStorage.Get(icon);
        _text.Localize($"{TextKey}{(int)icon}");
    }
}
