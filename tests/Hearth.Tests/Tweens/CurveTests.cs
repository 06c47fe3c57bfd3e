/*
 * Checks Curve and Easing at single points, against values that follow from their keys or
 * formulas.
 */
namespace Hearth.Tests;

public class CurveTests
{
    [Fact]
    public void A_curve_runs_through_its_keys_never_beyond_them_and_stays_level_outside()
    {
        var curve = new Curve((0, 0), (0.2f, 1), (1, 0.5f));

        Assert.Equal([0f, 0, 1, 0.5f, 0.5f], new[] { -1f, 0, 0.2f, 1, 2 }.Select(curve.At));
        // A smooth curve could swing above 1 around the key at 0.2; the samples rule that out.
        Assert.All(Enumerable.Range(0, 100), i => Assert.InRange(curve.At(i / 100f), 0, 1));
    }

    [Fact]
    public void Slopes_can_be_given_by_hand()
    {
        var straight = new Curve(new CurveKey(0, 0, 0, 2), new CurveKey(1, 2, 2, 0));

        Assert.Equal(0.5f, straight.At(0.25f), 0.0001f);
    }

    [Fact]
    public void Every_ease_begins_at_the_start_and_ends_at_the_target()
    {
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 0.001f);
            Assert.Equal(1, Easing.At(ease, 1), 0.001f);
        }
    }

    /// <summary>
    /// At a quarter, InQuad gives 0.25² = 0.0625 and OutQuad 1 - 0.75² = 0.4375.
    /// </summary>
    [Theory]
    [InlineData(Ease.Linear, 0.25f)]
    [InlineData(Ease.InQuad, 0.0625f)]
    [InlineData(Ease.OutQuad, 0.4375f)]
    [InlineData(Ease.InOutQuad, 0.125f)]
    [InlineData(Ease.OutBack, 0.81741f)]
    [InlineData(Ease.OutElastic, 0.91161f)]
    [InlineData(Ease.OutBounce, 0.47266f)]
    public void Eases_have_their_well_known_shapes(Ease ease, float expectedAtQuarter) =>
        Assert.Equal(expectedAtQuarter, Easing.At(ease, 0.25f), 0.0005f);
}
