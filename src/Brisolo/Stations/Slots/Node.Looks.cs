namespace Brisolo;

/// <summary>A station has a model for each grade, and each model may come in several looks.</summary>
public abstract partial class Node
{
    /// <summary>-1 while nothing is built.</summary>
    public int grade = -1;

    /// <summary>The look of each grade.</summary>
    public Dictionary<int, int> type { get; } = [];

    /// <summary>The looks that were bought for the present grade.</summary>
    public List<int> purchasedType { get; } = [];

    /// <summary>The model of each grade.</summary>
    protected abstract SceneObject[] GradeObjects { get; }

    /// <summary>How much larger than usual the sparkle of an upgrade is.</summary>
    protected virtual float SparkleSize => 2;

    /// <summary>The look of the present grade.</summary>
    public int GetNodeType() => GetNodeType(grade);

    public int GetNodeType(int ofGrade) => type.GetValueOrDefault(ofGrade);

    public void SetNodeType(int look) => type[grade] = look;

    /// <summary>Dresses the present grade.</summary>
    public void SetType(int look)
    {
        SetNodeType(look);
        Dress(look);
    }

    /// <summary>Puts back the look of each grade.</summary>
    public void SetType(List<int> looks)
    {
        for (int at = 0; at < looks.Count; at++)
            type[at] = looks[at];
    }

    public void AddPurchasedType(int look)
    {
        if (!purchasedType.Contains(look))
            purchasedType.Add(look);
    }

    /// <summary>Shows the station in a grade, without any show; below 0 there is none.</summary>
    public void SetGrade(int _grade)
    {
        grade = Math.Min(_grade, GradeObjects.Length - 1);
        if (grade < 0)
        {
            createObject.Active = false;
            ShowModel(0);
            return;
        }

        createArea.Object.Active = false;
        createObject.Active = true;
        ShowModel(grade);
        SetType(GetNodeType());
        OnGrade(isNew: false);
    }

    /// <summary>Tries a look on: it is forgotten again unless it is set.</summary>
    public void Preview(int look)
    {
        ShowModel(grade);
        Dress(look);
    }

    /// <summary>Celebrates a new grade, or another look of the old one.</summary>
    public void ObjectUpgrade(int look)
    {
        Singletons.soundManager.PlayFX(SoundId.BuildComplete);
        ShowModel(grade);
        SetType(look);
        AddPurchasedType(look);
        OnGrade(isNew: true);
        Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, createObject.Position, scaleOffset: SparkleSize);
    }

    /// <summary>The two pictures on the upgrade pad.</summary>
    protected abstract UpgradeSprite SpritesOfNext();

    /// <summary>The station has reached its grade, just now or long ago.</summary>
    protected virtual void OnGrade(bool isNew)
    {
    }

    /// <summary>The model of a grade is what one sees now.</summary>
    protected virtual void OnModel(int shown)
    {
    }

    void ShowModel(int shown)
    {
        for (int i = 0; i < GradeObjects.Length; i++)
            GradeObjects[i].Active = i == shown;
        OnModel(shown);
        UpgradeSprite sprites = SpritesOfNext();
        upgradeArea?.SetSprite(sprites.upgrade0, sprites.upgrade1);
    }

    void Dress(int look)
    {
        foreach (GradeObjectSetting model in Object.GetAllInChildren<GradeObjectSetting>(includeHidden: true))
            model.SetType(look);
    }
}
