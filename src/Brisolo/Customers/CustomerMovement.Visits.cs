namespace Brisolo;

/// <summary>On his way home a customer may buy a souvenir, use the rest room or draw a drink, but only one of these.</summary>
public sealed partial class CustomerMovement
{
    const int VisitorsPercent = 20;         // of those who have not chosen an earlier visit
    const float SecondsToBuy = 1;

    List<GoodsTable> GoodsTables => gameManager.ZoneGoodsTables[customer.targetCounter.ZoneIndex];

    /// <summary>Goes home; with <paramref name="exit"/> without any visit.</summary>
    public void Exit(bool exit = false)
    {
        switch (exit ? SideVisit.None : ChooseVisit())
        {
            case SideVisit.GoodsTable:
                GoHomeAfter(MoveToGoodsTable(Nearest(GoodsTables)!));
                break;
            case SideVisit.RestRoom:
                MoveToRestRoom();
                break;
            case SideVisit.SelfDrink:
                MoveToSelfDrinkNoWait();
                break;
            default:
                GoHomeAfter(null);
                break;
        }
    }

    /// <summary>A VIP takes the first kind that there is. Who chooses a room that is not built yet goes home.</summary>
    public SideVisit ChooseVisit() =>
        customer.Type is not (ECustomerType.Normal or ECustomerType.VIP) ? SideVisit.None
        : Nearest(GoodsTables) != null && FeelsLikeIt() ? SideVisit.GoodsTable
        : gameManager.RestRoomArea.Count > 0 && FeelsLikeIt() ? SideVisit.RestRoom
        : gameManager.SelfDrinkArea.Count > 0 && FeelsLikeIt() ? SideVisit.SelfDrink
        : SideVisit.None;

    public void MoveToRestRoom() => LineUpAt(Nearest(gameManager.RestRoom));

    public void MoveToSelfDrink() => LineUpAt(Nearest(gameManager.SelfDrink));

    public void MoveToSelfDrinkNoWait() => GoHomeAfter(Nearest(gameManager.SelfDrink) is { HasFreePoint: true } bar ? bar.Serve(customer) : null);

    bool FeelsLikeIt() => Dice.Range(0, 100) < VisitorsPercent || customer.IsVip;

    T? Nearest<T>(List<T> stations)
        where T : Component
    {
        (T? Station, float Distance) nearest = (null, float.MaxValue);
        foreach (T station in stations)
        {
            float distance = Vector3.Distance(station.Object.Position, Object.Position);
            if (station.IsLive && distance < nearest.Distance)
                nearest = (station, distance);
        }

        return nearest.Station;
    }

    void LineUpAt(GuestRoom? room) => GoHomeAfter(room is { HasRoomInLine: true } ? WaitFor(room) : null);

    void GoHomeAfter(Steps? visit) => StartRoutine(Leave(visit));

    async Steps Leave(Steps? visit)
    {
        if (visit is { } steps)
            await steps;
        await MoveToExit();
    }

    async Steps MoveToGoodsTable(GoodsTable table)
    {
        await WalkTo(table.CustomerTargtet.Position);
        Object.TweenLookAt(table.Object.Position, SecondsToTurn);
        table.PickupGoods(customer);
        await Yielders.WaitForSeconds(SecondsToBuy);
    }

    // His place is looked up anew after every walk: somebody may have left the line meanwhile, or overtaken him.
    async Steps WaitFor(GuestRoom room)
    {
        List<Customer> line = room.waitCustomer;
        line.Add(customer);
        try
        {
            for (int place = -1; place != 0 || line[0] != customer || !(room.HasFreePoint || room.TurnsGuestsAway);)
            {
                if (place == line.IndexOf(customer))
                {
                    await Wait.NextFrame;
                    continue;
                }

                place = line.IndexOf(customer);
                await WalkTo(room.customerWaitPoint(place));
                Object.TweenLookAt(room.Object.Position, SecondsToTurn);
                room.LetOvertake(customer);
            }
        }
        finally
        {
            line.Remove(customer);
        }

        if (room.HasFreePoint)
            await room.Serve(customer);
    }
}
