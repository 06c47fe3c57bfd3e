/*
 * Registers glasses and beards as person parts. Add puts Face before the name, so that Beard
 * becomes FaceBeard, and hands over a shape that is already on the head bone; each drawing then
 * sets its own paint or the dye of the hair.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>Glasses and beards.</summary>
public static class FaceThings
{
    static readonly Color Frame = "#4A3B3A";

    public static void Define()
    {
        Add("Glasses", face =>
        {
            face.Paint(Frame).Mirrored(side => PersonFace.OnFace(side, 21, 6, 0.022f, rim => rim
                .Turn(new Vector3(90, 0, 0), ring => ring.Ring(default, 0.062f, 0.009f))));
            // Lies on the middle line, so it is drawn once, outside Mirrored, and still in the
            // paint of the rims.
            PersonFace.OnFace(face, 0, 8, 0.018f, bridge => bridge.Capsule(new Vector3(-0.035f, 0, 0), new Vector3(0.035f, 0, 0), 0.008f));
        });
        Add("Sunglasses", face => face.Paint("#2F3142").Mirrored(side => PersonFace.OnFace(side, 20, 6, 0.012f, lens => lens
            .Ball(default, new Vector3(0.15f, 0.105f, 0.035f)))));
        Add("Beard", face =>
        {
            // The dye has to come first, for it also colours the moustache: Moustache sets none
            // itself.
            face.Dye(PersonDye.Hair).Ball(HeadMiddle + new Vector3(0, -0.135f, 0.035f), new Vector3(0.5f, 0.3f, 0.48f));
            Moustache(face);
        });
        Add("Moustache", face => Moustache(face.Dye(PersonDye.Hair)));
    }

    static void Add(string name, Action<Shape> draw) => PersonPart.Add("Face" + name, face => draw(face.Bone(Head)));

    static void Moustache(Shape face) => face.Mirrored(side => PersonFace.OnFace(side, 7, -9, 0.004f, half => half
        .Turn(new Vector3(0, 0, -16), hair => hair.Ball(default, new Vector3(0.1f, 0.045f, 0.04f)))));
}
