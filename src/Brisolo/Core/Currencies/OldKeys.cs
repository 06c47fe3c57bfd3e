namespace Brisolo;

/// <summary>
/// Amounts that older games kept in the preferences. They are forgotten only once they lie safely where they belong now.
/// </summary>
sealed class OldKeys
{
    readonly List<string> taken = [];

    internal bool IsAnyTaken => taken.Count > 0;

    internal int Take(string key)
    {
        if (!Preferences.Has(key))
            return 0;
        taken.Add(key);
        return Preferences.GetInt(key);
    }

    internal void Forget()
    {
        if (taken.Count == 0 || !Storage.Flush())
            return;
        taken.ForEach(Preferences.Delete);
        taken.Clear();
    }
}
