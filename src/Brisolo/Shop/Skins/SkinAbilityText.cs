using System.Globalization;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What skins are good for, as players read it.</summary>
public static class SkinAbilityText
{
    /// <summary>Speeds are shown ten times as large as they are, machines in percent: "+3", "+25%".</summary>
    public static string Of(float value, ESkinAbilityType type) => type switch
    {
        ESkinAbilityType.PlayerSpeedUp or ESkinAbilityType.StaffSpeedUp => $"+{Rounded(value * 10)}",
        ESkinAbilityType.MachineSpeedUp => $"+{Rounded(value * 100)}%",
        _ => "+" + value.ToString(CultureInfo.InvariantCulture),
    };

    static int Rounded(float value) => (int)(value + 0.5f);
}
