/*
 * Lays out one on/off option as a pressable card: plate with icon, title, state text and lever.
 * The row holds no value of its own; the press action changes the option, and the owner then calls
 * Show to redraw. Until the first Show the state text is empty.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Game.UI;

/// <summary>One option of the settings. A press anywhere on its card flips the switch.</summary>
sealed class SettingRow
{
    const float PlateSize = 76;
    const float IconSize = 54;
    static readonly Vector2 SwitchSize = new(115, 60);

    readonly Image plate;
    readonly Image icon;
    readonly Label state;
    readonly Image lever;

    internal SettingRow(SceneObject column, string name, string picture, string title, Action pressed)
    {
        Object = column.AddRowCard($"{name}Button");
        Object.AddPress(pressed);
        plate = Object.AddPanel("Plate", "Plate");
        plate.Rect.Sized(PlateSize, PlateSize);
        icon = plate.Object.AddPicture("Icon", picture, IconSize);
        Object.AddLabel("Title", title, TextSizes.Heading);
        Object.AddSpace();
        state = Object.AddLabel("State", "").Soft();
        lever = Object.AddPicture("Switch", "SwitchOn");
        lever.Rect.Sized(SwitchSize.X, SwitchSize.Y);
    }

    internal SceneObject Object { get; }

    /// <summary>
    /// Leaving out the picture keeps the icon given to the constructor; only a row whose icon
    /// differs between on and off needs to pass one.
    /// </summary>
    internal void Show(bool isOn, string? picture = null)
    {
        state.Text = (isOn ? LocaleKey.SETTING_ON : LocaleKey.SETTING_OFF).Locale();
        lever.Picture = Pictures.Get(isOn ? "SwitchOn" : "SwitchOff");
        plate.Color = isOn ? Inks.Purple : Inks.Grey;
        if (picture != null)
            icon.Picture = Pictures.Get(picture);
    }
}
