namespace Brisolo;

/// <summary>Raises a dining table to its next grade.</summary>
public sealed class TableUpgradeArea : GradeArea
{
    public TableArea tableArea = null!;
}
