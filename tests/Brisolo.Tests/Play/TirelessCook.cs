namespace Brisolo.Tests.Play;

/// <summary>
/// Somebody who knows the game and never rests: he clears tables, sweeps up money, sells, and fetches burgers, always
/// what guests wait for most.
/// </summary>
sealed class TirelessCook
{
    readonly Feet feet = new();
    Component? place;

    static GameManager Game => Singletons.gameManager;

    static Player Cook => Game.CurStage.Player;

    static Counter Counter => Game.ZoneCounters[0][0];

    static CoffeeMachine Grill => Game.ZoneCoffeeMachines[0][0];

    static TrashBox Bin => Game.ZoneTrashBox[0][0];

    static bool IsStockLeft => Counter.GetFoodList.Values.Any(static food => food.Count > 0);

    /// <summary>One frame of his day.</summary>
    public void Play()
    {
        place = Cook.GetItems switch
        {
            [{ itemType: ItemType.EmptyCup }, ..] => Bin,
            [_, ..] => WhereFoodGoes(),
            [] => WhatIsNeededMost(),
        };
        feet.GoTo(place.Object);
        GameLoop.RunFrame();
    }

    Component WhereFoodGoes()
    {
        if (place == Grill && Cook.Room > 0 && Grill.Ingredients.Count > 0)
            return Grill;
        return Counter.GetFoodList.Of(Cook.GetItems[0].itemType) is { HasRoom: true } ? Counter.counterStorage : Bin;
    }

    static Component WhatIsNeededMost()
    {
        if (Game.ZoneTables[0].Find(static table => table.garbage.Exists()) is { } mess)
            return mess;
        if (Game.ZoneMoneyAreas[0].Find(static pile => pile.Money.Count > 0) is { } money)
            return money;
        return IsStockLeft ? Counter : Grill;
    }
}
