namespace Brisolo;

/// <summary>At the kiosk and the take-out table a customer orders by himself, and goes straight home with what he gets.</summary>
public abstract partial class CounterCustomer
{
    const float SecondsToPay = 0.1f;
    const float BalloonSetBack = 0.55f;     // metres
    static readonly Vector3 BalloonHeight = new(0, 1.9f, 0);

    /// <summary>Right over his head a balloon would cover the shelf before him.</summary>
    Vector3 UnderBalloon => Object.Position - (Object.Forward * BalloonSetBack);

    /// <summary>Starts as a new customer in one of their lines.</summary>
    public void Spawn(SelfServiceLine line)
    {
        ChooseLook().Dress(Object.Get<PersonView>()!);
        SetSelfService(line);
        movement.WaveStart();
    }

    async Steps ServeHimself(SelfServiceLine line)
    {
        await MakeUpMind(line.Station.OrderTime);
        line.Station.TakeOrder(this);
        line.Balloon.ShowOver(UnderBalloon, FoodOrder);
        while (FoodOrder.Count > 0)
            await Wait.NextFrame;
        await Yielders.WaitForSeconds(SecondsToPay);
        LeaveLine();
        Exit(isHappy: true);
    }

    async Steps MakeUpMind(float seconds)
    {
        SceneObject kioskBalloon = objectPoolManager.PopFromPoolKioskBalloon(UnderBalloon + BalloonHeight);
        kioskBalloon.Active = true;
        ThisAnimator.SetBool("Kiosk", true);
        try
        {
            await Yielders.WaitForSeconds(seconds);
        }
        finally
        {
            ThisAnimator.SetBool("Kiosk", false);
            if (kioskBalloon.Exists())
                objectPoolManager.OrNull()?.PushToPoolKioskBalloon(kioskBalloon);
        }
    }
}
