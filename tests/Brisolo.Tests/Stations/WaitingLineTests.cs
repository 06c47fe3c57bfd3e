/*
 * Checks where members of a waiting line stand, how they walk there and where they first appear.
 * Positions follow from the index, the spacing and a path of straight legs, counted backwards from
 * the counter.
 */
namespace Brisolo.Tests.Stations;

public class WaitingLineTests
{
    const float Spacing = 1.2f;

    // From the street through the door, and three metres up to the counter.
    readonly WaitingLine<string> line = new(Spacing) { Path = [new(-8, 0, 0), new(4, 0, 0), new(4, 0, 3)] };

    /// <summary>
    /// Index 2 leaves 0.6 metres to the corner, less than a spacing. Index 3 therefore stands a
    /// full 1.2 behind the corner, at 4 - 1.2 = 2.8.
    /// </summary>
    [Theory]
    [InlineData(0, 4, 3)]
    [InlineData(1, 4, 1.8f)]
    [InlineData(2, 4, 0.6f)]
    [InlineData(3, 2.8f, 0)]        // round the corner there is a little more room
    [InlineData(4, 1.6f, 0)]
    public void Everybody_stands_behind_the_one_before(int index, float x, float z)
    {
        Assert.True(line.GetTargetPos(index, wavepointIndex: 2, out Vector3 place));
        Assert.Equal(new Vector3(x, 0, z), place, Nearly);
    }

    [Fact]
    public void Newcomers_walk_round_the_corners_to_their_place()
    {
        // Index 0 belongs on the last leg, so his next goal is the corner; index 4 already has his
        // place on this leg.
        Assert.True(line.GetTargetPos(0, wavepointIndex: 1, out Vector3 place));
        Assert.Equal(line.Path[1], place);
        Assert.True(line.GetTargetPos(4, wavepointIndex: 1, out place));
        Assert.Equal(new Vector3(1.6f, 0, 0), place, Nearly);
    }

    [Fact]
    public void Whoever_appears_in_the_line_takes_a_small_step_up()
    {
        Assert.True(line.GetSpawnPos(1, out Vector3 place, out int passed));
        // He appears 0.3 metres behind his place at 1.8.
        Assert.Equal(new Vector3(4, 0, 1.5f), place, Nearly);
        Assert.Equal(1, passed);
    }

    [Fact]
    public void A_way_that_is_full_or_slants_has_no_place()
    {
        // Index 12 ends exactly at -8; index 13 would need -9.2, beyond the start of the path.
        Assert.False(line.GetTargetPos(13, wavepointIndex: 1, out Vector3 place));
        Assert.Equal(float.PositiveInfinity, place.X);

        line.Path = [new(0, 0, 0), new(5, 0, 5)];
        Assert.False(line.GetSpawnPos(0, out _, out _));
        line.Path = [new(0, 0, 0)];
        Assert.False(line.GetSpawnPos(0, out _, out _));
    }

    [Fact]
    public void Those_behind_somebody_who_does_not_move_up_stay_behind_him()
    {
        line.Members.AddRange(["anna", "ben", "cleo", "dan"]);
        line.Obstacle = ("cleo", 2);
        line.Members.Remove("anna");
        line.Members.Remove("ben");

        // Dan is now second, but Cleo still counts as index 2, so he stands where index 3 would.
        line.GetTargetPos(line.Members.IndexOf("dan"), wavepointIndex: 2, out Vector3 place);

        Assert.Equal(new Vector3(2.8f, 0, 0), place, Nearly);
    }
}
