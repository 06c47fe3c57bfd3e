/*
 * Checks that features are called in order through the life of a stage, that a failing one doesn't
 * hold up the rest, and that a stage left behind is let go. The first test uses two witnesses that
 * write each call into one shared list, so the order can be compared as a single string. The other
 * two run the real features of an open restaurant, leaving and entering it again or changing to
 * another.
 */
using System.Runtime.CompilerServices;

namespace Brisolo.Tests.Core;

public sealed class FeatureTests
{
    readonly List<string> calls = [];

    /// <summary>
    /// Features are called in list order, but left in reverse. When A fails to load or to enter,
    /// its Save is skipped, though its later Enter and Leave still run. HasVitalFailed follows from
    /// a vital failure in Load or Enter, not from one in Save.
    /// </summary>
    [Theory]
    [InlineData("", false, "A.Load B.Load A.Enter B.Enter A.Save B.Save B.Leave A.Leave", false)]
    [InlineData("Load", false, "B.Load A.Enter B.Enter B.Save B.Leave A.Leave", false)]
    [InlineData("Load", true, "B.Load A.Enter B.Enter B.Save B.Leave A.Leave", true)]
    [InlineData("Enter", true, "A.Load B.Load B.Enter A.Save B.Save B.Leave A.Leave", true)]
    [InlineData("Save", true, "A.Load B.Load A.Enter B.Enter B.Save B.Leave A.Leave", false)]
    public void A_feature_that_fails_stops_no_other_and_never_saves_what_it_could_not_load(
        string failsAt, bool isVital, string expected, bool stopsSaving)
    {
        var features = new FeatureSet([new A(calls) { FailsAt = failsAt, IsVital = isVital }, new B(calls)]);
        features.Load();
        features.EnterStage();
        features.Save();
        features.LeaveStage();

        Assert.Equal(expected, string.Join(' ', calls));
        Assert.Equal(stopsSaving, features.HasVitalFailed);
        Assert.Equal(failsAt == "" ? 0 : 1, ErrorLog.Take().Count);
    }

    [Fact]
    public void A_stage_can_be_left_and_entered_again()
    {
        Restaurant.Open();
        GameManager game = Singletons.gameManager;
        Assert.Equal(1, Preferences.GetInt("gm_tsslf_0"));
        game.SaveInstanceData();
        // A copy, because the goals are compared after the stage has been left and entered again.
        int[] goals = [.. game.StageFlowIndex];

        GameFeatures.Live.LeaveStage();
        GameFeatures.Live.EnterStage();
        GameFeatures.Live.OpenStage();

        Assert.Equal(goals, game.StageFlowIndex);
        Assert.Equal(2, game.TotalActiveTableCount);
        // Counters and tables alone don't show that the stage works again, so the test waits until
        // a guest stands in line.
        Restaurant.RunUntil(() => game.ZoneCounters[0][0].Line.Members.Count > 0, seconds: 30);
    }

    [Fact]
    public void No_feature_keeps_a_restaurant_that_was_left()
    {
        Restaurant.Open();
        Restaurant.BuildFirst(8);
        GameManager game = Singletons.gameManager;
        game.GiftsCheat();
        game.AllBoostsCheat();
        Restaurant.Hire(1);
        GameLoop.RunSeconds(20);
        // Weak references don't keep the stage and its stations alive, so whatever is still there
        // after the collection is held by something in the game.
        WeakReference[] left = WeakStage();

        Routine moving = game.StageChangeCheat(1);
        Restaurant.RunUntil(() => moving.IsDone, seconds: 20);
        GC.Collect();

        // Collected targets give null and are dropped by OfType. A failure therefore lists the
        // type names of what is still held.
        Assert.Empty(left.Select(static thing => thing.Target?.GetType().Name).OfType<string>());

        // On its own, so that no variable of the test holds the stage.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference[] WeakStage() =>
            [new(Singletons.gameManager.CurStage),
                .. Singletons.gameManager.CurStage.Object.GetAllInChildren<Graded>().Select(static station => new WeakReference(station))];
    }

    sealed class A(List<string> calls) : Witness(calls);

    sealed class B(List<string> calls) : Witness(calls);

    abstract class Witness(List<string> calls) : IFeature
    {
        public string FailsAt { get; init; } = "";

        public bool IsVital { get; init; }

        public void Load() => Note("Load");

        public void EnterStage() => Note("Enter");

        public void Save() => Note("Save");

        public void LeaveStage() => Note("Leave");

        /// <summary>
        /// The throw comes before Add is called, so a failing moment leaves no entry in the list.
        /// </summary>
        void Note(string moment) => calls.Add(moment == FailsAt ? throw new InvalidOperationException() : $"{GetType().Name}.{moment}");
    }
}
