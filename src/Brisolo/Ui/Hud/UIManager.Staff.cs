namespace Brisolo;

/// <summary>The staff's screens.</summary>
public sealed partial class UIManager
{
    /// <summary>There is no such screen yet.</summary>
    public void StaffUIOpenNoTransition(bool isForceOpen)
    {
    }
}
