namespace Brisolo;

/// <summary>Finds the place for a gift: the nearest one that the cook can see and walk to, and on which nothing else lies.</summary>
public static class GiftPlaces
{
    const float HalfGift = 55;              // canvas units, with its tag

    public static IEnumerable<BoostArea> All => Enum.GetValues<ADObject>().SelectMany(Of);

    static Stage Stage => gameManager.CurStage;

    public static IEnumerable<BoostArea> Of(ADObject kind) => kind switch
    {
        ADObject.Money => Stage.moneyADBoostAreas.SelectMany(static zone => zone.boostArea),
        ADObject.MoveSpeed => Stage.playerSpeedADBoostAreas.SelectMany(static zone => zone.boostArea),
        _ => Stage.playerCapacityADBoostAreas.SelectMany(static zone => zone.boostArea),
    };

    /// <summary>
    /// Shows one gift of a kind and hides the others. Money has fewer places than boosts: when none is free, a boost gives
    /// way. Nobody is shown money for which his purse has no room.
    /// </summary>
    public static BoostArea? Lay(ADObject kind)
    {
        if (kind == ADObject.Money && !HasRoomForMoney())
            return null;
        BoostArea[] gifts = [.. Of(kind)];
        BoostArea? gift = ShowNearest(gifts, static gift => IsFree(gift) && !HasOldNotes(gift));
        if (gift != null || kind != ADObject.Money)
            return gift;
        gift = ShowNearest(gifts, static gift => Sharing(gift) is not { IsPaused: true } && !HasOldNotes(gift));
        if (gift != null)
            Sharing(gift)?.Object.Active = false;
        return gift;
    }

    internal static bool IsFree(FloorGift gift) => Sharing(gift) == null;

    /// <summary>One that shows already and is chosen again keeps its time.</summary>
    internal static T? ShowNearest<T>(T[] gifts, Func<T, bool> isFit)
        where T : FloorGift
    {
        Vector3 cook = Stage.Player.Object.Position;
        T? chosen = gifts
            .OrderBy(static gift => Array.Exists(orderBalloonManager.SpecialOrders, order => order.Covers(gift.Object.Position, HalfGift)))
            .ThenBy(gift => Vector3.DistanceSquared(gift.Object.Position, cook))
            .FirstOrDefault(gift => isFit(gift) && IsOpen(gift));
        foreach (T gift in gifts)
            gift.Object.Active = gift == chosen;
        return chosen;
    }

    /// <summary>Another gift that lies at the same place. All that may lie there are children of one object.</summary>
    static FloorGift? Sharing(FloorGift gift) =>
        gift.Object.Parent!.Children.Select(static child => child.Get<FloorGift>()).FirstOrDefault(other => other != gift && other is { IsShown: true });

    static bool HasRoomForMoney() => gameManager.Wallet.HasRoom(gameManager.CurMoneyIndex, GiftMoney.Worth(GiftMoney.Notes()));

    static bool HasOldNotes(BoostArea gift) => gift is MoneyBoostArea { moneyArea.MoneyCountForData: > 0 };

    /// <summary>Halls and plots that are not bought yet are walled off, so no plan has to say to which of them a place belongs.</summary>
    static bool IsOpen(FloorGift gift) => Navigation.HasCompletePath(Stage.Player.Object.Position, gift.Object.Position, Stage.Player.ThisAgent.AreaMask);
}
