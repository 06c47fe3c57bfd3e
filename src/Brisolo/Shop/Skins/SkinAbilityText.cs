using System.Globalization;
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What skins are good for, as players read it.</summary>
public static class SkinAbilityText
{
    /// <summary>By ability, beginning with none.</summary>
    static readonly (string Icon, Color Color)[] Looks =
    [
        ("IconSkin", Inks.Grey), ("IconSpeed", Inks.Pink), ("IconCapacity", Inks.Green), ("IconPriceUp", Inks.Blue), ("IconPackage", Inks.Purple),
        ("IconBolt", Inks.Pink), ("IconStaff", Inks.Green), ("IconEmploy", Inks.Coral), ("IconBurger", Inks.Yellow),
    ];

    public static string TitleOf(ESkinAbilityType type) => $"SKIN_ABILITY_{(int)type}".Locale();

    public static Picture? IconOf(ESkinAbilityType type) => Pictures.Get(Looks[(int)type].Icon);

    public static Color ColorOf(ESkinAbilityType type) => Looks[(int)type].Color;

    /// <summary>Speeds are shown ten times as large as they are, machines in percent: "+3", "+25%".</summary>
    public static string Of(float value, ESkinAbilityType type) => type switch
    {
        ESkinAbilityType.PlayerSpeedUp or ESkinAbilityType.StaffSpeedUp => $"+{Rounded(value * 10)}",
        ESkinAbilityType.MachineSpeedUp => $"+{Rounded(value * 100)}%",
        _ => "+" + value.ToString(CultureInfo.InvariantCulture),
    };

    static int Rounded(float value) => (int)(value + 0.5f);
}
