namespace Brisolo;

/// <summary>One tap of the drink bar. Its tank, its cups and its tag show what is left; the cook refills it once it is empty.</summary>
public sealed class SelfDrinkRefill : ServicePoint
{
    const float SecondsPerDrink = 0.5f;     // to fill in
    const float SecondsToLevel = 0.5f;
    const float Dregs = 0.04f;              // of the tank's height

    /// <summary>The drink in the tank.</summary>
    public SceneObject drinkSlide = null!;

    public Label drinkSlideText = null!;

    /// <summary>One for each drink that a full tank holds.</summary>
    public SceneObject[] refillCups = [];

    /// <summary>Over the customer who draws a drink.</summary>
    public HeadBalloon kioskBalloon = null!;

    protected override int MAX_USE_COUNT => refillCups.Length;

    protected override async Steps Renew()
    {
        await Work(ObjectGaugeType.SelfDrink, useCount * SecondsPerDrink);
        SetUseCount(0);
        new ItemRun(1).Knock();
    }

    protected override void Refresh()
    {
        base.Refresh();
        int left = MAX_USE_COUNT - useCount;
        Tweens.Kill(drinkSlide);
        drinkSlide.TweenScaleY(Math.Max(left / (float)MAX_USE_COUNT, Dregs), SecondsToLevel).Ease(Ease.Linear);
        drinkSlideText.Write($"{left} / {MAX_USE_COUNT}");
        drinkSlideText.Object.Active = !IsUsedUp;      // the sign that calls the cook stands in its place
        for (int i = 0; i < refillCups.Length; i++)
            refillCups[i].Active = i < left;
    }
}
