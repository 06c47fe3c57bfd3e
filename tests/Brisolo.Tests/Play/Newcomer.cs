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

    static IEnumerable<CoffeeMachine> Machines => Game.ZoneCoffeeMachines[0].Where(static machine => machine.Object.ActiveInHierarchy);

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
        if (GuideManager.Instance.GuideIndex >= GuideIndex.Create_DriveThru && CheapestPad() is { } pad)
            return ("I can afford that", pad.Object);
        if (!Machines.Any())
            return ("I watch", Cook.Object);
        if (NearestMoney() is { } money)
            return ("there is money", money.Object);
        if (Cook.GetItems is [{ itemType: ItemType.EmptyCup }, ..])
            return ("my hands are full of cups", Game.ZoneTrashBox[0][0].Object);
        if (Cook.GetItems.Count > 0)
            return ("the counter needs burgers", Counter.counterStorage.Object);
        if (Game.ZoneTables[0].Find(static table => table.Object.ActiveInHierarchy && table.garbage.Exists()) is { } mess)
            return ("somebody should clear the table", mess.Object);
        if (!Counter.workerObject.Active && Counter.Line.Members is [var guest, ..] && guest.FoodOrder.Keys.Any(static wish => StockOf(wish) > 0))
            return ("somebody wants to pay", Counter.sellBoard);
        return ("the counter has least of this", Machines.MinBy(static machine => StockOf(machine.IngredientType))!.Object);
    }

    static int StockOf(ItemType food) => Counter.GetFoodList.GetValueOrDefault(Common.Helper.GetEFoodType(food))?.Count ?? 0;

    /// <summary>Once the guide has nothing more to say, he buys whatever he can.</summary>
    static PaidArea? CheapestPad() => Scenes.FindAll<PaidArea>()
        .Where(static pad => pad.createCollider.IsLive && pad is not DistrictArea { thisState: EDistrictAreaState.Lock } && PriceOf(pad) <= Game.Money)
        .MinBy(PriceOf);

    static long PriceOf(PaidArea pad) => (long)pad.curCost.GetValueOrDefault(ItemType.Money) * Game.CurStageData!.money_unit;

    static MoneyArea? NearestMoney() => Game.ZoneMoneyAreas[0]
        .Where(static pile => pile.Exists() && pile.Object.ActiveInHierarchy && pile.Money.Count > 0)
        .MinBy(static pile => Vector3.DistanceSquared(pile.Object.Position, Cook.Object.Position));

    /// <summary>Where a window opens, he takes what is offered.</summary>
    static void PressWhatOpens()
    {
        if (Singletons.uiManager.OpenPopupCount == 0 || Scenes.FindAll<Button>().Find(static button => button.Object.Name is "GetButton" or "CloseButton") is not { } button)
            return;
        CanvasInput.Begin(0, button.Object.Get<UiRect>()!.ScreenRect.Center);
        CanvasInput.End(0);
    }
}
