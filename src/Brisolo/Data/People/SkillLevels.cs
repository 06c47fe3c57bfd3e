using Vantrel.Statics;

namespace Brisolo;

/// <summary>The values of a skill, level by level, as its design row tells.</summary>
static class SkillLevels
{
    /// <summary>
    /// A row without levels takes the built-in values, and a single value of 0 that of its level. There may be
    /// built-in values for each balance.
    /// </summary>
    internal static float[] Read(string key, string name, params float[][] fallbacks)
    {
        float[] fallback = fallbacks[Math.Clamp(ABTestKeyHelper.StageObject.AbilityStyle - 1, 0, fallbacks.Length - 1)];
        IReadOnlyList<StageObjectAbilityData> levels = StageObjectData.Find(key, "Node.StageObjectData.Get").AbilityDataList[0];
        if (levels.Count == 0)
        {
            Log.Warning($"{name} dataListCount 0 으로 인해서 기본값 으로 적용");
            return fallback;
        }

        return [.. levels.Select((row, level) => row.value_1 == 0 ? fallback.ElementAtOrDefault(level) : row.value_1)];
    }

    internal static int[] ReadWhole(string key, string name, params float[][] fallbacks) =>
        [.. Read(key, name, fallbacks).Select(value => (int)value)];

    /// <summary>The price of each level.</summary>
    internal static CostData[] ReadCosts(string key)
    {
        DataParseHelper.TryParseCostData(StageObjectData.Find(key, "Node.StageObjectData.Get"), out CostData[] costs);
        return costs;
    }
}
