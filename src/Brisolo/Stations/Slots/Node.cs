namespace Brisolo;

/// <summary>A place for a station, with the pad that builds it and the pad that makes it better.</summary>
public abstract class Node : Component
{
    public Vector3 positionOffset;

    /// <summary>The station, hidden until it is built.</summary>
    public SceneObject createObject = null!;

    public CreateArea createArea = null!;
    public UpgradeArea? upgradeArea;

    /// <summary>-1 while nothing is built.</summary>
    public int grade = -1;

    public bool isCreated;

    /// <summary>Upgrades that the restaurant's goals granted and nobody has bought yet.</summary>
    public int upgradeCount;

    /// <summary>The look of each grade.</summary>
    public Dictionary<int, int> type { get; } = [];

    /// <summary>The looks that were bought for the present grade.</summary>
    public List<int> purchasedType { get; } = [];

    public SceneObject thisTransform => Object;

    public abstract ENodeType NodeType { get; }

    /// <summary>The station's prices and abilities.</summary>
    public abstract IStageObject? GetUpgradableObject();

    public virtual void GradeInit()
    {
    }

    public virtual void SetGrade(int _grade)
    {
    }

    /// <summary>Puts back the look of each grade.</summary>
    public void SetType(List<int> looks)
    {
        for (int at = 0; at < looks.Count; at++)
            type[at] = looks[at];
    }
}
