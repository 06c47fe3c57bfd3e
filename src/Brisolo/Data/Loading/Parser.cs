/*
 * Routes the text of a design table to the record class that reads it. Helper calls ParseStatic
 * once for each table whose text it could get, in the order of the versions list, and the name is
 * looked up in a static dictionary of parse actions. The chosen action is DataBase.Parse for the
 * record type, so the rows end up with the records and this class keeps no state of its own
 * between calls.
 */
namespace Vantrel.Statics;

/// <summary>Knows which record each table is made of. A table is named like its record.</summary>
public sealed class Parser : IParser
{
    /// <summary>
    /// The lookup is exact and case-sensitive: "Skin" runs DataBase.Parse&lt;Skin&gt;, while "skin"
    /// finds nothing. Because the keys come from nameof, renaming a record class also changes the
    /// table name it answers to, and a new table is read only once it has an entry here.
    /// </summary>
    static readonly Dictionary<string, Action<string>> Tables = new()
    {
        [nameof(RemoteConfig)] = DataBase.Parse<RemoteConfig>,
        [nameof(Locale)] = DataBase.Parse<Locale>,
        [nameof(StageData)] = DataBase.Parse<StageData>,
        [nameof(StageObjectData)] = DataBase.Parse<StageObjectData>,
        [nameof(StageObjectCostData)] = DataBase.Parse<StageObjectCostData>,
        [nameof(StageObjectCostData2)] = DataBase.Parse<StageObjectCostData2>,
        [nameof(StageObjectAbilityData)] = DataBase.Parse<StageObjectAbilityData>,
        [nameof(StageObjectAbilityData2)] = DataBase.Parse<StageObjectAbilityData2>,
        [nameof(PlayerTotalUpgradeData)] = DataBase.Parse<PlayerTotalUpgradeData>,
        [nameof(PlayerTotalEventUpgradeData)] = DataBase.Parse<PlayerTotalEventUpgradeData>,
        [nameof(QuestCondition)] = DataBase.Parse<QuestCondition>,
        [nameof(QuestForEventStage)] = DataBase.Parse<QuestForEventStage>,
        [nameof(StarExpData)] = DataBase.Parse<StarExpData>,
        [nameof(StarLevelData)] = DataBase.Parse<StarLevelData>,
        [nameof(TimeRewardData)] = DataBase.Parse<TimeRewardData>,
        [nameof(TimeRewardAmountByStage)] = DataBase.Parse<TimeRewardAmountByStage>,
        [nameof(RollingOfferData)] = DataBase.Parse<RollingOfferData>,
        [nameof(BattlePathData)] = DataBase.Parse<BattlePathData>,
        [nameof(RouletteData)] = DataBase.Parse<RouletteData>,
        [nameof(RouletteRewardData)] = DataBase.Parse<RouletteRewardData>,
        [nameof(DeliveryRewardData)] = DataBase.Parse<DeliveryRewardData>,
        [nameof(RollingQuestData)] = DataBase.Parse<RollingQuestData>,
        [nameof(RollingQuestList)] = DataBase.Parse<RollingQuestList>,
        [nameof(RealEventQuest)] = DataBase.Parse<RealEventQuest>,
        [nameof(RealEventQuestCondition)] = DataBase.Parse<RealEventQuestCondition>,
        [nameof(StaffUpgradeData)] = DataBase.Parse<StaffUpgradeData>,
        [nameof(StaffData)] = DataBase.Parse<StaffData>,
        [nameof(StaffDrawData)] = DataBase.Parse<StaffDrawData>,
        [nameof(StaffDrawProbabilityData)] = DataBase.Parse<StaffDrawProbabilityData>,
        [nameof(StaffRewardDrawData)] = DataBase.Parse<StaffRewardDrawData>,
        [nameof(StaffSlotData)] = DataBase.Parse<StaffSlotData>,
        [nameof(StaffRoomData)] = DataBase.Parse<StaffRoomData>,
        [nameof(StaffRoomUpgradeData)] = DataBase.Parse<StaffRoomUpgradeData>,
        [nameof(StaffRoomRewardData)] = DataBase.Parse<StaffRoomRewardData>,
        [nameof(DISWPData)] = DataBase.Parse<DISWPData>,
        [nameof(InterstitialDynamicInterval)] = DataBase.Parse<InterstitialDynamicInterval>,
        [nameof(Skin)] = DataBase.Parse<Skin>,
        [nameof(Decoration)] = DataBase.Parse<Decoration>,
    };

    /// <summary>
    /// A name without an entry gives a null action, so its text is dropped without an exception or
    /// a log line here. An exception from a parse action is not caught here; it passes to the
    /// caller, and Helper makes this call inside ContentFiles.TryParse.
    /// </summary>
    public void ParseStatic(string key, string jsonString) => Tables.GetValueOrDefault(key)?.Invoke(jsonString);
}
