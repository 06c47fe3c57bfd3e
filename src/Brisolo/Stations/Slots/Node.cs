namespace Brisolo;

/// <summary>
/// A place for a station, with the pad that builds it and the pad that makes it better. It stays switched on whatever
/// stands there. The station's grades and looks are in Node.Looks.cs.
/// </summary>
public abstract partial class Node : Graded
{
    /// <summary>The station, hidden until it is built.</summary>
    public SceneObject createObject = null!;

    public CreateArea createArea = null!;
    public UpgradeArea? upgradeArea;

    /// <summary>Paid for.</summary>
    public bool isCreated;

    /// <summary>Belongs to the restaurant from the first day: nobody pays for it.</summary>
    public bool StandsFromStart { get; set; }

    /// <summary>Upgrades that the restaurant's goals granted and nobody has bought yet.</summary>
    public int upgradeCount;

    public SceneObject thisTransform => Object;

    public abstract ENodeType NodeType { get; }

    protected abstract StationData Data { get; }

    /// <summary>The station's prices and abilities.</summary>
    public StationData GetUpgradableObject() => Data;

    /// <summary>Puts the station up, in this grade and look.</summary>
    public void Build(int newGrade = 0, int look = 0)
    {
        grade = newGrade;
        type[newGrade] = look;
        OnBuild();
        SetGrade(newGrade);
    }

    /// <summary>Back to where nothing was ever built.</summary>
    public void GradeInit()
    {
        Forget();
        isCreated = false;
        createArea.Object.Active = false;
        upgradeArea?.Object.Active = false;
        createObject.Active = false;
        ShowModel(0);
    }

    /// <summary>The station is about to appear for the first time.</summary>
    protected virtual void OnBuild()
    {
    }

    protected override void OnEnable()
    {
        Forget();
        createArea.Object.Active = true;
        upgradeArea?.Object.Active = false;
        if (StandsFromStart)
            Build();
    }

    protected override void OnDisable() => upgradeCount = 0;

    protected override void OnFrame()
    {
        if (createObject.Active && !isCreated)
            Build();
        else if (!createObject.Active && !createArea.Object.Active)
            ShowPad();
        if (upgradeArea is { IsOffered: true })
            upgradeArea.Object.Active = true;
    }

    /// <summary>Something must be seen here: the station, or the pad that builds it.</summary>
    void ShowPad()
    {
        if (!isCreated)
        {
            createArea.Object.Active = true;
            return;
        }

        SetGrade(grade);
    }

    void Forget()
    {
        grade = -1;
        type.Clear();
    }
}
