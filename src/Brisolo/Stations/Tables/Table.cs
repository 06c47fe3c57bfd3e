namespace Brisolo;

/// <summary>Where guests sit down, eat, and leave their cups.</summary>
public sealed class Table : Component
{
    public MoneyArea moneyArea = null!;
    public TableArea tablearea = null!;

    /// <summary>For each grade the table and its chairs.</summary>
    public TableTypeObjects[] gradeObjects = [];

    public Chair[] chairs = [];

    /// <summary>Where the food stands: one place for each kind.</summary>
    public SceneObject ItemParent = null!;
    public SceneObject? _itemParent2;
    public SceneObject? _itemParent3;

    /// <summary>Those places while one, two or three kinds are on the table.</summary>
    public Vector3 PARENT_POSITION_ONE_MENU;
    public Vector3[] PARENT_POSITION_TWO_MENU = new Vector3[2];
    public Vector3[] PARENT_POSITION_THREE_MENU = new Vector3[3];

    /// <summary>What guests may leave here.</summary>
    public GarbageType[] garbageType = [];
    public SceneObject? tray;

    /// <summary>-1 while the table is not built.</summary>
    public int grade = -1;

    public bool isBarTable;
    public bool isSofaTable;
    public bool isGround;

    /// <summary>The cups of the last guests.</summary>
    public int cupCount;

    public Garbage? garbage;

    /// <summary>One of the guests has fallen asleep here.</summary>
    public bool customerSleep;

    /// <summary>The look of each grade.</summary>
    public Dictionary<int, int> type { get; } = [];

    /// <summary>The looks that were bought for the present grade.</summary>
    public List<int> purchasedType { get; } = [];

    public List<Customer> customerList { get; } = [];

    public string AreaUpgradableObjectDataKey { get; set; } = "";

    public SceneObject ThisTransform => Object;

    /// <summary>Puts back the look of each grade.</summary>
    public void SetType(List<int> looks)
    {
        for (int at = 0; at < looks.Count; at++)
            type[at] = looks[at];
    }

    public void SetGrade(int _grade) => grade = _grade;

    public void GradeInit() => grade = -1;

    /// <summary>Puts back what guests left behind.</summary>
    public void SetGarbage(GarbageType kind)
    {
    }

    public void SetGarbageCount(int count) => cupCount = count;
}
