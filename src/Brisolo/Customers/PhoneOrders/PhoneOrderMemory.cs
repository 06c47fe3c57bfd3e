namespace Brisolo;

/// <summary>
/// What outlasts the game. An order ends with it; but what a complete one pays is part of every save, and the next start pays
/// it: so it is never lost, however the game ended. The wait for the next customer goes on, and so do the turns of rider and
/// streamer: whoever plays for a few minutes a day gets to know both.
/// </summary>
public sealed class PhoneOrderMemory : IFeature
{
    const string UnpaidRewardKey = "PhoneOrderUnpaid";
    const string UnpaidCustomerKey = "PhoneOrderUnpaidBy";
    const string WaitedKey = "PhoneOrderWaited";
    const string TurnKey = "PhoneOrderTurn";

    /// <summary>Left over from the last game.</summary>
    (int Reward, OrderCustomerType Customer) unpaid;

    /// <summary>Since the last order, in restaurants that take them.</summary>
    internal int SecondsWaited { get; set; }

    /// <summary>Rider and streamer take turns.</summary>
    internal OrderCustomerType Next { get; set; }

    /// <summary>Somebody has ordered: the other one comes next, after a whole wait.</summary>
    internal void TakeTurn() =>
        (SecondsWaited, Next) = (0, Next == OrderCustomerType.DeliveryCustomer ? OrderCustomerType.TableCustomer : OrderCustomerType.DeliveryCustomer);

    void IFeature.Load()
    {
        TempDataManager.Init();
        unpaid = (Preferences.GetIntWithin(UnpaidRewardKey, 0, int.MaxValue), ReadCustomer(UnpaidCustomerKey));
        SecondsWaited = Preferences.GetIntWithin(WaitedKey, 0, PhoneOrderManager.COUNT_DOWN_TIME);
        Next = ReadCustomer(TurnKey);
    }

    void IFeature.AfterStart()
    {
        (int reward, OrderCustomerType customer) = unpaid;
        unpaid = default;
        if (reward > 0)
            PhoneOrderManager.Pay(reward, customer);
    }

    void IFeature.Save()
    {
        PhoneOrderManager orders = phoneOrderManager;
        (int reward, OrderCustomerType customer) =
            orders.Record is { } order && !orders.IsUnfinished ? (int.CreateSaturating(orders.Reward), order.Type) : unpaid;
        Preferences.SetInt(UnpaidRewardKey, reward);
        Preferences.SetInt(UnpaidCustomerKey, (int)customer);
        Preferences.SetInt(WaitedKey, SecondsWaited);
        Preferences.SetInt(TurnKey, (int)Next);
    }

    static OrderCustomerType ReadCustomer(string key) =>
        (OrderCustomerType)Preferences.GetIntWithin(key, 0, (int)OrderCustomerType.TableCustomer);
}
