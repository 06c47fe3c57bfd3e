namespace Brisolo;

/// <summary>A plot of land around the restaurant.</summary>
public sealed class DistrictArea : BuildPad
{
    /// <summary>What lies there while nobody has bought it.</summary>
    public SceneObject ClosedLand = null!;

    public SceneObject GO_Lock = null!;
    public SceneObject UnlockObject = null!;
    public SceneObject Opened = null!;
    public SceneObject GO_Cost = null!;

    /// <summary>The stars that are needed.</summary>
    public Label TMP_Condition_Level = null!;

    public EDistrictAreaState thisState { get; private set; }

    public void Unlock() => thisState = EDistrictAreaState.UnLock;

    protected override SceneObject Built => Opened;
}
