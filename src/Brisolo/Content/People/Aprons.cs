using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>Aprons lie over the front of any trunk. Their lower half hangs from the hips, so that it stays while the body bends.</summary>
public static class Aprons
{
    // Cloth goes all the way round, but only its front sticks out of the body.
    static readonly Vector3 Forwards = new(0, 0, 0.026f);

    public static void Define()
    {
        PersonPart.Add("ApronLong", apron =>
        {
            Skirt(apron, 0.19f);
            apron.Bone(Torso).At(Forwards, front => front.Scale(new Vector3(0.78f, 1, 0.87f), bib => bib.Lathe(
                default, 0.01f, (0, 0.3f), (0.2f, 0.3f), (0.208f, 0.42f), (0.205f, 0.52f), (0.19f, 0.64f), (0.182f, 0.69f), (0, 0.69f))));
            apron.Mirrored(strap => strap.Capsule(new Vector3(0.085f, 0.68f, 0.13f), new Vector3(0.075f, 0.84f, 0.03f), 0.014f));
            Knot(apron);
        });
        PersonPart.Add("ApronShort", apron =>
        {
            Skirt(apron, 0.2f);
            Knot(apron);
        });
    }

    static void Skirt(Shape apron, float hem) => apron.Bone(Hips).Dye(PersonDye.Apron)
        .At(new Vector3(0, 0, 0.085f), front => front.Scale(new Vector3(0.9f, 1, 0.51f), cloth => cloth
            .Lathe(default, 0.01f, (0, hem), (0.215f, hem), (0.212f, 0.36f), (0.206f, 0.44f), (0, 0.44f))));

    static void Knot(Shape apron)
    {
        apron.Bone(Torso).Dye(PersonDye.Apron).Scale(new Vector3(1.01f, 1, 0.855f), band => band
            .Cone(new Vector3(0, 0.43f, 0), 0.205f, 0.204f, 0.035f, 0.008f));
        apron.At(new Vector3(0, 0.45f, -0.175f), bow => bow.Ball(default, 0.026f).Mirrored(side => side
            .Turn(new Vector3(0, 0, -20), loop => loop.Ball(new Vector3(0.055f, 0, 0), new Vector3(0.09f, 0.06f, 0.03f)))));
    }
}
