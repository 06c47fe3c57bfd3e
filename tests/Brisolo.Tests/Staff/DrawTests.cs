/*
 * Runs the staff draws against a restaurant that the constructor opens anew for each test case, as
 * xUnit builds the class again every time. The static properties look up the current game at each
 * use, and Service is a new object over the same model and inventory, so counters and owned staff
 * carry over between its calls. Some tests draw through the service directly, others through the
 * controller, the ad limiter or the windows.
 */
using Game.Staff;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Vantrel.Statics.EStaffGradeType;
using Helper = Game.Staff.Helper;

namespace Brisolo.Tests.Staff;

/// <summary>The rules of the draws, without their screens.</summary>
public sealed class DrawTests
{
    public DrawTests() => Open("AB_DRAW=1");

    static GameManager Game => Singletons.gameManager;

    static DrawManager Draws => StaffManager.Draws;

    static DrawService Service => new(Draws.Model, StaffManager.Inventory);

    /// <summary>
    /// Exp grows with repeated draws of the same person, so the sum counts copies where the number
    /// of owned staff would not.
    /// </summary>
    static int Copies => StaffManager.Inventory.Owned.Sum(static staff => staff.Exp);

    [Fact]
    public void A_hundred_thousand_draws_of_each_pack_match_its_table_and_bring_nobody_from_a_closed_restaurant()
    {
        // At this count the standard deviation of a share is at most about 0.0016, so a tolerance
        // of 0.005 is over three deviations wide.
        const int Count = 100_000;
        for (EDrawPackType pack = EDrawPackType.New; pack < EDrawPackType.Total; pack++)
        {
            GradeProbability[] odds = DrawModel.GetProbability(pack);
            DrawModel.ValidateProbabilities(odds);
            // A lookup gives an empty group for a grade nobody drew, so odds of zero compare with
            // 0 instead of throwing.
            ILookup<EStaffGradeType, int> won = Service.Draw(pack, EDrawMethodType.LevelUp, Count, isReward: false).ToLookup(Helper.GetGrade);
            Assert.All(odds, grade => Assert.Equal(grade.Probability, won[grade.Grade].Count() / (float)Count, tolerance: 0.005f));
        }

        Assert.All(StaffManager.Inventory.Owned, static staff => Assert.Equal(0, staff.OpenStageId));
    }

    [Fact]
    public void With_the_counter_at_8_of_10_the_second_of_five_draws_keeps_the_promise()
    {
        Draws.Model.Hire(8);
        // The counter goes 8, 9, 10: the second draw gives the promised Magic in place of the
        // forced Legend, and the result lists it last. The other three draws leave the counter at
        // 3, with Epic promised next.
        IReadOnlyList<int> won = Service.ForceMultiDraw(EDrawMethodType.Gem, [Normal, Legend, Normal, Normal, Normal], isReward: true);

        Assert.Equal([Normal, Normal, Normal, Normal, Magic], won.Select(Helper.GetGrade));
        Assert.Equal((3, Epic), (Draws.Model.CurrentDrawCount, Draws.Model.RewardDrawGrade));
    }

    [Theory]
    [InlineData(0f, false)]
    [InlineData(0.5f, true)]
    public void A_batch_with_empty_draws_is_paid_and_shown_if_it_brought_anybody(float chance, bool isPaid)
    {
        // With the other grades at 0, the odds add up to chance alone, and the rest of the range
        // is an empty draw.
        foreach (StaffDrawProbabilityData row in StaffDrawProbabilityData.Data.Values)
            row.probability = row.grade_type == (int)Normal ? chance : 0;
        Game.Jewel = Helper.GetDrawCost(EDrawType.Multi);
        Dice.Seed(1);

        Assert.Equal(isPaid, Draws.Controller.MultiDraw(isReDraw: false));
        Assert.InRange(Copies, isPaid ? 1 : 0, isPaid ? 4 : 0);
        Assert.Equal((isPaid, isPaid), (Game.Jewel == 0, StaffManager.IsDrawDirecting));
    }

    [Fact]
    public void A_day_has_one_free_draw_and_two_for_videos_and_a_refused_one_costs_nothing()
    {
        ConditionalAd limiter = Draws.ConditionalAd;
        // A transition is running during this request, so it is refused and the free draw must
        // remain.
        Singletons.transitionManager.BehindDoors(static () => { });
        limiter.OnAdAction();
        Assert.True(StaffManager.CanFreeDraw());
        GameLoop.RunSeconds(2);

        // Minutes skipped before each try, and the copies owned after it: the free draw, one
        // refused as too early, two for videos, and one over the day's limit.
        foreach ((int minutes, int copies) in new[] { (0, 1), (1, 1), (60, 2), (60, 3), (60, 3) })
        {
            Calendar.Skip(TimeSpan.FromMinutes(minutes));
            Videos.Play(limiter.OnAdAction);
            Singletons.uiManager.Windows.CloseAll();
            Assert.Equal((copies, false), (Copies, StaffManager.CanFreeDraw()));
        }

        Calendar.Skip(TimeSpan.FromDays(1));
        RunUntil(StaffManager.CanFreeDraw);
    }

    [Fact]
    public void A_clock_that_is_set_back_during_the_game_does_not_lengthen_the_wait_for_a_draw()
    {
        ConditionalAdModel limits = Draws.ConditionalAd.Model;
        limits.Play();
        TimeSpan wait = limits.TimeLeft;

        Calendar.Skip(TimeSpan.FromDays(-400));
        GameLoop.RunSeconds(2);

        // Two seconds have run, so a little less than the first wait is right; 400 days added to
        // it would break the upper bound.
        Assert.InRange(limits.TimeLeft, wait / 2, wait);
    }

    [Fact]
    public void The_draws_of_several_star_levels_are_given_with_the_levels_and_all_shown_after_their_window()
    {
        Game.MaxLevelUpCheat();
        int given = Copies, shown = 0;
        Assert.True(given > 5);

        // The limit of 400 steps, or 100 seconds of play, turns a draw that is never shown into a
        // failed assertion instead of an endless loop.
        for (int step = 0; step < 400 && shown < given; step++)
        {
            if (Draws.Direction.Step == EDirectionStep.First)
            {
                Singletons.uiManager.Windows.PressClose();
                shown += Scenes.FindAll<StaffSkin>().Count(static figure => figure.IsLive);
            }

            Singletons.uiManager.Windows.PressClose();
            GameLoop.RunSeconds(0.25f);
            if (Singletons.uiManager.Windows.Top is DirectionView scene)
                scene.Close();
        }

        Assert.Equal((given, given, 0), (Copies, shown, Draws.Model.CurrentDrawCount));
    }
}
