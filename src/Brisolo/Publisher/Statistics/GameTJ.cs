/*
 * Sends the start and result of levels to TjManager and hands free events on to MyGameTj.
 * Level_Enter has to come first, because Level_Fail and Level_Succ take no name and report under
 * the one it left in currLevelName.
 */
using System.Globalization;
using Zt;

namespace Rv;

/// <summary>Statistics of levels that are entered, then won or lost.</summary>
public static class GameTJ
{
    public static string currLevelName { get; private set; } = "";

    public static void CustomEvent(string eventId, string? label) => MyGameTj.CustomEvent(eventId, label);

    public static void CustomEvent(string eventId, string? key, string? value, params string?[] keysAndValues) =>
        MyGameTj.CustomEvent(eventId, key, value, keysAndValues);

    public static void CustomEvent(string eventId, IReadOnlyDictionary<string, string?>? attributes) => MyGameTj.CustomEvent(eventId, attributes);

    /// <summary>
    /// The invariant culture keeps the name of a level the same whatever the device's language.
    /// </summary>
    public static void Level_Enter(int levelId) => Level_Enter(levelId.ToString(CultureInfo.InvariantCulture));

    public static void Level_Enter(string levelName)
    {
        currLevelName = levelName;
        Log.Info("=======> Level_Enter " + levelName);
        TjManager.Instance?.StartLevel(levelName);
    }

    public static void Level_Fail()
    {
        // The name stays after a result, so a second try without a new Level_Enter counts for the
        // same level.
        Log.Info("=======> Level_Fail " + currLevelName);
        TjManager.Instance?.FailLevel(currLevelName, "");
    }

    public static void Level_Succ()
    {
        Log.Info("=======> Level_Succ " + currLevelName);
        TjManager.Instance?.FinishLevel(currLevelName, "");
    }
}
