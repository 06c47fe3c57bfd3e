/*
 * Checks the small tools for scene objects: turning, fastening interface elements and loading
 * templates by path or by number. The constructor resets the game loop, and each test then builds
 * the few objects it needs. Templates are defined in the test itself, so that it can count how
 * often they are built and ask for ones that do not exist.
 */
using Vantrel.Util;
using static Vantrel.Util.TransformExtensions;

namespace Brisolo.Tests.Util;

public class SceneToolTests
{
    public SceneToolTests() => GameLoop.Reset();

    [Fact]
    public void Things_turn_towards_others_without_tipping_over()
    {
        var cook = new SceneObject("Cook");
        // The target lies 5 higher, but the height is left out: the cook turns about the upright
        // axis and does not tip.
        cook.LookAt_OnlyYAxis(new Vector3(-1, 5, 0));

        Assert.Equal(-90, cook.LookAngle_OnlyYAxis(new Vector3(-1, 5, 0)), 3);
        // The angle of -90 reads as 270 here, which is the same turn counted from 0 to 360.
        Assert.Equal(new Vector3(0, 270, 0), cook.Angles, Within(0.01f));
    }

    /// <summary>
    /// Heights count from the bottom, so a top anchor has y = 1. A stretched one differs in its two
    /// corners along the axis it fills: RightStretch keeps x at 1 and runs from 0 to 1 in y.
    /// </summary>
    [Theory]
    [InlineData(AnchorType.LeftTop, 0, 1, 0, 1)]
    [InlineData(AnchorType.CenterBottom, 0.5f, 0, 0.5f, 0)]
    [InlineData(AnchorType.RightMiddle, 1, 0.5f, 1, 0.5f)]
    [InlineData(AnchorType.RightStretch, 1, 0, 1, 1)]
    [InlineData(AnchorType.MiddleStretch, 0, 0.5f, 1, 0.5f)]
    [InlineData(AnchorType.FullStretch, 0, 0, 1, 1)]
    public void Elements_are_fastened_where_the_name_says(AnchorType anchor, float minX, float minY, float maxX, float maxY)
    {
        UiRect rect = new SceneObject("Panel").Add<UiRect>();
        rect.SetAnchor(anchor);

        Assert.Equal((new Vector2(minX, minY), new Vector2(maxX, maxY)), (rect.AnchorMin, rect.AnchorMax));
    }

    [Fact]
    public void A_view_is_put_up_by_its_path_and_a_missing_one_is_none()
    {
        Assets.Define<Template>("Ui/Test", () => parent =>
        {
            var view = new SceneObject("View", parent);
            view.Add<Label>();
            return view;
        });
        var screen = new SceneObject("Screen");

        Assert.Same(screen, ObjectUtil.LoadAndInstantiate<Label>("Ui/Test", screen)!.Object.Parent);
        Assert.Null(ObjectUtil.LoadAndInstantiate<Label>("Ui/Nowhere"));
    }

    [Fact]
    public void A_template_with_a_number_is_built_once_and_copied_to_its_place()
    {
        int built = 0;
        // The counter goes up whenever the template is run, so it tells building from copying.
        Assets.Define<Template>("Ui/Card7", () => parent => new SceneObject($"Card{++built}", parent).Add<ModelView>().Object);
        // No path is known for this type yet, so the result is null and an error is logged, which
        // the next line expects.
        Assert.Null(ObjectUtil.LoadAndInstantiate<ModelView>(7));
        ErrorLog.Expect("pathFormat");

        // The number takes the place of {0}: 7 leads to Ui/Card7 and 8 to Ui/Card8, which nobody
        // has defined.
        PrefabLoader.Instance.AddResourcePathes([typeof(ModelView)], ["Ui/Card{0}"]);
        ModelView first = ObjectUtil.LoadAndInstantiate<ModelView>(7)!, second = ObjectUtil.LoadAndInstantiate<ModelView>(7, pos: Vector3.UnitX)!;
        // Two loads with one building: both results come from the same built card, yet the second
        // is live and stands at its own place.
        Assert.Equal((1, Vector3.UnitX, true), (built, second.Object.Position, second.IsLive));
        Assert.NotSame(first, second);
        Assert.Null(ObjectUtil.LoadAndInstantiate<ModelView>(8));
        ErrorLog.Expect("path: Ui/Card8");
    }
}
