/*
 * Turns both leaves through one angle, which Swing mirrors, and tints the light behind them. A
 * sequence opens the door, with a rattle and confetti put in front for a legend, and a single
 * tween closes it. IsOpen follows only when a movement is done, while Stand stops the movement and
 * sets flag and angle together.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The double door, and the light behind it in the colour of whoever comes. Before a legend it rattles, and then bursts open.</summary>
sealed class DoorObject : IDrawObject
{
    const float WideOpen = 125;             // degrees
    const float SwingSeconds = 0.4f;
    const float SecondsForCamera = 0.55f;
    const float RattleSeconds = 0.8f;
    const float RattleDegrees = 7;
    const int Rattles = 5;

    readonly SceneObject left, right;
    readonly ModelView glow;
    readonly Action confetti;
    EStaffGradeType _mainGrade;
    Tween motion;

    internal DoorObject(SceneObject set, Action confetti)
    {
        this.confetti = confetti;
        left = DrawProps.Add(set, "LeftLeaf", DrawProps.LeftLeaf, new Vector3(-DrawSetModel.DoorWidth / 2, 0, DrawSetModel.Wall));
        right = DrawProps.Add(set, "RightLeaf", DrawProps.RightLeaf, new Vector3(DrawSetModel.DoorWidth / 2, 0, DrawSetModel.Wall));
        glow = DrawProps.AddLight(set, "Doorway", DrawProps.Doorway, new Vector3(0, 0, DrawSetModel.Wall));
    }

    internal bool IsOpen { get; private set; }

    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        _mainGrade = grades[^1];
        Stand(isOpen: false);
    }

    public void ExecuteThirdAction(EStaffGradeType grade)
    {
        // Comes before the check, so that a door already open still changes its light for the next
        // grade.
        glow.Tint = DrawProps.LightOf(grade);
        if (IsOpen)
            return;
        // The wait delays everything below. The leaves start to swing after 0.55 seconds, or for a
        // legend after 0.55 + 0.8 = 1.35 seconds, because the rattle is added to the same sequence
        // first.
        motion = Tweens.Sequence().Wait(SecondsForCamera);
        if (grade == EStaffGradeType.Legend)
            motion.Then(Tweens.Float(0, Rattles * MathF.PI, RattleSeconds, Rattle).Ease(Ease.Linear)).Call(confetti);
        motion.Call(static () => soundManager.PlayFX(SoundId.BuildComplete))
            .Then(Tweens.Float(0, WideOpen, SwingSeconds, Swing).Ease(Ease.OutBack))
            .OnDone(() => IsOpen = true);
    }

    /// <summary>
    /// Starts from 125 degrees and not from the present angle, so it expects a door that stands
    /// open.
    /// </summary>
    public void ExecuteFourthAction() => motion = Tweens.Float(WideOpen, 0, SwingSeconds, Swing).Ease(Ease.InQuad).OnDone(() => IsOpen = false);

    public void Skip()
    {
        glow.Tint = DrawProps.LightOf(_mainGrade);
        Stand(isOpen: true);
    }

    void Stand(bool isOpen)
    {
        // Must come first, or the old tween would go on turning the leaves and set IsOpen when it
        // ends.
        motion.Kill();
        IsOpen = isOpen;
        Swing(isOpen ? WideOpen : 0);
    }

    /// <summary>
    /// The turn runs from 0 to 5π, and the absolute sine makes five knocks of it, each from 0 up to
    /// 7 degrees and back. It ends at 0, just where the opening swing begins.
    /// </summary>
    void Rattle(float turn) => Swing(RattleDegrees * MathF.Abs(MathF.Sin(turn)));

    void Swing(float degrees) => (left.LocalAngles, right.LocalAngles) = (new Vector3(0, degrees, 0), new Vector3(0, -degrees, 0));
}
