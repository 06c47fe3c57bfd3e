using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Opens the zone behind the one it stands in: the wall comes down. It is for sale only once its condition is met, see
/// ExpandStageArea.Condition.cs.
/// </summary>
public sealed partial class ExpandStageArea : BuildPad
{
    const float ViewSize = 13;              // wide enough for the whole wall
    const float SecondsToExpandForFree = 2;

    /// <summary>The new zone, and what closes it off until then.</summary>
    public SceneObject createObject = null!;
    public SceneObject disableObject = null!;

    public WallFall wall = null!;

    /// <summary>The bins of the new zone, which come with it.</summary>
    public List<TrashBox> trashBoxs = [];

    public Zone StartZone { get; set; }

    /// <summary>True from the last note on, also while the wall still stands.</summary>
    public bool IsExpand => IsPaid;

    protected override PayRules Rules { get; } = new() { Stars = EStarLevelFacilityType.None };

    protected override SceneObject Built => createObject;

    protected override bool IsForSale => _isMeetCondition && base.IsForSale;

    /// <summary>Opens the zone without effects, as it was when the game was saved.</summary>
    public void RestoreExpanded() => Show(isBuilt: true);

    /// <summary>Fills the gauge by itself, and opens the zone for nothing.</summary>
    public Steps Expand() => FillForFree(SecondsToExpandForFree);

    protected override void Show(bool isBuilt)
    {
        base.Show(isBuilt);
        disableObject.Active = !isBuilt;
        trashBoxs.ForEach(bin => bin.Object.Active = isBuilt);
    }

    protected override void OnFilled() => StartRoutine(ExpandStageCreate());

    async Steps ExpandStageCreate()
    {
        Taptic.Light();
        Balloons.InActiveExpandConditionBalloon();
        if (followCamera is { IsFollowingMode: true } camera)
        {
            camera.following = false;
            camera.FocusFirst(new FocusInfo(wall.Object) { Size = ViewSize, FocusTime = WallFall.Seconds });
        }

        await wall.Rumble();
        Show(isBuilt: true);
        wall.Tumble();
        Cheer(thisTransform, _appearAnimator);
        Common.Helper.ParticlePlay(ParticleType.ConfettiRain, wall.Object.Position);
    }
}
