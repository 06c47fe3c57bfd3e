using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The mirror ball that comes down for a legend, and the spots that it sends round the floor.</summary>
sealed class MirrorBallObject : IDrawObject
{
    const float LowerSeconds = 0.7f;
    const float SecondsForRound = 9;

    static readonly Vector3 Lowered = new(-1.75f, 3.2f, -0.6f);
    static readonly Vector3 Raised = Lowered with { Y = 12 };

    readonly SceneObject ball, spots;
    EStaffGradeType _mainGrade;

    internal MirrorBallObject(SceneObject set)
    {
        ball = DrawProps.Add(set, "MirrorBall", DrawProps.MirrorBall, Raised);
        (ball.Get<ModelView>()!.Glow, ball.Get<ModelView>()!.CastsShadow) = (0.3f, false);
        spots = DrawProps.AddLight(set, "Spots", DrawProps.Spots, Lowered with { X = 0, Y = 0.075f }).Object;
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
        Hang(ball.LocalPosition, isLit: true);
        ball.TweenLocalPosition(Lowered, LowerSeconds);
    }

    public void ExecuteFourthAction()
    {
        Hang(ball.LocalPosition, isLit: false);
        ball.TweenLocalPosition(Raised, LowerSeconds).Ease(Ease.InQuad);
    }

    public void Skip() => Hang(_mainGrade == EStaffGradeType.Legend ? Lowered : Raised, _mainGrade == EStaffGradeType.Legend);

    void Hang(Vector3 place, bool isLit)
    {
        (ball.LocalPosition, spots.Active) = (place, isLit);
        foreach (SceneObject turning in (ReadOnlySpan<SceneObject>)[ball, spots])
        {
            Tweens.Kill(turning);
            if (isLit)
                turning.TweenSpin(new Vector3(0, 360, 0), SecondsForRound).Ease(Ease.Linear).Loop();
        }
    }
}
