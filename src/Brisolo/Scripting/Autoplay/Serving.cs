namespace Brisolo.Scripting;

/// <summary>The chores that are done by standing somewhere.</summary>
public static class Serving
{
    const float ShortestWay = 4;        // metres that he could walk while he stops and turns

    /// <summary>Sells or packs wherever no staff does.</summary>
    public static IEnumerable<Errand> ManPosts(Habits habits) =>
        from post in Places.Nearest<Post>()
        where post.NeedsCook
        select new Errand("work", post.Object) { IsDone = () => !post.NeedsCook };

    /// <summary>While the counter has that food its cashier sells it, and the cook is of more use elsewhere.</summary>
    public static IEnumerable<Errand> SellFromShowCase(Habits habits) =>
        from display in Places.Nearest<ShowCase>()
        where display.NeedsCook
        select new Errand("sell", display.Object) { IsDone = () => !display.NeedsCook };

    public static IEnumerable<Errand> ClearTables(Habits habits) =>
        from table in Places.Nearest<Table>()
        where table.NeedsCleaning
        select new Errand("clear", table.Object) { IsDone = () => !table.garbage.Exists() };

    /// <summary>A large pile is worth a longer way, or he would run after every tip that falls near him.</summary>
    public static IEnumerable<Errand> CollectMoney(Habits habits) =>
        from pile in Places.Nearest<MoneyArea>()
        where pile.Money.Count > 0
        orderby pile.MoneyCountForData / (ShortestWay + Vector3.Distance(pile.Object.Position, PlayerSpot.Player.Object.Position)) descending
        select new Errand("collect", pile.Object) { IsDone = () => pile.Money.Count == 0 };

    /// <summary>Where he happens to stand there may be a pad, which would take his savings. He thinks again at once.</summary>
    public static IEnumerable<Errand> WaitForMoney(Habits habits) =>
        from counter in Places.Nearest<Counter>()
        select new Errand("wait", counter.moneyArea.Object) { IsDone = static () => true };
}
