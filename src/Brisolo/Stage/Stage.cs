using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// One restaurant with everything that stands in it. Its files tell who comes (Guests), who works (People), what is
/// cooked (Menu), by which machines (Machines), what can be built (Objects) and what opens with time (Openings).
/// </summary>
public sealed partial class Stage : Component
{
    const int MAIN_CAMERA_ANGLE = 45;       // degrees, for a restaurant that has just begun

    /// <summary>Where the player starts, seen from the stage's own place.</summary>
    public Vector3 firstPosition;

    StageData _stageData = null!;

    public Player Player { get; set; } = null!;

    /// <summary>Gives everybody and everything here the numbers of this restaurant's row. The stage is still switched off.</summary>
    public void Init(StageData data)
    {
        _stageData = data;
        InitPeople(data.stage_id);
        new StaticDataManager(this, data).Init();
        WriteMenu(data);
        HandOutMenu();
        LayStartMoney(data.stage_id);
    }

    /// <summary>Looks at the restaurant from the side that its row asks for, once there is more than a front door.</summary>
    public void CameraAngleSet()
    {
        bool hasBegun = gameManager.CurInstanceData is { stageFlowIndex: [not 0, ..] } or { zoneProgressIndex: [not 0, ..] };
        followCamera.Set(hasBegun ? _stageData.camera_angle : MAIN_CAMERA_ANGLE);
    }

    protected override void OnWake() => RegisterEvent();
}
