using Vantrel.Statics;

namespace Brisolo;

/// <summary>How a skill is shown, whoever has it.</summary>
/// <param name="Write">Puts a value into words; the second number is the value that everybody starts with.</param>
public sealed record SkillLook(string TextKey, string Icon, Color Tint, Func<float, float, string> Write)
{
    public static SkillLook Speed { get; } = new(
        LocaleKey.Move_Speed, "IconSpeed", "#D5EEFD", static (value, first) => $"{MathF.Round(100 * value / first)}%");

    public static SkillLook Capacity { get; } = new(LocaleKey.Capacity, "IconCapacity", "#FFE3CF", Count);

    public static SkillLook PriceUp { get; } = new(
        LocaleKey.PriceUp, "IconPriceUp", "#FFF1BF", static (notes, _) => Common.Helper.GetCountText((long)notes * gameManager.MoneyUnit, "+"));

    public static SkillLook Employ { get; } = new(LocaleKey.Employ, "IconEmploy", "#DDF5D3", Count);

    static string Count(float value, float first) => $"{(int)value}";
}
