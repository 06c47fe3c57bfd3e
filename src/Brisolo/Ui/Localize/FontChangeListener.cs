namespace Vantrel.Localize;

/// <summary>Keeps a label, on the screen or in the world, in the font of the language and in one of that font's styles.</summary>
public sealed class FontChangeListener : Component
{
    FontManager? manager;

    public Label? TMP { get; private set; }

    public string MaterialKey { get; private set; } = "";

    /// <summary>Switched off before its start, the label stays as it was made.</summary>
    public bool CanChangeFont { get; set; } = true;

    /// <summary>The language that the label was made for: in that one it starts as it is.</summary>
    public SystemLanguage AuthoredLanguage { get; set; } = SystemLanguage.English;

    /// <summary>For a label that was made for no language: it gets its style in every one.</summary>
    public static FontChangeListener AddTo(Label label, string materialKey) => label.Object.Add<FontChangeListener>(listener =>
        (listener.TMP, listener.MaterialKey, listener.AuthoredLanguage) = (label, materialKey, SystemLanguage.Unknown));

    protected override void OnStart()
    {
        if (!CanChangeFont)
            return;
        manager = FontManager.Instance;
        if (manager.CurrentLanguage != AuthoredLanguage)
            manager.ApplyFont(this);
        manager.RegisterListener(this);
    }

    protected override void OnDestroy() => manager?.UnregisterListener(this);
}
