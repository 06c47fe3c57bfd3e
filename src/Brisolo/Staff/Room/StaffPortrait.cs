/*
 * Draws one staff member in a card as layered pictures: grade background, clipped photo, grade
 * stars and padlock. The two internal Show methods, for StaffInst and for StaffRoomInst, set the
 * pictures through a shared private one and then choose colours and visibility by their own rules.
 * OpenLock only animates the padlock away; a later Show puts it back into a definite state.
 */
using Brisolo.Content;
using Game.Staff;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>A staff member's photo on the colour of his grade, dimmed and behind a padlock until he is unlocked.</summary>
sealed class StaffPortrait
{
    const float PunchSeconds = 0.2f;
    const float FadeSeconds = 0.1f;

    static readonly Color Dimmed = "#A9A2BC";
    static readonly Color Unknown = "#0A061450";
    /// <summary>
    /// Borrows the alpha of Unknown, which must stay declared above it because static fields are
    /// initialised in textual order.
    /// </summary>
    static readonly Color Nobody = Color.FromHex(StaffManager.STAFF_NONE_COLOR_HEX_CODE).Shade(0.15f).WithAlpha(Unknown.A);

    readonly Image _imgGradeBackground;
    readonly Image _imgThumb;
    readonly Image _imgLock;
    readonly Image stars;

    internal StaffPortrait(SceneObject card, float scale = 1)
    {
        _imgGradeBackground = card.AddPicture("Portrait", "StaffGroundNone");
        SceneObject frame = _imgGradeBackground.Object;
        frame.LocalScale = new Vector3(scale);
        // Only the photo goes into the clipped window. Stars and padlock hang on the frame
        // instead, so they can overlap its edge.
        SceneObject window = frame.AddBox("Window").Stretch().Object.Add<ClipArea>().Object;
        _imgThumb = window.AddPicture("Thumbnail", "IconStaff", 260);
        _imgThumb.Rect.Pin(Anchor.Center, 0, -14);
        stars = frame.AddPicture("Grade", "StaffGradeNone");
        stars.Rect.Pin(Anchor.Bottom, 0, -8);
        _imgLock = frame.AddPicture("Lock", "IconLock", 52);
        _imgLock.Rect.Pin(Anchor.TopLeft, -8, -8);
    }

    internal Picture? Thumbnail => _imgThumb.Picture;

    internal Picture? GradeBackground => _imgGradeBackground.Picture;

    /// <summary>Of somebody who has not been drawn only a shadow shows, and so does of nobody.</summary>
    internal void Show(StaffInst? staff)
    {
        Show(staff?.Grade ?? EStaffGradeType.None, StaffSkinStorage.Of(staff));
        (_imgThumb.Color, _imgGradeBackground.Color) = staff is { IsUnlock: true } ? (Color.White, Color.White)
            : (staff == null ? Nobody : Unknown, Color.White.WithAlpha(0.5f));
        (_imgLock.Object.Active, stars.Object.Active) = (false, staff != null);
    }

    /// <summary>
    /// Somebody locked whose turn has come gets full colour but keeps the padlock; only those
    /// further down the line are dimmed.
    /// </summary>
    internal void Show(StaffRoomInst staff)
    {
        Show(staff.Grade, StaffSkinStorage.Of(staff));
        // A fade begun by OpenLock would otherwise run on and make the padlock set up below
        // transparent.
        Tweens.Kill(_imgLock);
        _imgThumb.Color = _imgGradeBackground.Color = staff.IsUnlock || staff.IsInOrder ? Color.White : Dimmed;
        (_imgLock.Picture, _imgLock.Color, _imgLock.Object.Active) = (Pictures.Get("IconLock"), Color.White, !staff.IsUnlock);
    }

    /// <summary>
    /// Call it after Show, which sets the background of the real grade again. The stars stay hidden
    /// until the Show for a StaffInst switches them on.
    /// </summary>
    internal void LeaveOutGrade() =>
        (_imgGradeBackground.Picture, stars.Object.Active) = (StaffSkinStorage.GetStaffGradeBackgroundSprite(EStaffGradeType.None), false);

    internal void OpenLock()
    {
        _imgLock.Picture = Pictures.Get("IconUnlock");
        OneShotEffects.Glint(_imgLock.Rect);
        _imgLock.Object.PunchScale(new Vector3(1.1f), PunchSeconds, swings: 2);
        // The fade waits for the punch to end, so the padlock is gone after 0.2 + 0.1 = 0.3
        // seconds. Its object stays active at alpha 0 until the next Show.
        _imgLock.TweenColorAlpha(0, FadeSeconds).Delay(PunchSeconds);
    }

    void Show(EStaffGradeType grade, StaffSkinSrc skin)
    {
        _imgGradeBackground.Picture = StaffSkinStorage.GetStaffGradeBackgroundSprite(grade);
        stars.Picture = StaffSkinStorage.GetStaffGradeSprite(grade);
        _imgThumb.Picture = skin.Thumbnail;
    }
}
