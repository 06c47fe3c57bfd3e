namespace Brisolo.Scripting;

/// <summary>The chores of the dining room.</summary>
public static class Serving
{
    static GameManager Game => Singletons.gameManager;

    public static IEnumerable<Errand> Sell(Habits habits) =>
        from counter in Places.Nearest(Game.ZoneCounters)
        where IsNeededAt(counter)
        select new Errand("sell", counter.sellBoard) { IsDone = () => !IsNeededAt(counter) };

    public static IEnumerable<Errand> ClearTables(Habits habits) =>
        from table in Places.Nearest(Game.ZoneTables)
        where table.garbage.Exists()
        select new Errand("clear", table.Object) { IsDone = () => !table.garbage.Exists() };

    public static IEnumerable<Errand> CollectMoney(Habits habits) =>
        from pile in Places.Nearest(Game.ZoneMoneyAreas)
        where pile.Money.Count > 0
        select new Errand("collect", pile.Object) { IsDone = () => pile.Money.Count == 0 };

    static bool IsNeededAt(Counter counter) =>
        !counter.workerObject.Active
        && counter.Line.Members is [var guest, ..]
        && guest.FoodOrder.Any(wish => wish.Value > 0 && counter.GetFoodList.Of(wish.Key)?.Count > 0);
}
