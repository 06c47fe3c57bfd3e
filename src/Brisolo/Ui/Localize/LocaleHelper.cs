using System.Runtime.CompilerServices;
using Vantrel.Statics;

namespace Vantrel.Localize;

/// <summary>
/// Writes texts into labels by their key, and writes them again when the language changes: each label then gets
/// the text that it was first given.
/// </summary>
public static class LocaleHelper
{
    static readonly ConditionalWeakTable<Label, Info> Infos = [];

    public static void Localize(this Label? tmp, string? key, params object[] args)
    {
        if (!tmp.Exists())
            return;
        if (string.IsNullOrEmpty(key))
        {
            Log.Warning("[LocaleHelper.Localize] key 가 null 이거나 empty 입니다.");
            return;
        }

        tmp.Text = key.Locale(args);
        if (!Infos.TryGetValue(tmp, out _))
            Infos.Add(tmp, new Info(key, args));
    }

    public static void OnChangeLanguage()
    {
        foreach ((Label label, Info info) in Infos)
        {
            if (label.Exists())
                label.Text = info.LocaleKey.Locale(info.Args);
        }
    }

    sealed record Info(string LocaleKey, object[] Args);
}
