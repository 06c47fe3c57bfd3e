/*
 * Shows one house of the round and what is delivered there. Build makes the pictures once, and
 * Show sets them for a place counted from 0: served houses carry a tick, the next one glows, and
 * those not yet served show their prize. The amount comes from the delivery manager, the picture
 * mostly from the reward itself.
 */
using Brisolo.Content;
using Vantrel.SequentialRewards;
using Vantrel.Statics;

namespace Game.Delivery;

/// <summary>A house on the courier's round, with its prize on the front.</summary>
sealed class DeliveryStop : Component
{
    const float IconScale = 0.5f;
    const float LargestIcon = 80;

    Image house = null!;
    Image icon = null!;
    Label amount = null!;
    SceneObject glow = null!;
    SceneObject tick = null!;

    internal static DeliveryStop Build(SceneObject town) => town.AddBox("Stop").Object.Add<DeliveryStop>(static stop => stop.Build());

    internal void Show(IRewardItem reward, int place, int stopsDone, bool isLast)
    {
        // With 2 stops done, places 0 and 1 are ticked and place 2 glows.
        bool isDone = place < stopsDone;
        // The last stop gets the villa; the others repeat the house kinds in turn.
        house.Picture = Pictures.Get(isLast ? "DeliveryVilla" : $"DeliveryHouse{place % TownPictures.HouseKinds}");
        Prize prize = DeliveryManager.Instance.ShownAt(place);
        icon.Picture = prize.Type == ERewardType.Money ? prize.Icon : reward.GetIcon(isLast);
        // Each side is capped on its own: 200 by 120 is halved to 100 by 60, then cut to 80 by 60.
        icon.Rect.SizeDelta = Vector2.Min(IconScale * reward.GetIconSize(isLast), new Vector2(LargestIcon));
        amount.Text = prize.Text;
        (icon.Object.Active, tick.Active, glow.Active) = (!isDone, isDone, place == stopsDone);
        amount.Color = isDone ? Inks.Grey : Inks.Ink;
    }

    void Build()
    {
        // The pivot at the middle of the bottom edge makes the position given by the map the foot
        // of the house.
        Object.Get<UiRect>()!.Sized(TownPictures.HouseWidth, TownPictures.HouseHeight).Pivot = new Vector2(0.5f, 0);
        glow = Object.AddPicture("Glow", "Glow", 290).Object;
        glow.Get<Image>()!.Color = "#FFF7A8";
        glow.Add<UIScale>();
        house = Object.AddPicture("House", "DeliveryVilla");
        icon = Object.AddPicture("Icon", "IconGift");
        tick = Object.AddPicture("Delivered", "IconTicked", 58).Object;
        // Icon and tick can share one spot because Show never has both active.
        icon.Rect.AnchoredPosition = tick.Get<UiRect>()!.AnchoredPosition = new Vector2(0, -8);
        amount = Object.AddText("Amount", "", TextSizes.Body);
        amount.Rect.Band(Anchor.Bottom, 6, 36);
    }
}
