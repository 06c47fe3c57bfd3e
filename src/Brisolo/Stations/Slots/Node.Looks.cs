namespace Brisolo;

/// <summary>Shows the model and the look of the station's grade.</summary>
public abstract partial class Node
{
    /// <summary>What the station looks like when it is new.</summary>
    public SceneObject FirstModel => GradeObjects[0];

    protected sealed override Vector3 SparklePlace => createObject.Position;

    protected override float SparkleSize => 2;

    /// <summary>Sets the grade without effects; below 0 the station is hidden.</summary>
    public override void SetGrade(int _grade)
    {
        grade = Math.Min(_grade, GradeObjects.Length - 1);
        isCreated = grade >= 0;
        if (grade < 0)
        {
            createObject.Active = false;
            ShowModel(0);
            return;
        }

        createArea.Close();
        createObject.Active = true;
        ShowModel(grade);
        SetType(Look);
        OnGrade(isNew: false);
    }

    protected sealed override void ShowModel(int shown)
    {
        for (int i = 0; i < GradeObjects.Length; i++)
            GradeObjects[i].Active = i == shown;
        OnModel(shown);
        UpgradeSprite sprites = SpritesOfNext();
        upgradeArea?.SetSprite(sprites.upgrade0, sprites.upgrade1);
    }

    /// <summary>The two pictures on the upgrade pad.</summary>
    protected abstract UpgradeSprite SpritesOfNext();

    /// <summary>Called after the model of this grade has been shown.</summary>
    protected virtual void OnModel(int shown)
    {
    }
}
