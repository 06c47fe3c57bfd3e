namespace Vantrel.Statics;

/// <summary>Switches by their key.</summary>
public static class RemoteConfigExtension
{
    /// <summary>The text of the switch with this key; an empty one when it has no row.</summary>
    public static string GetRemoteConfigValue(this string key) =>
        RemoteConfig.Overrides.GetValueOrDefault(key) ?? DataBase.Get<RemoteConfig>(key)?.value ?? "";
}
