/*
 * Shows one staff member as a card in the grid and passes presses on to the StaffView that owns
 * it. The static Build creates the component and lays out its parts once; Show then assigns a
 * person and sets what depends on his state. The two buttons hand over whoever is in Data when
 * they are pressed, so Show has to have run before a press can mean anything.
 */
using Brisolo.Content;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The card of somebody who can be drawn: a shadow until he is, and then his face, his level and where he works.</summary>
public sealed class StaffForm : Component
{
    public static readonly Vector2 Size = new(142, 204);

    const float PortraitScale = 0.86f;

    StaffPortrait portrait = null!;
    ExpGauge gauge = null!;
    Label level = null!, mark = null!, notYet = null!;
    Image rim = null!, markGround = null!;

    public StaffInst Data { get; private set; } = null!;

    public Button BtnSelect { get; private set; } = null!;

    public Button BtnInfo { get; private set; } = null!;

    internal static StaffForm Build(SceneObject grid, StaffView screen) => grid.AddBox("StaffCard").Object.Add<StaffForm>(card => card.Build(screen));

    /// <summary>
    /// Everything that varies is set again on each call, so nothing is left over from an earlier
    /// person or state. The mark prefers "new" to the place of work, and is hidden for somebody who
    /// is neither new nor equipped. Restaurants count from zero, so an EquipStageId of 2 is shown
    /// as 3.
    /// </summary>
    internal void Show(StaffInst staff, bool isSelected, bool isNew)
    {
        Data = staff;
        (Object.Name, BtnSelect.Object.Name, BtnInfo.Object.Name) = ($"Staff{staff.ID}Card", $"Staff{staff.ID}Button", $"Staff{staff.ID}InfoButton");
        portrait.Show(staff);
        gauge.Show(staff);
        // Somebody not yet drawn can't be selected, and the "not drawn" text stands where his
        // gauge would be.
        BtnSelect.Interactable = gauge.Object.Active = staff.IsUnlock;
        // The résumé button comes with the selection, so a first press selects and a second one
        // can open the résumé.
        BtnInfo.Object.Active = rim.Object.Active = isSelected;
        notYet.Object.Active = !staff.IsUnlock;
        level.Text = staff.IsUnlock ? staff.LevelText : "";
        (mark.Text, string ground) = isNew ? (LocaleKey.STAFF_NEW.Locale(), "BarCoral")
            : staff.EquipStageId == gameManager.StageId ? (LocaleKey.STAFF_HERE.Locale(), "BarGreen")
            : (LocaleKey.STAFF_ELSEWHERE.Locale(staff.EquipStageId + 1), "BarBlue");
        (markGround.Picture, markGround.Object.Active) = (Pictures.Get(ground), isNew || staff.IsEquipped);
    }

    void Build(StaffView screen)
    {
        // The rim is only decoration and must not take presses from the card.
        rim = Object.AddPanel("Rim", "Plate");
        (rim.Color, rim.CatchesPresses) = (Inks.Purple, false);
        rim.Rect.Stretch(-6, -6, -6, -6);
        SceneObject face = Object.AddPanel("Face", "Plate").Rect.Stretch().Object;
        // Data is read at the press and not here, where it is still null.
        BtnSelect = face.AddPress(() => screen.Select(Data));
        portrait = new StaffPortrait(face.AddBox("Photo").Pin(Anchor.Center, 0, 20).Object, PortraitScale);
        level = face.AddText("Level", "", TextSizes.Small).Rimmed(Inks.Ink);
        level.Align = Anchor.Right;
        level.Rect.Pin(Anchor.TopRight, 10, 6).Sized(100, 28);
        gauge = new ExpGauge(face, height: 30);
        // 142 - 14 leaves a gauge 128 wide.
        gauge.Object.Get<UiRect>()!.Pin(Anchor.Bottom, 0, 7).Sized(Size.X - 14, 30);
        notYet = face.AddText("NotYet", LocaleKey.STAFF_NOT_DRAWN.Locale(), TextSizes.Small).Soft();
        notYet.Rect.Band(Anchor.Bottom, 7, 30);
        markGround = face.AddPanel("Mark", "BarCoral");
        markGround.CatchesPresses = false;
        mark = markGround.Rect.Pin(Anchor.TopLeft, -6, -12).Sized(66, 32).Object.AddText("Text", "", TextSizes.Small).Rimmed(Inks.Ink.WithAlpha(0.6f));
        BtnInfo = Object.AddButton("InfoButton", ButtonColor.Purple, Size.X - 8, 62).OnClick(() => screen.OpenInfo(Data));
        BtnInfo.Write(LocaleKey.STAFF_RESUME.Locale(), TextSizes.Body);
        // The button reaches from 2 to 64 above the lower edge, and so lies over the gauge, which
        // takes up 7 to 37.
        BtnInfo.Object.Get<UiRect>()!.Pin(Anchor.Bottom, 0, 2);
    }
}
