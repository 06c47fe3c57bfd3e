using Vantrel.Statics;

namespace Brisolo;

/// <summary>The values of a skill, level by level, as its design row tells.</summary>
static class SkillLevels
{
    /// <summary>
    /// A row without levels takes the built-in values, and a single value of 0 that of its level. There may be
    /// built-in values for each balance.
    /// </summary>
    internal static float[] Read(string key, string name, params float[][] fallbacks) => Read(key, name, fallbacks, static value => value);

    /// <summary>What is cut to 0 counts as 0 too, or somebody could carry nothing.</summary>
    internal static int[] ReadWhole(string key, string name, params float[][] fallbacks) =>
        [.. Read(key, name, fallbacks, MathF.Truncate).Select(static value => (int)value)];

    /// <summary>The price of each level.</summary>
    internal static CostData[] ReadCosts(string key)
    {
        DataParseHelper.TryParseCostData(StageObjectData.Find(key, "Node.StageObjectData.Get"), out CostData[] costs);
        return costs;
    }

    static float[] Read(string key, string name, float[][] fallbacks, Func<float, float> cut)
    {
        float[] fallback = fallbacks[Math.Clamp(ABTestKeyHelper.StageObject.AbilityStyle - 1, 0, fallbacks.Length - 1)];
        IReadOnlyList<StageObjectAbilityData> levels = StageObjectData.Find(key, "Node.StageObjectData.Get").AbilityDataList[0];
        return
        [
            .. AbilityRows.Values(levels, RawDataType.RawData_Type_1, fallback, name)
                .Select((value, level) => cut(value) is not 0 and var usable ? usable : fallback[Math.Min(level, fallback.Length - 1)]),
        ];
    }
}
