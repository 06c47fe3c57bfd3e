using System.Text.Json.Serialization;
using Zt.Extend;

namespace Rv;

/// <summary>A list as a JSON record.</summary>
public sealed class Serialization<T>(List<T> list) : JsonRecord
{
    public List<T> target = list;

    public Serialization()
        : this([])
    {
    }

    public List<T> ToList() => target;
}

/// <summary>A map as a JSON record of two lists. Keys or values without a partner are dropped; of a repeated key the last counts.</summary>
public sealed class Serialization<TKey, TValue>(Dictionary<TKey, TValue> target) : JsonRecord, IJsonOnSerializing, IJsonOnDeserialized
    where TKey : notnull
{
    public List<TKey> keys = [];
    public List<TValue> values = [];

    public Serialization()
        : this([])
    {
    }

    public Dictionary<TKey, TValue> ToDictionary() => target;

    void IJsonOnSerializing.OnSerializing() => (keys, values) = ([.. target.Keys], [.. target.Values]);

    void IJsonOnDeserialized.OnDeserialized()
    {
        foreach ((TKey key, TValue value) in keys.Zip(values))
            target[key] = value;
    }
}
