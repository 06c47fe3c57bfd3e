/*
 * Holds the number helpers to values worked out by hand. Sums lists single results at edges such
 * as zero, negative input or crossed limits, and one theory compares them; the fast approximations
 * are instead followed around the circle against MathF. The tests for PointTree and EnumUtil also
 * cover input that is refused, which they confirm in ErrorLog.
 */
using Vantrel.Util;
using Vantrel.Util.Quadtree;
using Fast = MyMath.Math;

namespace Brisolo.Tests;

public sealed class MathTests
{
    /// <summary>
    /// A row is a name, the expected value and the result, worked out while the list is built.
    /// Divisions fold two results into one number: -7 by 2 is -3 rest -1, so -31; floored it is -4
    /// rest 1, so -39. The mirrored repeat of 10 over 3 has a period of 6: 4 is left, and going
    /// back gives 2. The blend plays the first ease in the first half and the second in the other:
    /// 0.5 + 0.5 * 0.75 = 0.875.
    /// </summary>
    public static TheoryData<string, double, double> Sums => new()
    {
        { "whole lerp beyond the end", 10, MathUtil.Lerp(0, 10, 1.5f) },
        { "whole lerp is cut", 1, MathUtil.Lerp(0, 3, 0.5) },
        { "repeat below zero", 2, MathUtil.Repeat(-1.0, 3) },
        { "mirrored repeat", 2, MathUtil.Repeat(10, 3, isMirror: true) },
        { "crossed limits", 1, MathUtil.Clamp(7, 5, 1) },
        { "whole division", -31, (10 * MathUtil.DivRem(-7, 2, out int rest)) + rest },
        { "division by zero", 7, MathUtil.DivRem(7, 0, out int all) + all },
        { "floored division", -39, (10 * MathUtil.DivRem(-7f, 2f, out float left)) + left },
        { "share of no way", 1, MathUtil.Calc_Percent_Between_A_and_B(5, 5, 5) },
        { "negative power", 1, MathUtil.PowInt(7, -3) },
        { "rounding below zero", -1, Fast.Round(-1.7) },
        { "least of none", 0, Fast.Min<float>() },
        { "shortest turn", -20, Fast.DeltaAngle(10, 350) },
        { "turning over north", 355, Fast.MoveTowardsAngle(350, 10, 5) },
        { "half a degree", 0.0087, Fast.Sin(0.5f * Fast.Deg2Rad) },
        { "straight up", 1.57, Fast.Atan2(1, 0) },
        { "factorial", 479001600, Fast.Factorial(12) },
        { "blend of two eases", 0.875, EaseUtil.Interpolate(EaseType.QuadIn, EaseType.QuadOut, 0.75f) },
        { "bounce", 0.234375, EaseUtil.Interpolate(EaseType.BounceIn, 0.5f) },
        { "doubling begins a thousandth off", 1, 1024 * EaseUtil.Interpolate(EaseType.ExpoIn, 0) },
        { "elastic", 1.015625, EaseUtil.Interpolate(EaseType.ElasticOut, 0.5f) },
        { "fifth power", 0.96875, EaseUtil.Interpolate(EaseType.QuintOut, 0.5f) },
        { "sampled ease", 0.03125, EaseUtil.ToAnimationCurve(EaseType.ExpoIn, keyCount: 4).At(0.5f) },
        { "level at its samples", 0.182617, EaseUtil.ToAnimationCurve(EaseType.ExpoIn, keyCount: 4).At(0.625f) },
        { "straight from sample to sample", 0.273438, EaseUtil.ToAnimationCurve(EaseType.ExpoIn, keyCount: 4, WeightedMode.Both).At(0.625f) },
        { "level after a sample, with a corner at the next", 0.515625, EaseUtil.ToAnimationCurve(EaseType.ExpoIn, keyCount: 4, WeightedMode.In).At(0.8125f) },
    };

    /// <summary>
    /// The tolerance is tight enough to pin down the approximations themselves: the true sine of
    /// half a degree is 0.0087265, which would fail against 0.0087. The sum is passed as the
    /// message, so a failure names its row.
    /// </summary>
    [Theory]
    [MemberData(nameof(Sums))]
    public void Sums_hold_at_their_edges(string sum, double expected, double actual) => Assert.True(Math.Abs(expected - actual) < 0.00001, sum);

    [Fact]
    public void Approximations_stay_near_the_truth_all_the_way_round()
    {
        // Stays just inside plus and minus pi, where Atan2 gives back the same angle; beyond that
        // it would jump by a full turn.
        for (float angle = -3.1f; angle < 3.1f; angle += 0.013f)
        {
            Assert.Equal(MathF.Sin(angle), Fast.Sin(angle), 0.0002f);
            Assert.Equal(MathF.Cos(angle), Fast.Cos(angle), 0.0001f);
            Assert.Equal(angle, Fast.Atan2(MathF.Sin(angle), MathF.Cos(angle)), 0.005f);
            Assert.Equal(Math.Abs(angle), Fast.Sqrt(angle * angle), 0.0001f);
        }
    }

    [Fact]
    public void A_tree_finds_the_nearest_item_of_a_cell_and_refuses_what_lies_outside()
    {
        var tree = new PointTree<string>(default, new Vector2(8), depthLimit: 2);
        tree.Add("edge", default);
        tree.Add("corner", new Vector2(-4));
        tree.Add("outside", new Vector2(5));
        ErrorLog.Expect("Quadtree");

        // The tree spans -4 to 4, and its cells are 4 wide. "edge" at 0 belongs to the cell below,
        // so 0.1 finds nothing although it is so near. -1 and -3 share a cell and get the nearer
        // item; once "edge" is removed, -1 gets "corner".
        Assert.Equal(("edge", "corner", null), (Near(-1), Near(-3), Near(0.1f)));
        tree.Remove("edge");
        Assert.Equal("corner", Near(-1));
        tree.Clear();
        Assert.Null(Near(-1));

        string? Near(float place) => tree.TryGetNearby(new Vector2(place), out string? item) ? item : null;
    }

    [Fact]
    public void Ignored_members_are_never_drawn()
    {
        // With two members ignored Zone_2 is the one left, so fifty draws must all give it.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal(Zone.Zone_2, EnumUtil.GetRandomValueWithIgnoreValues(Zone.Zone_1, Zone.Total)));
        // Ignoring the whole enum leaves nothing to draw, which is logged as an error.
        EnumUtil.GetRandomValueWithIgnoreValues(Enum.GetValues<Zone>());
        ErrorLog.Expect("enum: Zone");
    }
}
