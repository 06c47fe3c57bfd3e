/*
 * Walks one drawn figure onto the set and leaves him in his final pose. Set stores grade, road and
 * place, Enter starts Go, and Go ends in Goal, which raises IsArriveAtGoal for the controller that
 * waits for it. OnSkip stops the walk and calls the same Goal, so both ways end alike. Set must
 * come before each entrance, as it lowers the flag and puts him back at the start.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Somebody who was drawn, as he walks onto the set. The higher his grade, the more time he takes.</summary>
sealed class StaffForDrawDirection : Component
{
    const float MOVE_SPEED = 5;             // metres a second
    const float CARPET_TIME = 1;            // seconds
    const float EPIC_CARPET_TIME = 0.25f;
    const float SHORT_POSE_TIME = 1.333f;
    const float TurnSeconds = 0.1f;
    const float PopSeconds = 0.25f;

    static readonly Vector3 FacingCamera = new(0, 180, 0);
    static readonly Vector3 OverHat = new(0, 1.95f, 0);

    Animator _animator = null!;
    SceneObject _balloon = null!;
    Label greeting = null!;
    ParticleSystem _legendFx = null!;
    /// <summary>
    /// Two points: the turn inside the door, then the place where he shows himself.
    /// </summary>
    Vector3[] _path = [];
    /// <summary>
    /// Where he stays. It differs from the end of the road only for a high grade who is not the
    /// main staff.
    /// </summary>
    Vector3 _selfPosition;
    EStaffGradeType _grade;
    bool _isMain;

    internal bool IsArriveAtGoal { get; private set; }

    internal static StaffForDrawDirection AddTo(SceneObject set, string name) =>
        new SceneObject(name, set, active: false).Add<StaffForDrawDirection>(static figure =>
        {
            figure._animator = figure.Object.Add<StaffSkin>().Object.Add<Animator>();
            figure._legendFx = Effects.AddTo(new SceneObject("Shine", figure.Object) { LocalPosition = Vector3.UnitY }, "ShineEffect")!;
            figure._balloon = figure.Object.AddWorldCanvas("Hello", OverHat, scale: 0.34f);
            figure.greeting = figure._balloon.AddBalloon(380, 70).Object.AddText("Greeting", "");
            figure.greeting.Shrinks = true;
        });

    internal void Set(EStaffGradeType grade, bool isMain, int staffId, Vector3[] path, Vector3 selfPosition)
    {
        (_grade, _isMain, _path, _selfPosition, IsArriveAtGoal) = (grade, isMain, path, selfPosition, false);
        Object.Get<StaffSkin>()!.Change(staffId);
        _animator.Graph = PersonClips.OnStage;
        (Object.LocalPosition, Object.LocalAngles, _balloon.Active) = (DrawRoad.Start, FacingCamera, false);
        greeting.Text = (grade == EStaffGradeType.Legend ? LocaleKey.STAFF_MANAGER_GREETING : LocaleKey.STAFF_GREETING).Locale();
        // Figures are used again for later draws, and the shine of an earlier legend would
        // otherwise stay on.
        _legendFx.Stop();
    }

    internal void InActive() => Object.Active = false;

    internal void Enter()
    {
        Object.Active = true;
        StartRoutine(Go());
    }

    internal void OnSkip()
    {
        // At the natural end everybody has arrived and leaves here; a second Goal would make the
        // balloon pop up again.
        if (IsArriveAtGoal)
            return;
        // Goes before Goal, since a walk still running would pull him back onto the road in the
        // next frame.
        StopAllRoutines();
        Object.Active = true;
        Goal();
    }

    /// <summary>Those at even places stand on the left, and look the other way.</summary>
    internal void PlayClap(int index) => Act(index % 2 == 0 ? "LeftClap" : "RightClap");

    async Steps Go()
    {
        if (_grade == EStaffGradeType.Legend)
        {
            // A legend does not walk through the door: he stands at the turn at once and poses
            // there for a second.
            Object.LocalPosition = _path[0];
            Act("Pose");
            _legendFx.Play();
            await Yielders.WaitForSeconds(CARPET_TIME);
        }
        else
        {
            await WalkTo(_path[0]);
        }

        if (_grade == EStaffGradeType.Epic)
        {
            Act("Init");
            await Yielders.WaitForSeconds(EPIC_CARPET_TIME);
        }

        await WalkTo(_path[1], isSolemn: _grade.IsHigh());
        // The middle belongs to the main staff, so another high grade takes his bow there for
        // 1.333 seconds and then moves aside.
        if (_grade.IsHigh() && !_isMain)
        {
            Act("ShortPose");
            await Yielders.WaitForSeconds(SHORT_POSE_TIME);
            await WalkTo(_selfPosition, isSolemn: true);
        }

        Goal();
    }

    /// <param name="isSolemn">He takes as long as the whole way from behind the door would.</param>
    async Steps WalkTo(Vector3 place, bool isSolemn = false)
    {
        Act("Walk");
        Vector3 from = Object.LocalPosition;
        // X comes first because angle 0 looks along positive Z: a walk straight towards negative Z
        // gives 180, which faces the camera.
        Object.LocalAngles = new Vector3(0, float.RadiansToDegrees(MathF.Atan2(place.X - from.X, place.Z - from.Z)), 0);
        // Two metres take 0.4 seconds at a plain walk. A solemn one is timed by the distance from
        // DrawRoad.Start, however near he stands already.
        float seconds = Vector3.Distance(isSolemn ? DrawRoad.Start : from, place) / MOVE_SPEED;
        // With no way to go, seconds is 0 and the loop is not entered, so nothing is divided by
        // zero.
        for (double start = Clock.Now; Clock.Now - start < seconds;)
        {
            Object.LocalPosition = Vector3.Lerp(from, place, (float)(Clock.Now - start) / seconds);
            await Wait.NextFrame;
        }

        // The last frame in the loop falls short of the goal, so the exact place is set here.
        Object.LocalPosition = place;
    }

    void Goal()
    {
        (Object.LocalPosition, Object.LocalAngles, IsArriveAtGoal) = (_selfPosition, FacingCamera, true);
        Act(_isMain && _grade.IsHigh() ? "Dance" : "Goal");
        if (_grade == EStaffGradeType.Legend)
            _legendFx.Play();
        (_balloon.Active, _balloon.Angles) = (_isMain, default);
        // The pop runs for everybody, but only the main staff's balloon is active and seen.
        _balloon.Children[0].PopUp(PopSeconds);
    }

    void Act(string state)
    {
        // A low grade walks two stretches in a row; the second call finds Walk playing and does
        // not fade it into itself.
        if (_animator.StateName != state)
            _animator.CrossFade(state, TurnSeconds);
    }
}
