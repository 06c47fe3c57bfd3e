namespace Brisolo;

/// <summary>Builds the self-order kiosk.</summary>
public sealed class KioskArea : BuildPad
{
    public Kiosk kiosk = null!;

    protected override SceneObject Built => kiosk.Object;
}
