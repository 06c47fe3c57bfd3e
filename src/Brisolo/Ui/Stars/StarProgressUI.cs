/*
 * Keeps a star gauge in step with the player's stars. Set works out how many were gained since the
 * last call, then either shows the new state at once or sends that many stars off and starts
 * Slide, which waits for them, moves the gauge and ends in Show. Show writes the exact final
 * state, so both ways finish alike. Init supplies what a press on the bar opens.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>The restaurant's star level, and how many stars the next one takes. It appears with the first star.</summary>
public sealed class StarProgressUI : Component
{
    const string HighestLevel = "最高级";
    const float SecondsAfterStars = 0.25f;
    const float SlideSeconds = 0.4f;
    static readonly Vector3 Hop = new(0.25f);

    StarCreator stars = null!;
    Action? open;
    Slider gauge = null!;
    Label count = null!;
    Label number = null!;
    SceneObject redDot = null!;
    /// <summary>
    /// The count at the last Set; the difference to the next one is the number of stars that fly.
    /// </summary>
    int previousExp;

    /// <summary>The star to which others fly.</summary>
    public UiRect RTF_Star { get; private set; } = null!;

    public SceneObject? Parent => Object.Parent;

    public static StarProgressUI Build(SceneObject parent)
    {
        SceneObject bar = parent.AddPanel("StarBar", "Pill").Rect.Pin(Anchor.TopLeft, 60, 24).Sized(214, 52).Object;
        bar.Active = false;
        return bar.Add<StarProgressUI>(view =>
        {
            view.stars = new StarCreator(parent);
            bar.AddPress(() =>
            {
                uiManager.Windows.MakeWay();
                view.open?.Invoke();
            });
            view.gauge = bar.AddGauge("Gauge", "BarYellow");
            view.gauge.Object.GetOrAdd<UiRect>().Stretch(24, 8, 9, 8);
            view.count = bar.AddText("Stars", "", 23);
            view.count.Rect.Stretch(left: 36);
            view.RTF_Star = bar.AddPicture("Star", "IconStar", 88).Rect.Pin(Anchor.Left, -46, 2);
            // The star is 88 units large on a bar 52 high and sticks out at the left, so it has to
            // catch presses itself where it lies outside the bar.
            view.RTF_Star.Object.Get<Image>()!.CatchesPresses = true;
            view.number = view.RTF_Star.Object.AddText("Level", "1", 36).Rimmed(Inks.Deep(Inks.Yellow), 3.5f);
            view.redDot = view.RTF_Star.Object.AddRedDot();
            view.redDot.Active = false;
        });
    }

    /// <summary><paramref name="openAction"/> opens what the player wins with his stars.</summary>
    public void Init(Action openAction) => open = openAction;

    public void RefreshRedDot(bool isRewardWaiting) => redDot.Active = isRewardWaiting;

    /// <summary>Shows a level and its stars, as if <paramref name="prevExp"/> had been there before.</summary>
    public void Set(bool isLevelUp, int level, int prevExp, int exp, int needExp, Vector3 position, bool isAnimationDelayTime)
    {
        // Replaces the remembered count, so that the other Set finds exp - prevExp as the gain.
        previousExp = prevExp;
        Set(isLevelUp, level, exp, needExp, position, isAnimationDelayTime);
    }

    /// <summary>Lets the new stars fly here from a place in the world, if it is to be seen, and fills the bar when they arrive.</summary>
    public void Set(bool isLevelUp, int level, int exp, int needExp, Vector3 position, bool isAnimationDelayTime)
    {
        // From 12 to 15 stars gives 3 to fly. A count that went down gives a negative number, for
        // which StarCreator makes no stars.
        int gained = exp - previousExp;
        previousExp = exp;
        Object.Active = level > 0 || exp > 0;
        // Ends a Slide still under way; otherwise its last Show would put older numbers over the
        // new ones.
        StopAllRoutines();
        if (!isAnimationDelayTime || !IsLive)
        {
            Show(level, exp, needExp);
            return;
        }

        // The text is empty only before the first Show. The bar then starts from the old count, 15
        // - 3 = 12, rather than from its blank state.
        if (count.Length == 0)
            Show(level, exp - gained, needExp);
        stars.Create(gained, position, RTF_Star.Object.Position);
        StartRoutine(Slide(isLevelUp, level, exp, needExp));
    }

    async Steps Slide(bool isLevelUp, int level, int exp, int needExp)
    {
        // Waits 0.8 + 0.25 = 1.05 seconds, a little longer than the stars' flight to the bar.
        await Yielders.WaitForSeconds(StarCreator.StartMoveTime + SecondsAfterStars);
        RTF_Star.Object.PunchScale(Hop, SlideSeconds, swings: 2).Id(Kit.TweenId);
        // On a new level the gauge first runs full, and Show then drops it to the share of the
        // next level.
        float from = gauge.Value, to = isLevelUp ? 1 : ShareOf(exp, needExp);
        for (float passed = 0; passed < SlideSeconds; passed += Clock.Delta)
        {
            gauge.Value = float.Lerp(from, to, passed / SlideSeconds);
            await Wait.NextFrame;
        }

        // The loop stops short of the full share, as its last step lies below SlideSeconds; this
        // sets the exact value.
        Show(level, exp, needExp);
    }

    void Show(int level, int exp, int needExp)
    {
        gauge.Value = ShareOf(exp, needExp);
        TMP_IntegerText.SetText(number, level + 1);
        // Equal numbers stand for the highest level, so a caller must not pass them for a level
        // that still has a next one.
        if (exp == needExp)
            count.Text = HighestLevel;
        else
            TMP_IntegerText.SetText(count, exp, postfix: $"/{needExp}");
    }

    /// <summary>
    /// Nothing needed counts as full and avoids dividing by zero. The cast matters: 3 of 10 would
    /// be 0 in whole numbers, not 0.3.
    /// </summary>
    static float ShareOf(int exp, int needExp) => needExp > 0 ? (float)exp / needExp : 1;
}
