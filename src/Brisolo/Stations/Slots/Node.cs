namespace Brisolo;

/// <summary>
/// A slot for a station, with its build pad and its upgrade pad. It stays active whether or not the station is
/// built. The station's grades and looks are in Node.Looks.cs.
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

    public sealed override bool IsStanding => createObject.Active;

    protected abstract StationData Data { get; }

    /// <summary>The station's prices and abilities.</summary>
    public StationData GetUpgradableObject() => Data;

    /// <summary>Where the station stands, also before it is built.</summary>
    public Vector3 GetBuildPosition() => Object.Position;

    /// <summary>Puts the station up, in this grade and look.</summary>
    public void Build(int newGrade = 0, int look = 0)
    {
        grade = newGrade;
        type[newGrade] = look;
        OnBuild();
        SetGrade(newGrade);
    }

    /// <summary>Resets the slot to unbuilt and hides its pads.</summary>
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
            ShowStationOrPad();
        if (upgradeArea is { IsOffered: true })
            upgradeArea.Object.Active = true;
    }

    /// <summary>Station and pad are both hidden: shows the station if it is built, or else the pad.</summary>
    void ShowStationOrPad()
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
