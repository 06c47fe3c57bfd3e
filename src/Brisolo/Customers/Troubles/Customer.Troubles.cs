namespace Brisolo;

/// <summary>A customer who is held up by somebody on the phone stamps his foot now and then.</summary>
public abstract partial class Customer
{
    const float SecondsOfAnger = 2;

    /// <summary>He is on the phone, or asleep.</summary>
    public bool IsTrouble => troubleManager?.Running?.Object == Object;

    public bool IsAnnoyed
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            StopRoutine(nameof(AngryBalloon));
            ShowAnger(false);
            if (value)
                StartRoutine(AngryBalloon());
        }
    }

    async Steps AngryBalloon()
    {
        while (true)
        {
            await Yielders.WaitForSeconds(Dice.Range(1, 4));
            ShowAnger(true);
            await Yielders.WaitForSeconds(SecondsOfAnger);
            ShowAnger(false);
            await Yielders.WaitForSeconds(Dice.Range(1, 3));
        }
    }

    void ShowAnger(bool isShown)
    {
        ThisAnimator.SetBool("Angry", isShown);
        if (isShown)
            angryBalloon?.Play();
        else
            angryBalloon?.Stop();
    }
}
