using System.Collections;

namespace Brisolo;

/// <summary>Food goes into the cook's arms as long as he stands at the machine and can carry more.</summary>
public sealed partial class CoffeeMachine
{
    const float SecondsBetweenLooks = 0.1f;

    /// <summary>Who takes food here.</summary>
    public Claim Claim { get; } = new();

    static GameManager Game => Singletons.gameManager;

    static Player Player => Game.CurStage.Player;

    /// <summary>Cups and boxes have no place among food.</summary>
    static bool MayTakeFood => Player.GetItems.Count == 0 || Common.Helper.GetEFoodType(Player.GetItems[0].itemType) != EFoodType.None;

    /// <summary>Takes the uppermost piece off. Whoever takes it sends it on.</summary>
    public Item Take()
    {
        Item item = Ingredients[^1];
        Ingredients.RemoveAt(Ingredients.Count - 1);
        item.LetGo();
        _maxObject?.Active = false;
        return item;
    }

    /// <summary>Who comes with full hands has been here, too. Who empties them without walking away gets more.</summary>
    IEnumerator PickupIngredients()
    {
        while (true)
        {
            if (MayTakeFood)
                yield return FillHands();
            do
                yield return Yielders.WaitForSeconds(SecondsBetweenLooks);
            while (!MayTakeFood || Player.Room <= 0);
        }
    }

    IEnumerator FillHands()
    {
        while (Claim.IsWorkerHere)
            yield return null;
        Claim.IsPlayerHere = true;
        FinishGuide();
        while (Player.Room > 0)
        {
            if (Ingredients.Count > 0)
                yield return HandOver();
            yield return Yielders.WaitForSeconds(SecondsBetweenLooks);
        }

        if (Ingredients.Count > 0)
            Game.CheckCallCapacityADObject();
        Claim.IsPlayerHere = false;
    }

    IEnumerator HandOver()
    {
        var run = new ItemRun(Math.Min(Player.Room, Ingredients.Count));
        while (Ingredients.Count > 0 && Player.Room > 0)
        {
            run.Knock();
            Player.Catch(Take());
            while (!run.IsDue())
                yield return null;
        }
    }

    void FinishGuide()
    {
        GuideManager.Finish(GuideIndex.PickUp_Coffee1);
        GuideManager.Finish(GuideIndex.PickUp_Coffee2);
        if (Game.CurStage.kioskArea?.kiosk is { IsLive: true })
            GuideManager.Finish(GuideIndex.PickUp_Coffee3);
    }
}
