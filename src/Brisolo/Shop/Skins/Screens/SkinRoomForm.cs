/*
 * Adds a small pill with one ability to the common photo. Build makes the photo and the pill, and
 * SetInfo fills the pill whenever the card is given a skin.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A card of the skin room. Where all owned skins count, it shows the first thing that this one adds.</summary>
public sealed class SkinRoomForm : SkinCard
{
    internal static readonly Vector2 Size = new(150, 176);

    SceneObject _imgAbilityBox = null!;
    Image _imgAbilityIcon = null!;
    Label _txtAbility = null!;

    public override void SetInfo(Skin data)
    {
        base.SetInfo(data);
        (ESkinAbilityType type, float value) = data.UnlockAbilityData.FirstOrDefault(static ability => ability.Value != 0);
        // Abilities with a value of zero are passed over. If none is left, the default pair is
        // read as None and the pill is hidden, which relies on None being the enum's zero value.
        _imgAbilityBox.Active = SkinManager.CountsAllOwned && type != ESkinAbilityType.None;
        (_imgAbilityIcon.Picture, _txtAbility.Text) = (SkinAbilityText.IconOf(type), SkinAbilityText.Of(value, type));
    }

    internal static SkinRoomForm Build(SceneObject grid, Action<SkinRoomForm> selected) => grid.AddBox("Skin").Object.Add<SkinRoomForm>(card =>
    {
        // Has to come first, because Photo is null until then and the pill is placed inside it.
        card.AddPhoto(Size.X, Size.Y, () => selected(card));
        card._imgAbilityBox = card.Photo.AddPanel("Ability", "SmallPill").Rect.Pin(Anchor.Bottom, 0, -4).Sized(112, 38).Object;
        card._imgAbilityBox.Add<RowLayout>().Spacing = 4;
        card._imgAbilityIcon = card._imgAbilityBox.AddPicture("Icon", "IconSkin", 34);
        card._txtAbility = card._imgAbilityBox.AddLabel("Value", "", TextSizes.Small);
    });
}
