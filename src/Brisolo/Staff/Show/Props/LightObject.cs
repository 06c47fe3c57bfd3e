/*
 * Swings two mirrored beams, each multiplied by its side, -1 or 1. No tween is stored: they are
 * killed through the beam's object, and whether that object is active tells if the beam has been
 * started since Set.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Two floodlights beside the door. They sweep the stage in the colour of whoever comes, and come to rest at the end.</summary>
sealed class LightObject : IDrawObject
{
    const float Opacity = 0.22f;
    const float Inwards = 24, Outwards = -16;       // degrees
    const float SweepSeconds = 1.1f;

    readonly (ModelView Beam, int Side)[] lamps;
    EStaffGradeType _mainGrade;

    internal LightObject(SceneObject set) => lamps =
    [
        .. new[] { -1, 1 }.Select(side => (DrawProps.AddLight(set, "Beam", DrawProps.Beam, DrawSetModel.Floodlight * new Vector3(side, 1, 1)), side)),
    ];

    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        _mainGrade = grades[^1];
        foreach ((ModelView beam, int side) in lamps)
        {
            // The endless sweep would otherwise go on turning the beam away from its first angle.
            Tweens.Kill(beam.Object);
            (beam.Object.Active, beam.Object.LocalAngles) = (false, new Vector3(0, 0, side * Outwards));
        }
    }

    public void ExecuteThirdAction(EStaffGradeType grade)
    {
        foreach ((ModelView beam, int side) in lamps)
        {
            beam.Tint = DrawProps.LightOf(grade).WithAlpha(Opacity);
            // A beam already lit only takes the new colour; starting again would lay a second loop
            // over the first.
            if (beam.Object.Active)
                continue;
            beam.Object.Active = true;
            // From the start at Outwards, the right beam swings between -16 and 24 degrees and the
            // left one between 16 and -24.
            beam.Object.TweenLocalAngles(new Vector3(0, 0, side * Inwards), SweepSeconds).Ease(Ease.InOutSine).Loop(kind: LoopKind.BackAndForth);
        }
    }

    public void ExecuteFourthAction()
    {
        foreach ((ModelView beam, int side) in lamps)
        {
            // The sweep never ends by itself, and two tweens would struggle for the same angles.
            Tweens.Kill(beam.Object);
            beam.Object.TweenLocalAngles(new Vector3(0, 0, side * Outwards), SweepSeconds);
        }
    }

    public void Skip()
    {
        // Lights and tints the beams first, then swaps the sweep for the way to rest.
        ExecuteThirdAction(_mainGrade);
        ExecuteFourthAction();
    }
}
