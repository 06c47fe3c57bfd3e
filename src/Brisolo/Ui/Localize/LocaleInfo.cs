namespace Vantrel.Localize;

/// <summary>A label, on the screen or in the world, whose text never changes but with the language.</summary>
public sealed class LocaleInfo : Component
{
    public Label? _tmp { get; set; }

    public string _localeKey { get; set; } = "";

    protected override void OnStart()
    {
        if (_localeKey.Length > 0)
            _tmp.Localize(_localeKey);
    }
}
