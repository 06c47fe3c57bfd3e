/*
 * Adds up the money and jewels that can be read on a part of the screen. On writes the pictures
 * and labels below a thing as one line of text, in which Amount finds icons followed by numbers.
 * OnButton does the same for a button and makes a bare price negative.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Brisolo.Tests.Ui;

/// <summary>Money and jewels, read from the screen as players read them: an icon, and the number beside it.</summary>
readonly partial record struct ShownSum(double Money, double Jewels)
{
    const string JewelIcon = "Picture/IconJewel", MoneyIcon = "Picture/IconMoney";

    /// <summary>
    /// Several paths may lead to one picture; DistinctBy keeps the first, as ToDictionary would
    /// throw on a second.
    /// </summary>
    static readonly Lazy<Dictionary<Picture, string>> Icons = new(static () => Assets.PathsOf<Picture>()
        .Where(static path => path.StartsWith(JewelIcon, StringComparison.Ordinal) || path.StartsWith(MoneyIcon, StringComparison.Ordinal))
        .DistinctBy(static path => Assets.Find<Picture>(path))
        .ToDictionary(static path => Assets.Find<Picture>(path)!));

    public static ShownSum operator +(ShownSum one, ShownSum other) => new(one.Money + other.Money, one.Jewels + other.Jewels);

    public static ShownSum operator -(ShownSum one, ShownSum other) => new(one.Money - other.Money, one.Jewels - other.Jewels);

    public static ShownSum On(SceneObject thing)
    {
        ShownSum sum = default;
        // A money icon followed by "16.66K" gives 16,660 money; without a match the sum stays
        // zero.
        foreach (Match amount in Amount().Matches(string.Join(' ', thing.GetAllInChildren<Graphic>().Select(Write))))
        {
            double value = double.Parse(amount.Groups["number"].ValueSpan, CultureInfo.InvariantCulture)
                * amount.Groups["unit"].Value switch { "K" => 1_000, "M" => 1_000_000, _ => 1 };
            sum += amount.Groups["icon"].Value == JewelIcon ? new(0, value) : new(value, 0);
        }

        return sum;
    }

    /// <summary>What a click brings. A button that shows nothing but its price shows it without a minus.</summary>
    public static ShownSum OnButton(SceneObject button)
    {
        bool isPrice = button.Get<CurrencyButtonView>() != null || button.Name.EndsWith("DrawJewelButton", StringComparison.Ordinal);
        return isPrice ? default(ShownSum) - On(button) : On(button);
    }

    /// <summary>
    /// Other pictures become empty text, so they don't part an icon from its number.
    /// </summary>
    static string Write(Graphic graphic) => graphic switch
    {
        Label label => label.Text,
        Image { Picture: { } picture } when Icons.Value.TryGetValue(picture, out string? path) => $"<sprite={path}>",
        _ => "",
    };

    /// <summary>
    /// Variants of an icon count alike, as the rest of the name is skipped; a word between icon and
    /// number prevents the match.
    /// </summary>
    [GeneratedRegex($@"<sprite=(?<icon>{JewelIcon}|{MoneyIcon})\w*>\s*(?<number>-?[\d.]+)(?<unit>[KM]?)")]
    private static partial Regex Amount();
}
