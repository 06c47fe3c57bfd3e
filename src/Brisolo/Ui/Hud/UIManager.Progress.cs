namespace Brisolo;

/// <summary>The star bar. Whoever counts the stars feeds it.</summary>
public sealed partial class UIManager
{
    public StarProgressUI ProgressUI { get; private set; } = null!;

    void BuildProgress() => ProgressUI = StarProgressUI.Build(hud);
}
