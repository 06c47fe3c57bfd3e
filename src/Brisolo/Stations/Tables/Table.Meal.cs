using System.Runtime.InteropServices;

namespace Brisolo;

/// <summary>
/// A meal. Everybody helps himself, and takes the next thing when he has eaten up, until nothing is left. For each thing
/// there is a tip; then all leave together.
/// </summary>
public sealed partial class Table
{
    const float GuideTimeFactor = 0.4f;     // the guide waits for the first meal to end
    const float SmallestTip = 0.5f;         // of the price of one thing
    const int LeastForGarbage = 2;          // things eaten; who had only one takes his cup along

    /// <summary>What is eaten now. Whoever began first is ready first.</summary>
    readonly List<Helping> helpings = new(4);

    public float GetFoodEatTimerLevel() => FoodEatTimerLevel.At(grade, Look);

    public float GetTipPriceIncreaseLevel() => TipPriceIncreaseLevel.At(grade, Look);

    /// <summary>Everybody is here: they begin.</summary>
    public void EatFood(bool isHappy) => StartRoutine(Eat(isHappy));

    async Steps Eat(bool isHappy)
    {
        int eaten = 0;
        float timeFactor = TimeFactor();
        StopSendingGuests();
        foreach (Customer guest in customerList)
            Serve(guest);
        while (helpings.Count > 0)
        {
            float seconds = GetFoodEatTimerLevel() * gameManager.CurFoodEatSpeedBoost * timeFactor;
            for (float passed = 0; passed < seconds; passed += Clock.Delta)
            {
                Chew(Clock.Delta / (seconds * helpings.Count));
                await Wait.NextFrame;
            }

            Helping done = helpings[0];
            helpings.RemoveAt(0);
            done.EatUp();
            eaten++;
            Tip(done.Guest);
            Serve(done.Guest);
        }

        SendHome(isHappy);
        if (eaten >= LeastForGarbage)
            SetGarbageCount(eaten);
    }

    void Chew(float share)
    {
        foreach (ref Helping helping in CollectionsMarshal.AsSpan(helpings))
            helping.Chew(share);
    }

    float TimeFactor()
    {
        if (customerList.Exists(static guest => guest.IsTableCustomer))
            return gameManager.TableCustomerFoodEatTimeRate;
        if (customerList.Exists(static guest => guest.IsVip))
            return gameManager.VipFoodEatTimeRate;
        return gameManager.StageId == 0 && GuideManager.Instance?.GuideIndex <= GuideIndex.Wait_Eat ? GuideTimeFactor : 1;
    }

    /// <summary>The next customers fill another table.</summary>
    void StopSendingGuests()
    {
        foreach (ref Table? table in gameManager.selectedTable.AsSpan())
            table = table == this ? null : table;
    }

    void Serve(Customer guest)
    {
        if (!customerList.Contains(guest) || GetMenu() is not { Items: [.., var food] } pile)
            return;
        pile.Release(food);
        helpings.Add(new Helping(guest, food, ItemParent.LocalPosition.Y));
    }

    void Tip(Customer guest)
    {
        // Who ordered by phone pays for everything at once.
        if (guest.IsTableCustomer)
            return;
        long price = gameManager.CurStage.CustomerCoffeeOrder[ZoneIndex].itemPrice + Player.PriceUp;
        long most = Math.Max(Prices.Boosted(price, 1 + (GetTipPriceIncreaseLevel() / 100)), 1);
        moneyArea.AddMoneyCount(int.CreateSaturating(Prices.Boosted(most, gameManager.CurPlayerPriceUpBoost * Dice.Range(SmallestTip, 1))));
    }

    void SendHome(bool isHappy)
    {
        foreach (ref Chair chair in chairs.AsSpan())
            chair.Free();
        ClearFood();
        Customer? sleeper = troubleManager.TableSleepCheck(this, ZoneIndex);
        while (customerList is [var guest, ..])
        {
            customerList.RemoveAt(0);
            if (guest == sleeper)
                continue;
            guest.chairIndex = -1;
            guest.Exit(isHappy);
        }
    }
}
