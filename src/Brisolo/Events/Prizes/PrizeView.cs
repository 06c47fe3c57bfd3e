/*
 * Build lays out the box once with an empty amount, and Show fills it as often as needed, so a
 * view tells nothing until its first Show.
 */
namespace Brisolo;

/// <summary>The picture of a prize over its amount, in a box of any size.</summary>
public sealed class PrizeView : Component
{
    const float TextShare = 0.32f;      // of the height

    Image icon = null!;

    public Label Amount { get; private set; } = null!;

    public Prize Prize { get; private set; }

    public UiRect Rect => Object.Get<UiRect>()!;

    public static PrizeView Build(SceneObject parent, float width, float height) => parent.AddBox("Prize").Sized(width, height).Object.Add<PrizeView>(view =>
    {
        view.icon = view.Object.AddPicture("Icon", "IconGift");
        // The picture's anchors begin where the amount's end: in a box 100 high the split lies at
        // 32.
        view.icon.Rect.Stretch().AnchorMin = new Vector2(0, TextShare);
        view.Amount = view.Object.AddText("Amount", "", TextSizes.Body);
        view.Amount.Rect.AnchorMax = new Vector2(1, TextShare);
        view.Amount.Shrinks = true;
    });

    /// <summary>
    /// A picture from the caller wins over the prize's own icon.
    /// </summary>
    public void Show(Prize prize, Picture? picture = null) => (Prize, icon.Picture, Amount.Text) = (prize, picture ?? prize.Icon, prize.Text);
}
