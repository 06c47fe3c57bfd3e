/*
 * Checks how people look and move: the outfits that Wardrobe and Fashion draw at random, and the
 * states and poses of the Animator. Each case gets a fresh person from the constructor, so
 * switches set in one do not carry over to the next. Tests that count or compare outfits seed Dice
 * first. Tests of movement set switches, let GameLoop run, and only then read the state or sample
 * the pose.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

public class PeopleTests
{
    readonly Animator animator;

    public PeopleTests()
    {
        GameLoop.Reset();
        AllContent.Define();
        animator = People.Add(new SceneObject("Guest"), Wardrobe.Cook);
    }

    [Fact]
    public void Ten_guests_in_a_line_are_ten_people_and_the_same_seed_brings_them_again()
    {
        PersonLook[] line = TenGuests();

        Assert.Equal(10, line.Distinct().Count());
        Assert.Equal(line, TenGuests());

        static PersonLook[] TenGuests()
        {
            // Seeded inside the helper, so that both calls start from the same point; seeded once
            // outside, the second line would go on where the first one ended.
            Dice.Seed(5);
            return [.. Enumerable.Range(0, 10).Select(_ => Wardrobe.Guest())];
        }
    }

    [Fact]
    public void Everything_in_the_wardrobe_exists()
    {
        foreach (int stageId in StageLayouts.Ids)
        {
            // Outfits are drawn at random, so thirty for each restaurant are a sample. Nothing is
            // asserted: the test fails only if dressing throws.
            for (int i = 0; i < 30; i++)
                Fashion.Guest(stageId, stageIndex: 0).Dress(animator.Object.Get<PersonView>()!);
        }

        Wardrobe.Worker(Color.White).Dress(animator.Object.Get<PersonView>()!, isCloseUp: true);
    }

    /// <summary>
    /// The share shrinks as sets are added: half of one in eight is 1/16 at stage 6, and with three
    /// more sets half of one in eleven is 1/22 at stage 9.
    /// </summary>
    [Theory]
    [InlineData("Sombrero", 5, 5, 0)]
    [InlineData("Sombrero", 6, 6, 1 / 16f)]         // one of two looks, in one of seven sets or in plain clothes
    [InlineData("Sombrero", 9, 9, 1 / 22f)]
    [InlineData("Blossom", 1000, 0, 1 / 8f)]
    public void Guests_come_in_plain_clothes_or_in_those_of_any_restaurant_so_far(string hat, int stageId, int stageIndex, float share)
    {
        const int Guests = 20_000;
        Dice.Seed(5);
        int wearers = Enumerable.Range(0, Guests).Count(_ => Fashion.Guest(stageId, stageIndex).Hat == hat);
        // The tolerance is a tenth of the share: for 1/16, 1250 wearers are expected and about
        // 1125 to 1375 pass. For a share of 0 it is 0 too, so a single hat fails.
        Assert.Equal(share, (float)wearers / Guests, tolerance: 0.1f * share);
    }

    /// <summary>
    /// Cases with two switches fix which one wins: Segway over Run, Sleep over Sit, and Restroom
    /// only together with Sit, since beside Run it changes nothing.
    /// </summary>
    [Theory]
    [InlineData("Idle")]
    [InlineData("Run", "Run")]
    [InlineData("Segway", "Segway", "Run")]
    [InlineData("Sit", "Sit")]
    [InlineData("Sleep", "Sleep", "Sit")]
    [InlineData("Restroom", "Sit", "Restroom")]
    [InlineData("Run", "Run", "Restroom")]
    [InlineData("Angry", "Angry")]
    public void What_is_switched_on_decides_what_a_person_does(string expected, params string[] switches)
    {
        foreach (string name in switches)
            animator.SetBool(name, true);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(expected, animator.StateName);

        foreach (string name in switches)
            animator.SetBool(name, false);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal("Idle", animator.StateName);
    }

    [Fact]
    public void A_dance_is_danced_to_its_end_unless_somebody_has_to_run()
    {
        animator.Play("Dance_3");
        GameLoop.RunSeconds(1);
        Assert.Equal("Dance_3", animator.StateName);

        animator.SetBool("Run", true);
        GameLoop.RunSeconds(0.1f);
        Assert.Equal("Run", animator.StateName);
    }

    [Fact]
    public void Hands_that_carry_stay_at_the_tray_however_the_body_runs()
    {
        var pose = new Pose(PersonRig.Rig);
        var skin = new Matrix4x4[PersonRig.Rig.Bones.Count];
        animator.SetBool("Run", true);
        animator.SetFloat("Carry", 1);
        GameLoop.RunSeconds(0.5f);

        for (int frame = 0; frame < 30; frame++)
        {
            GameLoop.RunFrame();
            animator.Sample(pose);
            pose.WriteSkin(skin);
            // The hand has no bone of its own here: its place in the resting body is carried along
            // by the matrix of the forearm.
            Vector3 right = Vector3.Transform(PersonRig.Hand, skin[PersonRig.RightForearm]);
            Vector3 left = Vector3.Transform(PersonRig.Mirror(PersonRig.Hand), skin[PersonRig.LeftForearm]);
            // Frames 0 to 10 only run; 11 to 29 are checked.
            if (frame > 10)
            {
                Assert.All([right, left], static hand => Assert.True(Vector3.Distance(hand, People.HandsAhead) < 0.25f, $"A hand is at {hand}."));
                Assert.True(right.X > 0 && left.X < 0, $"Both hands are on one side: {right}, {left}.");
            }
        }
    }

    [Fact]
    public void No_state_throws_the_head_about_or_takes_a_bone_out_of_the_world()
    {
        var pose = new Pose(PersonRig.Rig);
        var skin = new Matrix4x4[PersonRig.Rig.Bones.Count];
        // States are gathered from both ends of every change, and an end without a name is
        // dropped. A state that no change mentions is therefore not tested.
        foreach (string name in PersonGraph.Everybody.Changes.SelectMany(static change => new[] { change.From, change.To }).OfType<string>().Distinct())
        {
            AnimationState state = PersonGraph.Everybody.Find(name)!;
            Vector3? last = null;
            for (float seconds = 0; seconds < state.Seconds; seconds += 1f / Clock.FramesPerSecond)
            {
                // One pose serves all frames and states, so it goes back to rest before the clip
                // writes to it.
                pose.Rest();
                state.Clip!(seconds, pose);
                pose.WriteSkin(skin);
                Vector3 head = Vector3.Transform(PersonRig.Rig.Bones[PersonRig.Head].Joint, skin[PersonRig.Head]);

                Assert.True(Array.TrueForAll(skin, static bone => bone.Translation.Length() < 5), $"{name} at {seconds} s");
                // On the first frame there is no last place, so the head is compared with itself
                // and the distance is 0.
                Assert.True(Vector3.Distance(head, last ?? head) < 0.1f, $"{name} jumps at {seconds} s from {last} to {head}.");
                last = head;
            }
        }
    }
}
