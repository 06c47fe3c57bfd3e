namespace Brisolo;

/// <summary>Builds the station of a slot.</summary>
public sealed class CreateArea : PaidArea
{
    public Node _node = null!;
    public Animator? _appearAnimator;

    /// <summary>The grade and the look that a new station has; without a grade it is the plainest.</summary>
    public int createGrade;
    public int createType;
}
