namespace Vantrel.UI;

/// <summary>Lets the button on its object act when the finger comes down, and at most twice a second.</summary>
public sealed class FastButton : Component
{
    const float SecondsBetween = 0.5f;

    double sec;

    protected override void OnWake()
    {
        Button button = Object.GetOrAdd<Button>();
        button.ClicksOnRelease = false;
        button.Touched += () =>
        {
            if (Clock.RealNow - sec < SecondsBetween)
                return;
            button.Click();
            sec = Clock.RealNow;
        };
    }
}
