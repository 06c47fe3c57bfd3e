using Brisolo.Content;

namespace Brisolo;

/// <summary>A customer who lines up, orders, pays, eats and leaves.</summary>
public abstract partial class CounterCustomer : Customer
{
    const float SecondsBetweenLooks = 0.1f;

    static OrderBalloonManager Balloons => orderBalloonManager;

    int ZoneIndex => targetCounter.ZoneIndex;

    /// <summary>Starts as a new customer in a counter's line. Part of the way there may be behind him already.</summary>
    public virtual void Spawn(Counter target, int passed = 0)
    {
        ChooseLook().Dress(Object.Get<PersonView>()!);
        SetTargetCounter(target);
        movement.WaveStart(passed);
    }

    /// <summary>A new look each time he comes out of the pool.</summary>
    protected abstract PersonLook ChooseLook();

    public override void TalkToCounter()
    {
        if (SelfService != null)
        {
            StartRoutine(ServeHimself(SelfService));
            return;
        }

        Order.PlaceOrder(Type, ZoneIndex);
        Balloons.SetOrderBalloon(FoodOrder, Object.Position, targetCounter);
    }

    public override void CheckChair()
    {
        StartRoutine(Thank());
        StartRoutine(LookForSeat());
    }

    public override void Exit(bool isHappy)
    {
        HideMoods();
        movement.Exit(exit: SelfService != null);
    }

    protected override void OnDisable()
    {
        // The balloons belong to whoever stands in front.
        bool hasBalloons = Line?.Front == this && Balloons.Exists();
        if (hasBalloons && SelfService != null)
        {
            SelfService.Balloon.Hide();
        }
        else if (hasBalloons)
        {
            Balloons.InActiveCustomerOrder(ZoneIndex);
            Balloons.InActiveNoSeatBalloon(ZoneIndex);
        }

        base.OnDisable();
    }

    /// <summary>Until there is a seat he stays where he was served, and nobody behind him gets anything.</summary>
    async Steps LookForSeat()
    {
        (Table Table, int Chair)? seat;
        while ((seat = FreeChairs.Find(ZoneIndex)) == null)
        {
            Balloons.ActiveNoSeatBalloon(Object.Position, ZoneIndex);
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }

        Balloons.InActiveNoSeatBalloon(ZoneIndex);
        TakeUpAChair(seat.Value.Table, seat.Value.Chair);
        movement.MoveToTable();
    }
}
