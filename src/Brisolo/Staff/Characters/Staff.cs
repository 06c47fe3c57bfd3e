using Game.StaffRoom;
using Vantrel.Statics;
using Worker_State;

namespace Game.Staff;

/// <summary>A worker with a name. His clothes, his speed and what he can carry come from his own record.</summary>
public sealed class Staff : Worker
{
    const float GrowSeconds = 0.25f;
    const float HelloSeconds = 2.25f;
    const float LevelSeconds = 6;           // eight labels that always show would hide the prices on the floor

    static readonly Vector3 AtChest = new(0, 1, 0);
    static readonly Vector3 AtHips = new(0, 0.5f, 0);

    public StaffRoomInst? StaffRoomInst { get; private set; }

    /// <summary>His record where staff is drawn; he then has none in a staff room.</summary>
    public StaffInst? StaffInst { get; private set; }

    public SceneObject HelloBalloon { get; set; } = null!;

    public Label Greeting { get; set; } = null!;

    public Label LevelText { get; set; } = null!;

    public Vector3 StartPos { get; set; }

    /// <summary>He has just come, and not begun to work.</summary>
    public bool WaitSpawn => thisStateMachine.GetCurrentState() is Greet;

    public override int MaxCount =>
        StaffInst != null ? gameManager.CurStage.StaffMaxCount(StaffInst) : gameManager.CurStage.StageStaffMaxCount(StaffRoomInst);

    public override float MoveSpeed =>
        StaffInst != null ? gameManager.CurStage.StaffMoveSpeed(StaffInst) : gameManager.CurStage.StageStaffMoveSpeed(StaffRoomInst);

    /// <summary>In a staff room only every third level quickens his legs.</summary>
    protected override int StrideLevel => StaffInst?.Level ?? ((Level + 1) / (int)StaffAbility.Total);

    int Level => StaffInst?.Level ?? StaffRoomInst?.Level ?? 0;

    /// <summary>Makes him the one at that place in a stage's staff room, if there is one.</summary>
    public void ChangeStageStaff(int stageId, int index)
    {
        if (StaffRoomData.GetStageStaff(stageId, index) is not { } record)
            return;
        StaffRoomInst = record;
        Object.Name = "Staff - " + record.Name;
        if (IsLive)
            Dress();
    }

    /// <summary>Makes him somebody who was drawn, or nobody. Whoever he was before goes home.</summary>
    public void ChangeStaff(StaffInst? record)
    {
        if (record == StaffInst)
            return;
        (Object.Active, Object.LocalPosition) = (false, StartPos);
        (StaffInst, Object.Name) = (record, "Staff - " + record?.Name);
    }

    /// <summary>Staff keeps its own clothes, whatever the stars bring.</summary>
    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
    }

    public void StageStaffLevelUp() => StaffRoomManager.SetLevelText(LevelText, Level);

    /// <summary>Shows that he has a new level.</summary>
    public void Sparkle()
    {
        Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, Object.Position + AtHips, Object);
        StopRoutine(nameof(ShowLevel));
        StartRoutine(ShowLevel(), nameof(ShowLevel));
    }

    /// <summary>He was unlocked just now: he pops up, says hello and waves before he starts.</summary>
    public void Arrive(bool levelUp)
    {
        StartWork(isHired: true);
        StartRoutine(Co_StaffActive(levelUp));
    }

    protected override void OnEnable()
    {
        (HelloBalloon.Active, LevelText.Object.Active, ModelTransform!.LocalScale) = (false, false, Vector3.One);
        Dress();
        base.OnEnable();
    }

    // The signs over his head must not turn with him.
    protected override void OnLateFrame() => LevelText.Object.Parent!.Angles = Balloons.FacingCamera;

    void Dress()
    {
        StageStaffLevelUp();
        Wear((StaffInst != null ? StaffSkinStorage.Of(StaffInst) : StaffSkinStorage.Of(StaffRoomInst)).Look);
    }

    async Steps Co_StaffActive(bool levelUp)
    {
        ModelTransform!.PopUp(GrowSeconds);
        Common.Helper.ParticlePlay(ParticleType.BuildEffect, Object.Position + AtChest);
        await Yielders.WaitForSeconds(GrowSeconds);

        // Of several who come together one speaks: their balloons would cover each other.
        HelloBalloon.Active = !gameManager.CurStage.Staffs.Exists(static other => other.HelloBalloon.ActiveInHierarchy);
        Greeting.Text = (this == gameManager.CurStage.Staffs[^1] ? LocaleKey.STAFF_MANAGER_GREETING : LocaleKey.STAFF_GREETING).Locale();
        HelloBalloon.PopUp(GrowSeconds);
        await Yielders.WaitForSeconds(HelloSeconds);
        HelloBalloon.Active = false;
        if (levelUp)
            Sparkle();
    }

    async Steps ShowLevel()
    {
        LevelText.Object.Active = true;
        LevelText.Object.PopUp(GrowSeconds);
        await Yielders.WaitForSeconds(LevelSeconds);
        LevelText.Object.Active = false;
    }
}
