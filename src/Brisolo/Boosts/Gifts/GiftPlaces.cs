namespace Brisolo;

/// <summary>Finds the place for a gift: the nearest one that the cook can walk to, and on which nothing else lies.</summary>
public static class GiftPlaces
{
    static Stage Stage => Singletons.gameManager.CurStage;

    public static IEnumerable<BoostArea> Of(ADObject kind) => kind switch
    {
        ADObject.Money => Stage.moneyADBoostAreas.SelectMany(static zone => zone.boostArea),
        ADObject.MoveSpeed => Stage.playerSpeedADBoostAreas.SelectMany(static zone => zone.boostArea),
        _ => Stage.playerCapacityADBoostAreas.SelectMany(static zone => zone.boostArea),
    };

    /// <summary>Shows one gift of a kind and hides the others. Money is not offered where the last gift's notes still lie.</summary>
    public static BoostArea? Lay(ADObject kind) =>
        ShowNearest([.. Of(kind)], static gift => gift is not MoneyBoostArea { moneyArea.MoneyCountForData: > 0 });

    /// <summary>One that shows already and is chosen again keeps its time.</summary>
    internal static T? ShowNearest<T>(T[] gifts, Func<T, bool> isFit)
        where T : FloorGift
    {
        Vector3 cook = Stage.Player.Object.Position;
        T? chosen = gifts
            .OrderBy(gift => Vector3.DistanceSquared(gift.Object.Position, cook))
            .FirstOrDefault(gift => isFit(gift) && IsFree(gift) && IsOpen(gift));
        foreach (T gift in gifts)
            gift.Object.Active = gift == chosen;
        return chosen;
    }

    /// <summary>The gifts of all kinds that share a place are children of one object.</summary>
    static bool IsFree(FloorGift gift) => gift.Object.Parent!.Children.All(other => other == gift.Object || other.Get<FloorGift>() is not { IsShown: true });

    /// <summary>Halls and plots that are not bought yet are walled off, so no plan has to say to which of them a place belongs.</summary>
    static bool IsOpen(FloorGift gift) => Navigation.HasCompletePath(Stage.Player.Object.Position, gift.Object.Position, Stage.Player.ThisAgent.AreaMask);
}
