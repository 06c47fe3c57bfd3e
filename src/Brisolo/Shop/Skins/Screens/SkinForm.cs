/*
 * Adds the shop's controls below the common photo. Build makes all the parts once, and UpdateInfo
 * then shows those that fit the state: ways to get a locked skin, a button to wear an owned one,
 * or a line saying that it is worn.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A card of the skin shop: the photo, and below it the ways to get the skin or to wear it.</summary>
public sealed class SkinForm : SkinCard
{
    internal static readonly Vector2 Size = new(220, 460);

    const float ButtonWidth = 196;

    SkinButtons buttons = null!;
    Label _txtCond = null!;
    Button _btnSelect = null!;
    SceneObject _objCheck = null!;

    public override void UpdateInfo(bool isPreviewed)
    {
        base.UpdateInfo(isPreviewed);
        (_txtCond.Object.Active, _txtCond.Text) = (IsLock && Data.IsEarned, Data.Condition);
        (_btnSelect.Object.Name, _btnSelect.Object.Active, _objCheck.Active) = ($"Skin{Data.id}EquipButton", !IsLock && !IsEquipped, IsEquipped);
        buttons.Show(Data, isOffered: IsLock);
    }

    internal static SkinForm Build(SceneObject row, SkinScreen screen, Action<SkinForm> selected) => row.AddPanel("Skin", "Card").Object.Add<SkinForm>(card =>
    {
        SceneObject column = card.Object;
        column.Add<RowLayout>(line => (line.IsColumn, line.Align, line.Spacing, line.Padding) = (true, Anchor.Top, 4, new Padding(12)));
        card.AddPhoto(ButtonWidth, ButtonWidth, () => selected(card));
        card.Photo.Add<FillsRoom>().Height = true;
        card._txtCond = column.AddParagraph("Condition", "").Soft();
        card._objCheck = column.AddLabel("Worn", LocaleKey.SKIN_EQUIPPED.Locale(), TextSizes.Heading).Object;
        // The photo and this button run the same callback, so whoever passes it in has to tell a
        // preview from a wish to wear the skin by the card's state.
        card._btnSelect = column.AddButton("Equip", ButtonColor.Green, LocaleKey.SKIN_EQUIP.Locale(), width: ButtonWidth, height: SkinButtons.Height)
            .OnClick(() => selected(card));
        // TakesJewelsForTokenSkins is left false here, so in these cards jewels replace videos
        // only for skins priced in Money.
        card.buttons = new SkinButtons(column, screen, ButtonWidth);
    });
}
