/*
 * Plays the show on the set: Furnish builds props and figures once, Set prepares them for one
 * result, and the numbered directions move them on. The first two steps go to all props at once;
 * from the third on, IEnterFlow leads the figures in one after the other and waits for door,
 * carpet and arrival. grades and figures share their index, with the main staff last. Set must
 * come before the directions and Skip, which read the grades.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The set of the show, far from the restaurant: its props, and a figure for everybody who was drawn.</summary>
sealed class DrawDirectionObjectController : Component
{
    const float SecondsBeforeResume = 0.5f;
    const float SecondsBeforeEnd = 0.5f;

    CamObject _camObject = null!;
    FileObject _fileObject = null!;
    DoorObject _doorObject = null!;
    CarpetObject _carpet = null!;
    MirrorBallObject _mirrorBall = null!;
    LightObject _light = null!;
    Finale finale = null!;
    IDrawObject[] props = [];
    StaffForDrawDirection[] figures = [];
    ParticleSystem _confetti = null!, _confettiExplosion = null!;
    EStaffGradeType[] grades = [];
    Routine? entrance;

    /// <summary>The folder lies ready for the tap.</summary>
    internal event Action? ReadyEvent;

    internal static DrawDirectionObjectController Build() =>
        new SceneObject("DrawSet", active: false) { LocalPosition = Offstage.Shows }.Add<DrawDirectionObjectController>(static set => set.Furnish(set.Object));

    internal void Set(IReadOnlyList<int> sortedNewDrawStaffIds)
    {
        // The résumé appears half a second before the entrance ends. A redraw in that gap would
        // otherwise be skipped at once, when the old routine calls complete.
        StopRoutine(entrance);
        grades = [.. sortedNewDrawStaffIds.Select(Helper.GetGrade)];
        // All figures are hidden, not just those needed now: after a draw of five, a single draw
        // would leave four on the stage.
        Array.ForEach(figures, static figure => figure.InActive());
        // There is one figure for each id, so the list may hold DrawRoad.MostStaff ids at most.
        foreach ((int index, int id) in sortedNewDrawStaffIds.Index())
        {
            Vector3[] road = DrawRoad.GetRoad(grades.Length, index, grades[index]);
            figures[index].Set(grades[index], isMain: index == grades.Length - 1, id, road, DrawRoad.GetSelfPosition(grades.Length, index));
        }

        StopConfetti();
        _confetti.Clear();
        Array.ForEach(props, prop => prop.Set(grades));
        finale.Set(sortedNewDrawStaffIds[^1]);
    }

    internal void FirstDirection() => Array.ForEach(props, static prop => prop.ExecuteFirstAction());

    internal void SecondDirection() => Array.ForEach(props, static prop => prop.ExecuteSecondAction());

    internal void ThirdDirection(Action fileOpenAfterAction, Action complete)
    {
        _fileObject.ExecuteThirdAction(grades[^1]);
        entrance = StartRoutine(IEnterFlow(fileOpenAfterAction, complete));
    }

    /// <summary>Everything goes to where the show would have left it.</summary>
    internal void Skip()
    {
        StopRoutine(entrance);
        // Only a legend as main staff ends in confetti. If it is falling already, as at the
        // natural end, it is not started again.
        if (grades[^1] != EStaffGradeType.Legend)
            StopConfetti();
        else if (!_confetti.IsPlaying)
            _confetti.Play();
        // Figures beyond the current draw must be left out, because OnSkip would make them
        // visible.
        foreach (StaffForDrawDirection figure in figures.Take(grades.Length))
            figure.OnSkip();
        Array.ForEach(props, static prop => prop.Skip());
        finale.Play();
    }

    async Steps IEnterFlow(Action fileOpenAfterAction, Action complete)
    {
        foreach ((int index, EStaffGradeType grade) in grades.Index())
        {
            // Nobody has walked in before the first, so there is nothing to put away for him.
            if (grade.IsHigh() && index > 0)
                await PlayReverse(grade);
            await Enter(index, grade);
        }

        // Folder and camera make their last move only when everybody is in his place.
        _fileObject.ExecuteFourthAction();
        _camObject.ExecuteFourthAction();
        await Yielders.WaitForSeconds(SecondsBeforeResume);
        fileOpenAfterAction();
        await Yielders.WaitForSeconds(SecondsBeforeEnd);
        // Forgotten before complete, which leads to Skip: that would otherwise stop the very
        // routine that is calling it.
        entrance = null;
        complete();
    }

    /// <summary>A high grade gets a carpet of his own, and a legend a door that opens for him alone.</summary>
    async Steps PlayReverse(EStaffGradeType next)
    {
        _mirrorBall.ExecuteFourthAction();
        _carpet.ExecuteFourthAction();
        StopConfetti();
        // The door is not touched before the carpet is gone; other high grades need only the
        // carpet put away and return here.
        await Wait.While(() => _carpet.IsOpen);
        if (next != EStaffGradeType.Legend)
            return;
        _doorObject.ExecuteFourthAction();
        await Wait.While(() => _doorObject.IsOpen);
    }

    async Steps Enter(int index, EStaffGradeType grade)
    {
        _camObject.ExecuteThirdAction(grade);
        _light.ExecuteThirdAction(grade);
        _doorObject.ExecuteThirdAction(grade);
        // Figures are set down at DrawRoad.Start, beyond the wall, so nobody sets out before the
        // door is open.
        await Wait.Until(() => _doorObject.IsOpen);

        _mirrorBall.ExecuteThirdAction(grade);
        _carpet.ExecuteThirdAction(grade);
        figures[index].Enter();
        if (grade.IsHigh())
            ClapOtherStaff(index);
        // The flag rises at the end of the figure's own routine, bow and step aside included, so
        // two entrances never overlap.
        await Wait.Until(() => figures[index].IsArriveAtGoal);
    }

    void ClapOtherStaff(int appearIndex)
    {
        // Everybody with a lower index has arrived by now, so the clapping does not interrupt a
        // walk.
        for (int index = 0; index < appearIndex; index++)
            figures[index].PlayClap(index);
    }

    void OnConfettiEvent()
    {
        _confetti.Play();
        _confettiExplosion.Play();
    }

    void StopConfetti()
    {
        _confetti.Stop();
        _confettiExplosion.Stop();
    }

    void Furnish(SceneObject set)
    {
        DrawSetModel.AddTo(set);
        // Each prop is kept twice: in the array for the steps that all take alike, and in its
        // field for the third and fourth actions, which are called one by one. The folder gets a
        // lambda, not the event's present value, because DrawDirection subscribes only after Build
        // has returned.
        props =
        [
            _camObject = CamObject.AddTo(set),
            _fileObject = new FileObject(set, () => ReadyEvent?.Invoke()),
            _doorObject = new DoorObject(set, OnConfettiEvent),
            _mirrorBall = new MirrorBallObject(set),
            _carpet = new CarpetObject(set),
            _light = new LightObject(set),
        ];
        finale = new Finale(set);
        figures = [.. Enumerable.Range(1, DrawRoad.MostStaff).Select(number => StaffForDrawDirection.AddTo(set, $"Applicant{number}"))];
        _confetti = Effects.AddTo(new SceneObject("Confetti", set) { LocalScale = new Vector3(0.7f) }, "ConfettiShower")!;
        _confettiExplosion = Effects.AddTo(new SceneObject("Burst", set) { LocalPosition = DrawRoad.Turn + Vector3.UnitY }, "BuildEffect")!;
    }
}
