/*
 * Draws the photo part that the skin cards have in common and keeps its frame, ground and marks in
 * step with the player's skins. A subclass calls AddPhoto while it is being built, because SetInfo
 * and UpdateInfo write to the pictures made there. SetInfo must come before UpdateInfo, as the
 * lock and worn states are looked up through Data. Those states are asked of skinManager each
 * time, but the picture changes only when UpdateInfo is called again.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A skin's photo on the colour of its grade, with marks for locked and worn. The photo is the first child, and a button.</summary>
public abstract class SkinCard : Component
{
    const float ScaleFormMax = 1.05f;
    const float ScaleFormMin = 0.9f;
    const float Rim = 6;
    const float MarkSize = 46;

    static readonly Color Pale = Color.White.WithAlpha(0.55f);

    Image _imgSelectFrame = null!;
    Image _imgPnl = null!;
    Image _imgThumb = null!;
    SceneObject _objVip = null!;
    SceneObject _objLock = null!;
    SceneObject _objEquip = null!;

    public Skin Data { get; private set; } = null!;

    public bool IsLock => !skinManager.HasSkin(Data.id);

    public bool IsEquipped => skinManager.SelectedSkinIndex == Data.Index;

    protected SceneObject Photo { get; private set; } = null!;

    public virtual void SetInfo(Skin data)
    {
        (Data, Object.Name, Photo.Name) = (data, $"Skin{data.id}", $"Skin{data.id}Card");
        _imgPnl.Picture = StaffSkinStorage.GetStaffGradeBackgroundSprite((EStaffGradeType)data.grade);
        _imgThumb.Picture = Outfits.ThumbnailOf(data.Index);
        _objVip.Active = data.vip;
    }

    public virtual void UpdateInfo(bool isPreviewed)
    {
        Object.LocalScale = new Vector3(isPreviewed ? ScaleFormMax : ScaleFormMin);
        // Being previewed wins over being worn: a worn skin that is also tried on gets the yellow
        // frame, not the green one.
        _imgSelectFrame.Color = isPreviewed ? Inks.Yellow : IsEquipped ? Inks.Green : Color.White;
        _imgPnl.Color = IsLock && Data.IsEarned ? Pale : Color.White;
        (_objLock.Active, _objEquip.Active) = (IsLock, IsEquipped);
    }

    protected void AddPhoto(float width, float height, Action selected)
    {
        _imgSelectFrame = Object.AddPanel("Photo", "CardRim");
        Photo = _imgSelectFrame.Rect.Sized(width, height).Object;
        Photo.AddPress(selected);
        _imgPnl = Photo.AddPicture("Ground", "StaffGroundNone");
        _imgPnl.KeepsShape = false;
        _imgPnl.Rect.Stretch(Rim, Rim, Rim, Rim);
        // It is a child of the ground, so the insets below count from there: with a card 150 wide
        // the ground is 138, and 37.5 more on either side makes the thumbnail 213 wide.
        _imgThumb = _imgPnl.Object.AddPicture("Thumbnail", "IconSkin");

        // The photo is square, and the cook in it slim.
        _imgThumb.Rect.Stretch(-width / 4, -Rim, -width / 4, -Rim);
        _objVip = AddMark("Vip", "IconCrown", Anchor.TopRight);
        _objLock = AddMark("Lock", "IconLock", Anchor.TopLeft);
        _objEquip = AddMark("Worn", "IconTicked", Anchor.TopLeft);
    }

    SceneObject AddMark(string name, string icon, Anchor corner) => Photo.AddPicture(name, icon, MarkSize).Rect.Pin(corner, -2, -2).Object;
}
