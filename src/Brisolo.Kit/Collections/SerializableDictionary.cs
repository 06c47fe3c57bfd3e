/*
 * Mirrors its entries into two lists in which a key and its value share an index; the lists are
 * only as fresh as the last OnBeforeSerialize.
 */
namespace Vantrel.Util;

/// <summary>A dictionary that can be written down as two plain lists and read back from them.</summary>
public sealed class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>
    where TKey : notnull
{
    public List<TKey> keys { get; } = [];

    public List<TValue> values { get; } = [];

    public void OnBeforeSerialize()
    {
        keys.Clear();
        values.Clear();
        // Keys and Values enumerate in the same order, which is what keeps the pairs together.
        keys.AddRange(Keys);
        values.AddRange(Values);
    }

    public void OnAfterDeserialize()
    {
        // Emptied before the check, so lists of unequal length leave it empty.
        Clear();
        if (keys.Count != values.Count)
        {
            throw new InvalidOperationException(
                $"thier are {keys.Count} keys and {values.Count} values after deserialization. Make sure that both key and value types are serializable.");
        }

        for (int i = 0; i < keys.Count; i++)
            Add(keys[i], values[i]);
    }
}
