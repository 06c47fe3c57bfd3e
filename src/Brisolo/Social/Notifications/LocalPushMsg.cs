using Vantrel.Util;

namespace Brisolo;

/// <summary>What a device could tell a player who has been away. Nothing schedules it: a desktop game stays quiet when it is closed.</summary>
public static class LocalPushMsg
{
    // A restaurant's name is the same in every language.
    static readonly string[] Restaurants = ["Warm Bun House", "Gull's Fish Shack", "Boulevard Café", "Park Pizzeria", "Snow Lodge"];

    /// <summary>All messages in the language of the device, which need not be the game's, and in a new order each time.</summary>
    public static List<(string Title, string Contents)> RegistMobileNotifications()
    {
        List<(string, string)> messages = In(DeviceLanguage.Tag);
        messages.Shuffle();
        return messages;
    }

    /// <param name="culture">Such as "pt-BR". English stands in for every language that has no texts.</param>
    public static List<(string Title, string Contents)> In(string culture)
    {
        PushTexts texts = DeviceLanguage.Of(culture) switch
        {
            SystemLanguage.French => PushTexts.French,
            SystemLanguage.German => PushTexts.German,
            SystemLanguage.Japanese => PushTexts.Japanese,
            SystemLanguage.Korean => PushTexts.Korean,
            SystemLanguage.Portuguese => PushTexts.Portuguese,
            SystemLanguage.ChineseTraditional => PushTexts.Chinese,
            _ => PushTexts.English,
        };
        return [.. Restaurants.Select(name => (texts.Yours.Replace("{0}", $"👏{name}👏", StringComparison.Ordinal), texts.Manage)), .. texts.News];
    }
}
