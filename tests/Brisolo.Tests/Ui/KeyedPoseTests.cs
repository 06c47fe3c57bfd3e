/*
 * Checks how SimpleTransformer2 moves an object between poses that marker objects hold under
 * string keys. The constructor resets the game loop, registers the markers End and Up and two
 * curves, and leaves the moved object at the origin. Each test starts one change or shake, steps
 * the loop by hand where time has to pass, and compares the object with the markers.
 */
using Vantrel.Util.SimpleTF;
using static Vantrel.Util.SimpleTF.SimpleTransformer2;

namespace Brisolo.Tests.Ui;

public class KeyedPoseTests
{
    readonly SimpleTransformer2 poses;
    readonly SceneObject thing;
    readonly SceneObject end;
    int done;

    public KeyedPoseTests()
    {
        GameLoop.Reset();
        (poses, thing) = (new SceneObject("Poses").Add<SimpleTransformer2>(), new SceneObject("Thing"));
        // Differs from a fresh object in place, size and turn, so a channel driven by mistake
        // shows up.
        end = new SceneObject("End") { Position = new Vector3(10, 0, 0), LocalScale = new Vector3(2), Angles = new Vector3(0, 90, 0) };
        poses.AddPose(end.Add<SimpleTransformInfo>(static pose => pose.Key = "End"));
        poses.AddPose(new SceneObject("Up") { Position = new Vector3(5, 8, 0) }.Add<SimpleTransformInfo>(static pose => pose.Key = "Up"));
        poses.AddCurve("Over", new Curve((0, 0), (0.5f, 1.2f), (1, 1)));
        poses.AddCurve("Smooth", new Curve((0, 0), (1, 1)));
    }

    /// <summary>
    /// The curve Over stands at 1.2 halfway: of the 10 units to End that makes 12, or 10 when
    /// clamped.
    /// </summary>
    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 12)]
    public void A_change_drives_only_its_channels_and_follows_a_marker_that_moves(bool isClamped, float halfWay)
    {
        poses.Change(thing, EOption.Position | EOption.Scale, 1, "End", "Over", () => done++, isClamped);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(halfWay, thing.Position.X, 0.05f);

        // Moved in mid-flight: the last check holds only if the marker is read again, not
        // remembered from the start.
        end.Position = new Vector3(0, 0, 3);
        GameLoop.RunSeconds(0.6f);
        Assert.Equal((end.Position, end.LocalScale, Quaternion.Identity, 1), (thing.Position, thing.LocalScale, thing.Rotation, done));
    }

    [Theory]
    [InlineData(1, "Nowhere", "", "Over", "끝 정보의 키가 없습니다.")]
    [InlineData(1, "Nowhere", "End", "Over", "시작 정보를 찾을 수 없습니다. key: Nowhere")]
    [InlineData(1, "Up", "End", "Wavy", "커브 정보를 찾을 수 없습니다. key: Wavy")]
    [InlineData(8, "Up", "End", "Over", "option: 8")]
    public void Nobody_waits_for_a_change_that_cannot_be_made(int option, string beginKey, string endKey, string curveKey, string fault)
    {
        // No frame runs in this test, so the callback has to be called within Change itself,
        // although that returns null.
        Assert.Null(poses.Change(thing, (EOption)option, 1, beginKey, endKey, curveKey, () => done++, isClamped: true));

        ErrorLog.Expect(fault);
        Assert.Equal((1, Vector3.Zero), (done, thing.Position));
    }

    [Theory]
    [InlineData(EUpdateOption.Update)]
    [InlineData(EUpdateOption.FixedUpdate)]
    public void A_bow_bends_towards_its_middle_and_ends_somewhere_around_its_end(EUpdateOption steps)
    {
        // With Up at (5, 8, 0) as control point, a quadratic curve from the origin is 2 × 0.5 ×
        // 0.5 × 8 = 4 high halfway.
        poses.ChangeRangePositionBezier(thing, steps, 1, "Up", default, "End", new Vector3(2, 0, 0), "Smooth", () => done++);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(4, thing.Position.Y, 0.1f);

        GameLoop.RunSeconds(0.6f);
        Assert.Equal(end.Position, thing.Position, Within(1));
        Assert.Equal(1, done);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0.5f)]
    public void A_shake_stays_level_and_within_its_range_and_comes_back(bool toSmall, float widest)
    {
        // A shake that shrinks reaches the full range of 1, the other 1 × 0.5. The loop outlasts
        // the duration, so the return is seen too.
        poses.Shake(thing, duration: 3, shakingCount: 3, maxRange: 1, rangeRatio: 0.5f, toSmall);
        float reached = 0;
        for (int frame = 0; frame < 4.2f * Clock.FramesPerSecond; frame++)
        {
            GameLoop.RunFrame();
            reached = Math.Max(reached, thing.Position.Length());
            Assert.Equal(0, thing.Position.Y);
        }

        Assert.Equal(widest, reached, 0.05f);
        Assert.Equal(Vector3.Zero, thing.Position);
    }
}
