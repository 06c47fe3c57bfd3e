using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>
/// Arms and legs. Where two parts meet in a joint, both end in balls of the same size around it, so that no turn ever
/// opens a gap.
/// </summary>
static class PersonLimbs
{
    const float ArmRadius = 0.05f;
    const float LegRadius = 0.068f;
    const float HandRadius = 0.078f;
    const float ClothThickness = 0.013f;

    internal static void ShortSleeves(Shape body) => BothSides(body, LeftArm, LeftForearm, RightArm, RightForearm, (arm, upper, lower) =>
    {
        arm.Bone(upper).Dye(PersonDye.Skin).Capsule(Shoulder, Elbow, ArmRadius);
        Sleeve(arm.Dye(PersonDye.Top), Shoulder, Elbow, ArmRadius, 0.72f);
        arm.Bone(lower).Dye(PersonDye.Skin).Capsule(Elbow, Hand, ArmRadius);
        AddHand(arm);
    });

    internal static void LongSleeves(Shape body) => BothSides(body, LeftArm, LeftForearm, RightArm, RightForearm, (arm, upper, lower) =>
    {
        arm.Bone(upper).Dye(PersonDye.Top).Capsule(Shoulder, Elbow, ArmRadius + ClothThickness);
        arm.Bone(lower);
        Sleeve(arm, Elbow, Hand, ArmRadius, 0.66f);
        arm.Dye(PersonDye.Skin).Capsule(Elbow, Hand, ArmRadius - 0.006f);
        AddHand(arm);
    });

    /// <summary>What the right hand takes out of nowhere when it is needed.</summary>
    internal static void Tools(Shape body)
    {
        body.Bone(Phone).Paint("#3B3F55").At(Hand + new Vector3(-0.05f, -0.03f, 0.03f), phone => phone.Box(default, new Vector3(0.03f, 0.19f, 0.1f), 0.008f));
        body.Bone(Sponge).Paint(Palette.Yellow).At(Hand + new Vector3(0, -0.12f, 0), sponge => sponge.Box(default, new Vector3(0.16f, 0.07f, 0.12f), 0.02f));
    }

    internal static void Trousers(Shape body) => Legs(body, PersonDye.Bottom, shin =>
        Sleeve(shin.Dye(PersonDye.Bottom), Knee, Ankle, LegRadius - ClothThickness, 1));

    internal static void BareLegs(Shape body) => Legs(body, PersonDye.Skin, shin =>
        shin.Dye(PersonDye.Skin).Capsule(Knee, Ankle, LegRadius - 0.012f));

    internal static void Shorts(Shape body)
    {
        BareLegs(body);
        BothSides(body, LeftLeg, LeftShin, RightLeg, RightShin, (leg, upper, _) =>
            Sleeve(leg.Bone(upper).Dye(PersonDye.Bottom), HipJoint, Knee, LegRadius + 0.004f, 0.95f));
    }

    static void Legs(Shape body, int thighDye, Action<Shape> addShin) =>
        BothSides(body, LeftLeg, LeftShin, RightLeg, RightShin, (leg, upper, lower) =>
        {
            float radius = thighDye == PersonDye.Skin ? LegRadius - 0.012f : LegRadius;
            leg.Bone(upper).Dye(thighDye).Capsule(HipJoint, Knee, radius);
            addShin(leg.Bone(lower));
            leg.At(new Vector3(Ankle.X, 0, 0.03f), place => place.Scale(new Vector3(1, 1, 1.45f), AddShoe));
        });

    static void AddShoe(Shape leg)
    {
        leg.Dye(PersonDye.Shoes).Dome(new Vector3(0, 0.008f, 0), 0.082f, 0.112f);
        if (PersonPart.IsCloseUp(leg))
            leg.Dye(PersonDye.Trim).Cylinder(default, 0.086f, 0.028f, 0.01f);
    }

    /// <summary>A tube of cloth with a ball at the joint and an open hem part of the way down.</summary>
    static void Sleeve(Shape limb, Vector3 from, Vector3 to, float radius, float share)
    {
        float length = share * Vector3.Distance(from, to);
        float joint = radius + ClothThickness;
        limb.Along(from, to, cloth => cloth.Lathe(
            default, 0.006f, (0, -joint), (joint * 0.5f, -joint * 0.87f), (joint * 0.87f, -joint * 0.5f), (joint, 0), (joint + 0.005f, length), (0, length)));
    }

    static void AddHand(Shape arm)
    {
        arm.Ball(Hand, HandRadius);
        if (PersonPart.IsCloseUp(arm))
            arm.Capsule(Hand + new Vector3(-0.02f, 0.02f, 0.04f), Hand + new Vector3(-0.035f, 0, 0.082f), 0.03f);
    }

    // The joints are those of the right side; the left one is its mirror image with bones of its own.
    static void BothSides(Shape body, int leftUpper, int leftLower, int rightUpper, int rightLower, Action<Shape, int, int> add)
    {
        add(body, rightUpper, rightLower);
        body.Scale(new Vector3(-1, 1, 1), mirrored => add(mirrored, leftUpper, leftLower));
    }
}
