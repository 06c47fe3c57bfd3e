namespace Brisolo;

/// <summary>Opens the zone behind the one it stands in.</summary>
public sealed class ExpandStageArea : BuildPad
{
    public SceneObject createObject = null!;
    public SceneObject disableObject = null!;

    public Zone StartZone { get; set; }

    public bool IsExpand { get; set; }

    protected override SceneObject Built => createObject;

    protected override void Show(bool isBuilt)
    {
        base.Show(isBuilt);
        disableObject.Active = !isBuilt;
    }
}
