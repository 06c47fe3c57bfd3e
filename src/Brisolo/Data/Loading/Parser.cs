namespace Vantrel.Statics;

/// <summary>Knows which record each table is made of. A table is named like its record.</summary>
public sealed class Parser : IParser
{
    static readonly Dictionary<string, Action<string>> Tables = new()
    {
        [nameof(RemoteConfig)] = DataBase.Parse<RemoteConfig>,
        [nameof(Locale)] = DataBase.Parse<Locale>,
    };

    public void ParseStatic(string key, string jsonString) => Tables.GetValueOrDefault(key)?.Invoke(jsonString);
}
