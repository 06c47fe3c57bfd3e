/*
 * Turns ability rows into plain arrays for callers that index by level or look: each number keeps
 * its row's position, and the type argument picks the column.
 */
using Vantrel.Statics;
using Dish = Vantrel.Statics.EFoodType;

namespace Brisolo;

/// <summary>Reads a column of abilities. Where there are no rows, the built-in values hold.</summary>
static class AbilityRows
{
    internal static float[] Values(IReadOnlyList<StageObjectAbilityData> rows, RawDataType column, float[] builtIn, string name) =>
        rows.Count > 0 ? [.. rows.Select(row => ValueOf(row, column))] : UseBuiltIn(builtIn, name);

    /// <summary>
    /// The cast drops the fraction, so 2.9 becomes 2. With no rows it falls back without logging.
    /// </summary>
    internal static int[] WholeValues(IReadOnlyList<StageObjectAbilityData> rows, RawDataType column, int[] builtIn) =>
        rows.Count > 0 ? [.. rows.Select(row => (int)ValueOf(row, column))] : builtIn;

    internal static Dish[] Dishes(IReadOnlyList<StageObjectAbilityData> rows, Dish[] builtIn, string name) =>
        DataParseHelper.TryParseFoodType(rows, out Dish[] dishes) ? dishes : UseBuiltIn(builtIn, name);

    /// <summary>
    /// Any column other than the first two reads value_3.
    /// </summary>
    static float ValueOf(StageObjectAbilityData row, RawDataType column) => column switch
    {
        RawDataType.RawData_Type_1 => row.value_1,
        RawDataType.RawData_Type_2 => row.value_2,
        _ => row.value_3,
    };

    /// <summary>
    /// Returns the caller's own array, not a copy, so writing to the result changes the built-in
    /// values too.
    /// </summary>
    static T[] UseBuiltIn<T>(T[] builtIn, string name)
    {
        Log.Warning($"{name} dataListCount 0 으로 인해서 기본값 으로 적용");
        return builtIn;
    }
}
