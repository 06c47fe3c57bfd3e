namespace Brisolo;

/// <summary>The window where drivers get their boxes.</summary>
public sealed class DriveCarCounter : Component, IStaffedStation
{
    public DriveCarCounterNode node = null!;

    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects { get; set; } = [];

    /// <summary>Where one stands to work; "On" while somebody does.</summary>
    public SceneObject sellBoard = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The hired clerk, hidden until then.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator = null!;

    /// <summary>The ways of the cars; the first ends at the window.</summary>
    public SceneObject[] driveInPath = [];
    public SceneObject[] driveOutPath = [];

    public MoneyArea moneyArea = null!;
    public ItemType itemType = ItemType.Package1;

    /// <summary>The boxes on the sill, the lowest first.</summary>
    public List<Item> GetItems { get; } = new(50);

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(int count)
    {
    }
}
