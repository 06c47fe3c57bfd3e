using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// Before there was a file of all stages, each value lay in the preferences under a key of its own. A restaurant that the
/// file does not know begins with them. Its first save takes their place: left there, old piles would be paid out again.
/// </summary>
public sealed partial class InstanceSaveData
{
    const string ZonePrefix = "zone";
    const string OpenZonesBeforeRename = "stageExpandDic";

    /// <summary>Values whose name has changed by more than the prefix.</summary>
    static readonly Dictionary<string, string> OldNames = new()
    {
        ["zoneMachinesIngredientCount"] = "coffeeMachinesIngredientCount",
        ["zoneCounterFoodCount"] = "counterItemCount",
        ["zoneHRUpgradeOpenAreaCostCount"] = "hrUpgradeOpenAreaCostCount",
    };

    /// <summary>How the names begin that still older versions wrote, and nobody reads.</summary>
    static readonly string[] ObsoleteNames = ["expandStage", "Zone_1_expandStage", "Zone_2_expandStage", "selfServiceAreaCostCount"];

    /// <summary>What an event kept beside its record; the stage's id follows each.</summary>
    static readonly string[] OldEventKeys =
        ["EventMoney", "PlayerTotalEventMaxCountLevel", "PlayerTotalEventMoveSpeedLevel", "PlayerTotalEventPriceUpLevel", "Money_"];

    readonly OldKeys oldKeys = new();

    string OldPrefix => $"Stage_{Key}_";

    /// <summary>A key that is missing or empty leaves its value as a new record has it.</summary>
    public void PrefsLoad()
    {
        var beforeZones = new InstanceSaveData();
        foreach (SaveField field in Layout)
        {
            foreach ((string name, SaveField.TextReader read) in OldNamesOf(field).Zip(field.Texts))
            {
                if (!IsByZone(field))
                {
                    Take(name, this, Zone.Zone_1, read);
                    continue;
                }

                Take(name, beforeZones, Zone.Zone_1, read);
                Take($"{Zone.Zone_1}_{name}", this, Zone.Zone_1, read);
                Take($"{Zone.Zone_2}_{name}", this, Zone.Zone_2, read);
            }
        }

        // The preferences keep a switch as a number, and the form of the file reads every number as true.
        isRewardNewStage &= oldKeys.TakeText(OldPrefix + nameof(isRewardNewStage)) != "0";
        Take(OpenZonesBeforeRename, this, Zone.Zone_1, static (record, _, text) => JoinedForms.OpenZones.Read(text, record.stageZone));
        SingleZone.Merge(beforeZones, into: this);

        void Take(string name, InstanceSaveData record, Zone zone, SaveField.TextReader read)
        {
            if (oldKeys.TakeText(OldPrefix + name) is { Length: > 0 } text)
                read(record, (int)zone, text);
        }
    }

    /// <summary>Deletes every key that <see cref="PrefsLoad"/> reads, or a wiped event would come back from them.</summary>
    public void PrefsDelete()
    {
        IEnumerable<string> names = Layout.SelectMany(OldNamesOf)
            .SelectMany(static name => new[] { name, $"{Zone.Zone_1}_{name}", $"{Zone.Zone_2}_{name}" });
        string[] keys =
        [
            .. names.Append(OpenZonesBeforeRename).Select(name => OldPrefix + name),
            .. ObsoleteNames.SelectMany(name => Preferences.KeysStartingWith(OldPrefix + name)),
            .. OldEventKeys.Select(name => name + Key),
        ];
        Array.ForEach(keys, Preferences.Delete);
    }

    /// <summary>Versions before the file of all stages look for the stars there: whoever goes back to one still has them.</summary>
    void CopyStars()
    {
        Preferences.SetInt(OldPrefix + nameof(stageStarLevel), stageStarLevel);
        Preferences.SetInt(OldPrefix + nameof(stageStarExp), stageStarExp);
    }

    static bool IsByZone(SaveField field) => field.Key.StartsWith(ZonePrefix, StringComparison.Ordinal);

    /// <summary>One for each of its texts: the stock of a second and a third food has a number after the name.</summary>
    static IEnumerable<string> OldNamesOf(SaveField field)
    {
        string name = OldNames.GetValueOrDefault(field.Key)
            ?? (IsByZone(field) ? char.ToLowerInvariant(field.Key[ZonePrefix.Length]) + field.Key[(ZonePrefix.Length + 1)..] : field.Key);
        return field.Texts.Select((_, at) => at == 0 ? name : name + (at + 1));
    }
}
