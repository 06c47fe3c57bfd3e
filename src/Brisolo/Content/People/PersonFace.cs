/*
 * Builds the head mesh and its features, each changeable one on a bone of its own so that the
 * clips can swap faces by scaling bones to 0 or 1. Add goes through them in order on one Shape,
 * whose current bone, colour and detail carry over from call to call. OnFace places the parts on
 * the curved skin, and close-up meshes get finer lines, glints and a nose.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>The head and what it says: eyes that blink, a smile, and the faces that are kept away until they are needed.</summary>
static class PersonFace
{
    /// <summary>
    /// Full width, height and depth. OnFace computes from it too, so features follow a new size,
    /// but the ears in Add have a fixed offset.
    /// </summary>
    internal static readonly Vector3 HeadSize = new(0.57f, 0.55f, 0.53f);

    static readonly Color Ink = "#3A2A25";
    static readonly Color Blush = "#F58E7E";
    static readonly Color Mouth = "#B4453F";

    internal static void Add(Shape body)
    {
        float detail = body.Detail;
        body.Detail = 2f * detail;
        body.Bone(Head).Dye(PersonDye.Skin).Ball(HeadMiddle, HeadSize);
        // Put back at once, or everything added later would be built with doubled detail.
        body.Detail = detail;
        body.Mirrored(side => side.Ball(HeadMiddle + new Vector3(0.28f, -0.02f, 0), new Vector3(0.07f, 0.13f, 0.11f)));
        body.Mirrored(side => OnFace(side.Paint(Blush), 39, -9, -0.006f, cheek => cheek.Ball(default, new Vector3(0.09f, 0.055f, 0.02f))));

        body.Bone(Eyes).Paint(Ink).Mirrored(side => OnFace(side, 21, 6, 0, eye => eye.Ball(default, new Vector3(0.062f, 0.09f, 0.03f))));
        // Has to come right after the eyes, because the glints go onto the bone that is current
        // then.
        if (PersonPart.IsCloseUp(body))
            AddFinerPoints(body);
        body.Bone(ClosedEyes).Paint(Ink).Mirrored(side => OnFace(side, 21, 6, 0, eye => Curve(eye, 0.042f, 0.022f)));
        body.Bone(Brows).Paint(Ink).Mirrored(side => OnFace(side, 21, 18, 0.004f, brow => brow
            .Capsule(new Vector3(-0.045f, -0.018f, 0), new Vector3(0.04f, 0.016f, 0), 0.012f)));
        // Sets no colour, so the smile keeps the ink of the brows.
        body.Bone(Smile);
        OnFace(body, 0, -15, 0.002f, mouth => Curve(mouth, 0.043f, 0.02f));
        body.Bone(OpenMouth).Paint(Mouth);
        OnFace(body, 0, -12, 0, mouth => mouth.Turn(new Vector3(0, 0, 180), laugh => laugh
            .Scale(new Vector3(1, 1, 0.3f), flat => flat.Dome(default, 0.055f, 0.085f))));
    }

    /// <summary>A line that hangs through like a smile; from afar two strokes do.</summary>
    static void Curve(Shape face, float halfWidth, float halfHeight)
    {
        const float Thickness = 0.009f;
        var end = new Vector3(halfWidth, halfHeight, -0.004f);
        var low = new Vector3(halfWidth / 2, -halfHeight, 0.001f);
        // The far version is a shallow V: two strokes that meet in the middle, at 0.7 of the depth
        // of the curve.
        if (PersonPart.IsCloseUp(face))
            face.Tube(Thickness, halfWidth, PersonRig.Mirror(end), PersonRig.Mirror(low), low, end);
        else
            face.Mirrored(side => side.Capsule(new Vector3(0, -0.7f * halfHeight, 0), end, Thickness));
    }

    /// <summary>
    /// Leaves the head bone and the skin dye current, so the caller has to choose both anew.
    /// </summary>
    static void AddFinerPoints(Shape body)
    {
        body.Paint(Color.White).Mirrored(side => OnFace(side, 21, 6, 0, eye => eye.Ball(new Vector3(0.008f, 0.02f, 0.011f), 0.012f)));
        body.Bone(Head).Dye(PersonDye.Skin);
        OnFace(body, 0, -3, 0, nose => nose.Ball(default, new Vector3(0.055f, 0.045f, 0.05f)));
    }

    /// <summary>Puts a part onto the skin of the face, that many degrees to the right of its middle and up.</summary>
    internal static void OnFace(Shape shape, float right, float up, float lift, Action<Shape> part)
    {
        var direction = new Vector3(-up, right, 0);
        // Distance from the middle of the head to its surface along this direction: dividing by
        // the half axes turns the ellipsoid into a unit ball. Straight ahead, 1 / (1 / 0.265)
        // gives 0.265, half the depth.
        float distance = 1 / (Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(direction)) / (HeadSize / 2)).Length();
        // Inside the part, z points out of the face; a positive lift raises it off the skin and a
        // negative one, as for the cheeks, sinks it in.
        shape.At(HeadMiddle, head => head.Turn(direction, turned => turned.At(new Vector3(0, 0, distance + lift), part)));
    }
}
