namespace Brisolo;

/// <summary>
/// Something that is built once and made better afterwards. It has a model for each grade, and each model may come in
/// several looks.
/// </summary>
public abstract class Graded : Component
{
    /// <summary>-1 while nothing is built.</summary>
    public int grade = -1;

    /// <summary>The look of each grade.</summary>
    public Dictionary<int, int> type { get; } = [];

    /// <summary>The looks that were bought for the present grade.</summary>
    public List<int> purchasedType { get; } = [];

    /// <summary>The look of the present grade.</summary>
    public int Look => LookOf(grade);

    /// <summary>The pictures of its looks, by grade.</summary>
    public StageTypeThumbnails[] gradeObjectThumbnails =>
        field ??= [.. GradeObjects.Select(static model => model.Get<GradeObjectSetting>()?.Thumbnails ?? new([]))];

    /// <summary>A picture of each look of the present grade.</summary>
    public Picture[] LookPictures => grade < 0 ? [] : gradeObjectThumbnails[Math.Min(grade, gradeObjectThumbnails.Length - 1)].typeSprites;

    /// <summary>It is built, and can be seen.</summary>
    public abstract bool IsStanding { get; }

    public bool HasChoiceOfLooks => LookPictures.Length > 1;

    /// <summary>The model of each grade.</summary>
    protected abstract SceneObject[] GradeObjects { get; }

    /// <summary>Where one sees that it got better.</summary>
    protected abstract Vector3 SparklePlace { get; }

    /// <summary>How much larger than usual the sparkle is.</summary>
    protected virtual float SparkleSize => 1;

    public int LookOf(int ofGrade) => type.GetValueOrDefault(ofGrade);

    /// <summary>The grade that this model is shown at; 0 for anything else, such as the station itself.</summary>
    public int GradeOf(SceneObject model) => Math.Max(0, Array.IndexOf(GradeObjects, model));

    /// <summary>Dresses the present grade.</summary>
    public void SetType(int look)
    {
        type[grade] = look;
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

    /// <summary>Tries a look on: it is forgotten again unless it is set.</summary>
    public void Preview(int look)
    {
        ShowModel(grade);
        Dress(look);
    }

    /// <summary>Celebrates a new grade, or another look of the old one.</summary>
    public void ObjectUpgrade(int look)
    {
        soundManager.PlayFX(SoundId.BuildComplete);
        ShowModel(grade);
        SetType(look);
        AddPurchasedType(look);
        OnGrade(isNew: true);
        Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, SparklePlace, scaleOffset: SparkleSize);
    }

    /// <summary>Shows it in a grade, without any show.</summary>
    public abstract void SetGrade(int _grade);

    /// <summary>Lets one see the model of that grade and no other.</summary>
    protected abstract void ShowModel(int shown);

    /// <summary>It has reached its grade, just now or long ago.</summary>
    protected virtual void OnGrade(bool isNew)
    {
    }

    void Dress(int look)
    {
        foreach (GradeObjectSetting model in Object.GetAllInChildren<GradeObjectSetting>(includeHidden: true))
            model.SetType(look);
    }
}
