namespace Brisolo;

/// <summary>Raises the station of a slot to its next grade.</summary>
public sealed class UpgradeArea : GradeArea
{
    public Node _node = null!;
}
