namespace Brisolo;

/// <summary>
/// What older games kept in the preferences. It is forgotten in the same save that puts it where it belongs now.
/// </summary>
sealed class OldKeys
{
    readonly List<string> taken = [];

    internal int Take(string key) => TakeText(key) == null ? 0 : Preferences.GetInt(key);

    internal string? TakeText(string key)
    {
        if (!Preferences.Has(key))
            return null;
        taken.Add(key);
        return Preferences.GetText(key);
    }

    internal void Forget()
    {
        taken.ForEach(Preferences.Delete);
        taken.Clear();
    }
}
