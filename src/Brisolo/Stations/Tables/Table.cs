using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Where customers sit down together. What they bring is in Table.Food.cs; they eat it when the last chair is taken,
/// see Table.Meal.cs. What they leave behind is in Table.Cups.cs, and how it is cleared in Table.Cleaning.cs.
/// </summary>
public sealed partial class Table : Graded
{
    public MoneyArea moneyArea = null!;
    public TableArea tablearea = null!;

    /// <summary>For each grade the table and its chairs.</summary>
    public TableTypeObjects[] gradeObjects = [];

    public Chair[] chairs = [];

    public bool isBarTable;
    public bool isSofaTable;
    public bool isGround;

    /// <summary>One of the customers has fallen asleep here: nobody may sit down or clean up.</summary>
    public bool customerSleep;

    /// <summary>Who sits here, and has everything before him.</summary>
    public List<Customer> customerList { get; } = [];

    public string AreaUpgradableObjectDataKey { get; set; } = "";

    public SceneObject ThisTransform => Object;

    /// <summary>Seconds in which one thing is eaten.</summary>
    public LevelTable FoodEatTimerLevel { get; } = new(EAbilityType.Delay_Pixed, [1.3f], [0.9f, 0.9f, 0.9f], [0.5f, 0.5f, 0.5f], [0.1f, 0.1f, 0.1f]);

    /// <summary>How much larger tips are, in percent.</summary>
    public LevelTable TipPriceIncreaseLevel { get; } = new(EAbilityType.IncreaseSellPrice_Percent, [0], [0, 0, 5], [5, 5, 10], [10, 10, 20]);

    /// <summary>On every chair sits somebody who is ready to eat.</summary>
    public bool IsFull => !Array.Exists(chairs, static chair => chair.chairObject.Active);

    public override bool IsStanding => Object.Active;

    protected override SceneObject[] GradeObjects => Array.ConvertAll(gradeObjects, static set => set.tableObjects);

    protected override Vector3 SparklePlace => Object.Position;

    static Player Player => gameManager.CurStage.Player;

    public int ZoneIndex => (int)(gameManager.ZoneTables[(int)Zone.Zone_2].Contains(this) ? Zone.Zone_2 : Zone.Zone_1);

    /// <summary>Shows the table in a grade, without any show. What stands here has at least the first one.</summary>
    public override void SetGrade(int _grade)
    {
        int least = Object.Active ? 0 : -1;
        grade = Math.Clamp(_grade, least, gradeObjects.Length - 1);
        ShowModel(Math.Max(grade, 0));
        if (grade >= 0)
            SetType(Look);
    }

    /// <summary>Back to where nothing was ever built.</summary>
    public void GradeInit()
    {
        grade = -1;
        type.Clear();
        ShowModel(0);
    }

    protected override void ShowModel(int shown)
    {
        for (int i = 0; i < gradeObjects.Length; i++)
        {
            gradeObjects[i].tableObjects.Active = i == shown;
            Array.ForEach(gradeObjects[i].chairs, chair => chair.Active = i == shown);
        }
    }

    protected override void OnWake()
    {
        moneyArea.TransactionSystemName = AreaUpgradableObjectDataKey;
        FoodEatTimerLevel.Read(tablearea.StageObjectData);
        TipPriceIncreaseLevel.Read(tablearea.StageObjectData);
        Object.GetOrAdd<PlayerSpot>().Stay = WaitForCups;
    }

    /// <summary>The restaurant is left: whoever sits here is gone, too.</summary>
    protected override void OnDisable()
    {
        customerSleep = false;
        customerList.Clear();
        foreach (ref Chair chair in chairs.AsSpan())
            chair.Free();
        ClearFood();
        ClearCups();
    }
}
