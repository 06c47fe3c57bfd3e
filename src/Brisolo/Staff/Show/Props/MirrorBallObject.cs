/*
 * Lets the ball down and up between two poses, while tweens spin the ball and its spots. Light
 * switches the spinning and the spots together and also stops any pose change under way. So each
 * movement calls Light first and then starts its own change of pose.
 */
using Brisolo.Content;
using Vantrel.Statics;
using Vantrel.Util.SimpleTF;
using static Vantrel.Util.SimpleTF.SimpleTransformer2;

namespace Game.Staff;

/// <summary>The mirror ball that comes down for a legend, and the spots that it sends round the floor.</summary>
sealed class MirrorBallObject : IDrawObject
{
    const float LowerSeconds = 0.7f;
    const float SecondsForRound = 9;
    const float SwaySeconds = 1.2f;
    const float Sway = 0.09f;               // metres
    const float Ceiling = 12;               // metres
    const string Lowered = nameof(Lowered);
    const string Raised = nameof(Raised);

    static readonly Vector3 Place = new(-1.75f, 3.2f, -0.6f);

    readonly SceneObject ball, spots;
    readonly SimpleTransformer2 poses;
    EStaffGradeType _mainGrade;

    internal MirrorBallObject(SceneObject set)
    {
        poses = PropPoses.AddTo(set, "MirrorBall", (Lowered, Place, default), (Raised, Place with { Y = Ceiling }, default));
        ball = DrawProps.Add(set, "MirrorBall", DrawProps.MirrorBall, Place with { Y = Ceiling });
        (ball.Get<ModelView>()!.Glow, ball.Get<ModelView>()!.CastsShadow) = (0.3f, false);
        // The spots share only the depth of the ball's place; they lie in the middle of the stage,
        // just above the floor.
        spots = DrawProps.AddLight(set, "Spots", DrawProps.Spots, Place with { X = 0, Y = 0.075f }).Object;
        spots.Get<ModelView>()!.Tint = Color.White.WithAlpha(0.6f);
    }

    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        _mainGrade = grades[^1];
        Hang(Raised, isLit: false);
    }

    public void ExecuteThirdAction(EStaffGradeType grade)
    {
        if (grade != EStaffGradeType.Legend)
            return;
        // Must stay ahead of the pose change, since Light stops all routines of poses and would
        // halt the lowering as well.
        Light(isLit: true);
        poses.Change(ball, EOption.Position, LowerSeconds, Lowered, PropPoses.Braking, SwayOnChain, isClamped: true);
    }

    public void ExecuteFourthAction()
    {
        // The spots go out at once, while the ball still needs 0.7 seconds to rise.
        Light(isLit: false);
        poses.Change(ball, EOption.Position, LowerSeconds, Raised, PropPoses.Falling, null, isClamped: true);
    }

    /// <summary>
    /// A legend's ball hangs lowered and lit at once, without the sway; for other grades it is
    /// raised and dark.
    /// </summary>
    public void Skip() => Hang(_mainGrade == EStaffGradeType.Legend ? Lowered : Raised, _mainGrade == EStaffGradeType.Legend);

    void SwayOnChain() => poses.Shake(ball, SwaySeconds, shakingCount: 4, Sway, rangeRatio: 0.6f, toSmall: true);

    void Hang(string pose, bool isLit)
    {
        Light(isLit);
        poses.ChangeImmediate(ball, EOption.Position, pose);
    }

    void Light(bool isLit)
    {
        poses.StopAllRoutines();
        spots.Active = isLit;
        foreach (SceneObject turning in (ReadOnlySpan<SceneObject>)[ball, spots])
        {
            // Kills the old spin in either case, so lighting twice does not leave two loops on one
            // object.
            Tweens.Kill(turning);
            // A full turn in 9 seconds is 40 degrees a second. The pace is linear because an eased
            // turn would slow down or speed up wherever the loop joins.
            if (isLit)
                turning.TweenSpin(new Vector3(0, 360, 0), SecondsForRound).Ease(Ease.Linear).Loop();
        }
    }
}
