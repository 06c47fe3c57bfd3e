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

    /// <summary>How many times as large as it is players see it: speeds ten times, machines in percent.</summary>
    public static float FactorOf(ESkinAbilityType type) => type switch
    {
        ESkinAbilityType.PlayerSpeedUp or ESkinAbilityType.StaffSpeedUp => 10,
        ESkinAbilityType.MachineSpeedUp => 100,
        _ => 1,
    };

    /// <summary>As "+3" or "+25%".</summary>
    public static string Of(float value, ESkinAbilityType type)
    {
        float factor = FactorOf(type);
        string number = (factor > 1 ? (int)((value * factor) + 0.5f) : value).ToString(CultureInfo.InvariantCulture);
        return type == ESkinAbilityType.MachineSpeedUp ? $"+{number}%" : $"+{number}";
    }
}
