namespace Brisolo.Tests.Play;

/// <summary>
/// Somebody who has never played before. He goes where the arrow points. Where there is none, he does again what he has
/// been shown, without any plan: sweep up money, clear a table, fetch burgers, sell them.
/// </summary>
sealed class Newcomer
{
    readonly Feet feet = new();

    /// <summary>Where he is going, and why, for whoever wants to know what went wrong.</summary>
    public string Thought { get; private set; } = "";

    static GameManager Game => Singletons.gameManager;

    static Player Cook => Game.CurStage.Player;

    static Counter Counter => Game.ZoneCounters[0][0];

    static CoffeeMachine Grill => Game.ZoneCoffeeMachines[0][0];

    /// <summary>One frame of his life.</summary>
    public void Play()
    {
        PressWhatOpens();
        (string thought, SceneObject place) = Decide();
        Thought = $"{thought} at {place.Name}";
        feet.GoTo(place);
        GameLoop.RunFrame();
    }

    static (string Thought, SceneObject Place) Decide()
    {
        if (GuideManager.Instance!.Target is { } target)
            return ("the arrow says so", target);
        if (!Grill.Object.ActiveInHierarchy)
            return ("I watch", Cook.Object);
        if (NearestMoney() is { } money)
            return ("there is money", money.Object);
        if (Cook.GetItems is [{ itemType: ItemType.EmptyCup }, ..])
            return ("my hands are full of cups", Game.ZoneTrashBox[0][0].Object);
        if (Cook.GetItems.Count > 0)
            return ("the counter needs burgers", Counter.counterStorage.Object);
        if (Game.ZoneTables[0].Find(static table => table.Object.ActiveInHierarchy && table.garbage.Exists()) is { } mess)
            return ("somebody should clear the table", mess.Object);
        if (Counter.Object.ActiveInHierarchy && Counter.Line.Members.Count > 0 && Counter.GetFoodList.Values.Any(static food => food.Count > 0))
            return ("somebody wants to pay", Counter.sellBoard);
        return ("there may be new burgers", Grill.Object);
    }

    static MoneyArea? NearestMoney() => Game.ZoneMoneyAreas[0]
        .Where(static pile => pile.Exists() && pile.Object.ActiveInHierarchy && pile.Money.Count > 0)
        .MinBy(static pile => Vector3.DistanceSquared(pile.Object.Position, Cook.Object.Position));

    static void PressWhatOpens()
    {
    }
}
