using Brisolo.OnBoarding;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Opens the restaurant. The camera goes to the door, the boards fall, the ribbon is cut, and customers may come.</summary>
public sealed class DoorCreateArea : BuildPad
{
    const int AngleOfFirstScene = 45;
    const float AlwaysLittle = 20;          // percent
    const float SecondsToRise = 0.55f;
    const float LowPostsShare = 0.4f;       // of a gateway's height
    const float HopHeight = 0.4f;           // metres
    const float SecondsToHop = 0.35f;
    static readonly Vector3 BeforeDoor = new(0, 0, 1.3f);

    public SceneObject door = null!;

    /// <summary>A ribbon, there as long as the opening is celebrated.</summary>
    public SceneObject? _ribon;

    /// <summary>Blocks the entrance until the door is built.</summary>
    public SceneObject? block;

    /// <summary>A gateway that would be in the way of the opening scene, and what stands in its place until that is over.</summary>
    public SceneObject? lateGateway, lowPosts;

    /// <summary>Whether the opening scene is played.</summary>
    public bool isOnBoarding = true;

    /// <summary>Where the camera looks afterwards.</summary>
    public SceneObject? _targetTransform;

    protected override PayRules Rules { get; } = new()
    {
        Stars = EStarLevelFacilityType.Door,
        Guide = [GuideIndex.Create_Door],
        Report = "Create_Door_Stage_{0}",
    };

    protected override SceneObject Built => door;

    /// <summary>Always counts as nearly paid: with the door closed, money on the floor is the only way to earn.</summary>
    protected override float PercentLeft => AlwaysLittle;

    protected override void OnPaid() => skinManager.StoreSkinOfStage(gameManager.GetStageIndex());

    protected override void Show(bool isBuilt)
    {
        base.Show(isBuilt);
        block?.Active = !isBuilt;
        ShowGateway(isBuilt && !CafeOpening.isOnBoarding);
    }

    protected override void OnFilled()
    {
        costObject.Active = false;
        StartRoutine(CameraDirect());
    }

    async Steps CameraDirect()
    {
        gameManager.UnlockSkinsOf(gameManager.GetStageIndex());
        try
        {
            // The last notes may have landed behind a window.
            await Steps.Until(static () => WindowStack.IsScreenFree);
            if (isOnBoarding)
                await Film();
            else if (!gameManager.IsEventStage())
                skinManager.ChangeSkinOnStageChange(gameManager.GetStageIndex(), isPlayDoorOpenFx: false);
        }
        finally
        {
            // The door must open even if the opening scene fails.
            if (gameManager.Exists())
                FinishOpening();
        }
    }

    Steps Film()
    {
        int angle = gameManager.CurStageData?.camera_angle ?? AngleOfFirstScene;
        if (angle == AngleOfFirstScene && Scenes.Find<OnBoarding_CafeOpen>() is { } scene)
            return scene.Co_OnStart(gameManager.GetStageIndex(), door.Position, gameManager.CurStage.DoorDirectionType, AppearDoor);
        return Scenes.Find<OnBoarding_CafeOpen_NewCam>()?.Co_OnStart(gameManager.GetStageIndex(), door.Position, AppearDoor, angle) ?? Steps.None;
    }

    /// <summary>Shows the door with the ribbon still across it, so that nobody walks through during the opening scene.</summary>
    void AppearDoor()
    {
        foreach (SceneObject thing in block?.Children ?? [])
            Common.Helper.ParticlePlay(ParticleType.DeathEffect, thing.Position);
        Show(isBuilt: true);
        Cheer(door, _appearAnimator);
        Common.Helper.ParticlePlay(ParticleType.ConfettiRain, door.Position);
        _ribon?.Active = true;
        door.Get<BoxVolume>()?.Enabled = false;
        if (CafeOpening.isOnBoarding)
            HopBeforeDoor();
    }

    /// <summary>Wherever on the pad he paid: from here the key that leads to the next pad leads through the door.</summary>
    void HopBeforeDoor() =>
        gameManager.CurStage.Player.Object.TweenJump(door.ToWorld(BeforeDoor) with { Y = 0 }, HopHeight, SecondsToHop).For(this);

    void FinishOpening()
    {
        if (!door.Active)
            AppearDoor();
        _ribon?.Active = false;
        door.Get<BoxVolume>()?.Enabled = true;
        RaiseGateway();
        if (_targetTransform.Exists())
            Visit(_targetTransform);
        ShowNextGuide();
    }

    void ShowGateway(bool isShown)
    {
        lateGateway?.Active = isShown;
        lowPosts?.Active = !isShown;
    }

    void RaiseGateway()
    {
        if (!lateGateway.Exists())
            return;
        ShowGateway(isShown: true);
        lateGateway.LocalScale = new Vector3(1, LowPostsShare, 1);
        lateGateway.TweenScale(Vector3.One, SecondsToRise).Ease(Ease.OutBack);
    }
}
