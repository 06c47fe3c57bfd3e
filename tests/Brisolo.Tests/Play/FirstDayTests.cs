/*
 * Lets a simulated newcomer play from the first note until the guide reaches the office step,
 * frame by frame, and fails as soon as he is stuck. Two times are kept, one since the guide's step
 * changed and one since its arrow did. Which of them is checked depends on whether an arrow is
 * shown.
 */
using Brisolo.Scripting;

namespace Brisolo.Tests.Play;

public sealed class FirstDayTests
{
    const float SecondsForOpening = 3 * 60;
    const float SecondsForLand = 15 * 60;
    const float LongestWaitForMoney = 40;
    const float LongestArrow = 20;          // seconds without anything happening: he can't do what it asks for

    [Fact]
    public void Whoever_follows_the_arrow_is_led_from_the_first_note_to_his_own_land()
    {
        Restaurant.Begin();
        Inspector inspector = Inspector.Hire();
        GuideManager guide = GuideManager.Instance!;
        PlainPlayer newcomer = Players.Newcomer();
        (double stepBegan, double arrowBegan) = (Clock.Now, Clock.Now);
        (GuideIndex step, SceneObject? arrow) = (guide.GuideIndex, guide.Target);
        List<string> shown = [];
        while (guide.GuideIndex < GuideIndex.Open_HROffice)
        {
            newcomer.PlayFrame();
            if (guide.GuideIndex != step)
                (step, stepBegan) = (guide.GuideIndex, Clock.Now);
            if (guide.Target != arrow)
            {
                (arrow, arrowBegan) = (guide.Target, Clock.Now);
                // A missing arrow is noted as an empty name, which the filter at the end drops.
                shown.Add(arrow?.Name ?? "");
            }

            // The limit is held against the clock itself and not against the start of the step: up
            // to the counter he has 180 seconds, afterwards 900.
            float limit = step > GuideIndex.Create_Counter ? SecondsForLand : SecondsForOpening;
            Assert.True(Clock.Now < limit, $"After {limit} s he is still at {step}: {newcomer.Thought}.");
            // Without an arrow he may be saving up, which is allowed 40 seconds, but is checked
            // only after the cashier's step.
            if (arrow != null)
                Assert.True(Clock.Now - arrowBegan < LongestArrow, $"The arrow points to {arrow.Name} all the time: {newcomer.Thought}.");
            else if (step > GuideIndex.Hire_Cashier)
                Assert.True(Clock.Now - stepBegan < LongestWaitForMoney, $"He has no money for {step}: {newcomer.Thought}.");
        }

        // He is shown where customers pay, and has a cashier before he is led out of the house.
        string[] lessons = ["Counter1Money", "Table2Pad", "Counter1Upgrade", "Plot1Pad"];
        // Distinct keeps the first time each lesson was shown, so this checks their order even if
        // an arrow came back to one.
        Assert.Equal(lessons, shown.Where(lessons.Contains).Distinct());
        Assert.Empty(inspector.Faults);
    }
}
