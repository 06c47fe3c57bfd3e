namespace Brisolo;

/// <summary>What floats over a customer while he sits at his table: now and then something that he thinks or says.</summary>
public abstract partial class Customer
{
    const int TalkativePercent = 70;
    const float SecondsOfThanks = 1;
    const float SecondsShown = 2;
    const float ShortestSilence = 2;        // seconds
    const float LongestSilence = 4;

    /// <summary>Hearts for whoever served him.</summary>
    public ParticleSystem? thanks;

    /// <summary>Balloons of a happy customer at his table; one shows at a time.</summary>
    public ParticleSystem[] eatBalloon = [];
    public ParticleSystem? angryBalloon;

    /// <summary>Shown while a boost makes everybody eat faster.</summary>
    public ParticleSystem? eatBoostParticle;

    void ShowMoods(bool isHappy)
    {
        StartRoutine(EatBalloon(isHappy));
        if (gameManager.CurFoodEatSpeedBoost < 1)
            eatBoostParticle?.Play();
    }

    protected async Steps Thank()
    {
        thanks?.Play();
        await Yielders.WaitForSeconds(SecondsOfThanks);
        thanks?.Stop();
    }

    /// <summary>He leaves his table.</summary>
    internal void HideMoods()
    {
        thanks?.Stop();
        StopRoutine(nameof(EatBalloon));
        foreach (ParticleSystem balloon in eatBalloon)
            balloon.Stop();
        angryBalloon?.Stop();
        eatBoostParticle?.Stop();
    }

    async Steps EatBalloon(bool isHappy)
    {
        while (chairIndex >= 0)
        {
            ParticleSystem? balloon = isHappy ? Dice.Pick(eatBalloon) : angryBalloon;
            if (Dice.Range(0, 100) < TalkativePercent)
                balloon?.Play();
            await Yielders.WaitForSeconds(SecondsShown);
            balloon?.Stop();
            // Not a Wait: each new length would allocate one.
            for (double end = Clock.Now + Dice.Range(ShortestSilence, LongestSilence); Clock.Now < end;)
                await Wait.NextFrame;
        }
    }
}
