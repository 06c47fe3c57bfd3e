namespace Vantrel.Util;

/// <summary>A set that can be written down as a plain list. The list keeps its order, and members that have left since.</summary>
public sealed class SerializableHashSet<T> : HashSet<T>
{
    public List<T> values { get; } = [];

    public void OnBeforeSerialize() => values.AddRange(this.Except(values).ToArray());

    public void OnAfterDeserialize()
    {
        Clear();
        UnionWith(values);
    }
}
