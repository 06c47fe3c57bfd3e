/*
 * Brings the rider to a place beside his counter, where he orders without joining the line. Spawn
 * starts the walk, and its end leads to TalkToCounter. The tray and its heaps appear with LayHeaps
 * and last until he is disabled, while EndOrder sends him off.
 */
namespace Brisolo;

/// <summary>The rider. He walks past the line, waits beside the counter with a large tray, and leaves as soon as his order ends.</summary>
public sealed class DeliveryCustomer : PhoneOrderCustomer
{
    FoodStack[] heaps = [];

    public SceneObject Tray { get; set; } = null!;

    public Platter Platter { get; set; } = null!;

    public override ECustomerType Type => ECustomerType.Delivery;

    public override OrderCustomerType Kind => OrderCustomerType.DeliveryCustomer;

    protected override DirectionCharacterType Role => DirectionCharacterType.Delivery;

    /// <summary>
    /// A zone without a place of its own uses the first, so the list must hold at least one.
    /// </summary>
    Vector3 Destination => gameManager.CurStage.deliveryCustomerDestination is var places && ZoneIndex < places.Count ? places[ZoneIndex] : places[0];

    public override void Spawn(Counter target)
    {
        // Comes before the walk, which picks its goal by ZoneIndex and ends by turning to
        // targetCounter.
        BelongTo(target);
        StartRoutine(WalkIn());
    }

    public override void TalkToCounter()
    {
        FaceCounter();
        PlaceOrder();
    }

    /// <summary>He never sits down.</summary>
    public override void CheckChair() => Exit(isHappy: true);

    public override void EndOrder(bool isHappy)
    {
        base.EndOrder(isHappy);
        Exit(isHappy);
    }

    protected override FoodStack[] LayHeaps()
    {
        HoldTray(true);
        // Remembered so that OnDisable can empty them.
        return heaps = Platter.Lay(FoodOrder);
    }

    /// <summary>
    /// A restored rider only turns to the counter; he neither walks in nor orders again here.
    /// </summary>
    protected override void TakePlace(TempDataManager.CustomerData record) => FaceCounter();

    protected override void OnDisable()
    {
        Array.ForEach(heaps, static heap => heap.Empty());
        // Forgotten once emptied, so that a later disabling without a new order finds nothing to
        // empty.
        heaps = [];
        HoldTray(false);
        base.OnDisable();
    }

    async Steps WalkIn()
    {
        await movement.WalkTo(Destination);
        TalkToCounter();
    }

    void FaceCounter() => Object.Rotation = Turns.LookAlong(targetCounter.Object.Position - Object.Position);

    void HoldTray(bool isHeld)
    {
        Tray.Active = isHeld;
        ThisAnimator.SetFloat("Carry", isHeld ? 1 : 0);
        ThisAnimator.Holds = isHeld ? Hands.Place : null;
    }
}
