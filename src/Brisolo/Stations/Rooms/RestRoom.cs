namespace Brisolo;

/// <summary>Toilets for customers. Each must be cleaned after every visit; customers wait for that, however long it takes.</summary>
public sealed class RestRoom : GuestRoom
{
    const int PRICE_RATE = 3;               // times the price of a food
    const float REST_TIME = 30;             // seconds
    const float SecondsToTurn = 0.5f;
    const float SecondsToRise = 0.1f;

    /// <summary>Stands before a dirty toilet, and is hidden while all are clean: the guide points at it.</summary>
    public SceneObject Mess { get; set; } = null!;

    protected override long Price => PRICE_RATE * Order.UnitPrice(stageItem);

    /// <summary>A toilet has become dirty or clean.</summary>
    public void ToiletRefresh()
    {
        ServicePoint? dirty = Array.Find(Points, static toilet => toilet.IsUsedUp);
        Mess.Active = dirty != null;
        if (dirty == null)
            return;
        Mess.Position = dirty.Object.Position;
        if (gameManager.StageId == 0 && GuideManager.Instance?.GuideIndex == GuideIndex.Clean_Toilet)
            gameManager.GuideActiveEvent?.Invoke(true);
    }

    protected override async Steps Use(Customer guest, ServicePoint point)
    {
        var toilet = (RestRoomTrashBox)point;
        await guest.movement.StepStraightTo(toilet.fixture.Position);
        guest.Object.TweenRotation(toilet.fixture.Rotation, SecondsToTurn);
        try
        {
            toilet.toiletDoor.isLock = true;
            await Yielders.WaitForSeconds(SecondsToTurn);
            Seat(guest, true);
            using (new RunningGauge(ObjectGaugeType.Restroom, guest.Object, REST_TIME))
                await Yielders.WaitForSeconds(REST_TIME);
        }
        finally
        {
            Seat(guest, false);
            toilet.toiletDoor.isLock = false;
        }

        await Yielders.WaitForSeconds(SecondsToRise);
        await guest.movement.StepStraightTo(toilet.Object.Position);
    }

    static void Seat(Customer guest, bool isSeated)
    {
        guest.ThisAnimator.SetBool("Restroom", isSeated);
        guest.ThisAnimator.SetBool("Sit", isSeated);
    }
}
