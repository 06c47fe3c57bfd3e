namespace Brisolo;

/// <summary>A door that opens for everybody who comes near.</summary>
public sealed class Door : Component
{
    public Animator doorAnimator = null!;
}
