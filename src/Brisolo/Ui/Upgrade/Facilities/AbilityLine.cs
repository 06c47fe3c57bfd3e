using Vantrel.Statics;

namespace Brisolo;

/// <summary>One thing in which a station in some grade and look is better than a new one.</summary>
/// <param name="Gain">By how much, for a grade and a look.</param>
public sealed record AbilityLine(string LabelKey, Func<int, int, int> Gain, string Unit)
{
    internal const string Better = "<color=#059800>";

    /// <summary>For seconds that something takes. Rounded up in single precision, so a ratio of 0.7 reads 31%.</summary>
    public static AbilityLine FasterBy(Func<int, int, float> seconds) =>
        new(LocaleKey.UPGRADE_ABILITY_SPEED, (grade, look) => (int)MathF.Ceiling((1 - (seconds(grade, look) / seconds(0, 0))) * 100), "%");

    public static AbilityLine Plus(string labelKey, Func<int, int, float> value, string unit = "") =>
        new(labelKey, (grade, look) => (int)(value(grade, look) - value(0, 0)), unit);

    /// <summary>Null when there is no gain to tell of.</summary>
    public string? TextOf(int grade, int look) => Gain(grade, look) is not 0 and var gain ? $"{LabelKey.Locale()} {Better}+{gain}{Unit}</color>" : null;
}
