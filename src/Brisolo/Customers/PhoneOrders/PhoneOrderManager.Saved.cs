namespace Brisolo;

/// <summary>
/// An order ends with the game. What a complete one pays is part of every save, and the next start pays it: so it is never
/// lost, however the game ended. The wait for the next customer goes on, and so do the turns of rider and streamer: whoever
/// plays for a few minutes a day gets to know both.
/// </summary>
public sealed partial class PhoneOrderManager
{
    const string UnpaidRewardKey = "PhoneOrderUnpaid";
    const string UnpaidCustomerKey = "PhoneOrderUnpaidBy";
    const string WaitedKey = "PhoneOrderWaited";
    const string TurnKey = "PhoneOrderTurn";

    /// <summary>Left over from the last game.</summary>
    (int Reward, OrderCustomerType Customer) unpaid;

    /// <summary>Whoever leaves the game now gets nothing for what he has handed over.</summary>
    public bool IsUnfinished => IsExistPhoneOrderAllStage && !IsCompleteOrderItems();

    void IFeature.Load()
    {
        TempDataManager.Init();
        unpaid.Reward = Preferences.GetIntWithin(UnpaidRewardKey, 0, int.MaxValue);
        unpaid.Customer = (OrderCustomerType)Preferences.GetIntWithin(UnpaidCustomerKey, 0, (int)OrderCustomerType.TableCustomer);
        secondsWaited = Preferences.GetIntWithin(WaitedKey, 0, COUNT_DOWN_TIME);
        _selectCount = Preferences.GetIntWithin(TurnKey, 0, 1);
    }

    void IFeature.AfterStart()
    {
        (int reward, OrderCustomerType customer) = unpaid;
        unpaid = default;
        if (reward > 0)
            Pay(reward, customer);
    }

    void IFeature.Save()
    {
        (int reward, OrderCustomerType customer) = Record is { } order && !IsUnfinished ? (int.CreateSaturating(Reward), order.Type) : unpaid;
        Preferences.SetInt(UnpaidRewardKey, reward);
        Preferences.SetInt(UnpaidCustomerKey, (int)customer);
        Preferences.SetInt(WaitedKey, secondsWaited);
        Preferences.SetInt(TurnKey, _selectCount % 2);
    }
}
