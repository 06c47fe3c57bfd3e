namespace Brisolo;

/// <summary>
/// An order ends with the game. What a complete one pays is part of every save, and the next start pays it: so it is never
/// lost, however the game ended.
/// </summary>
public sealed partial class PhoneOrderManager
{
    const string UnpaidRewardKey = "PhoneOrderUnpaid";
    const string UnpaidCustomerKey = "PhoneOrderUnpaidBy";

    /// <summary>Left over from the last game.</summary>
    (int Reward, OrderCustomerType Customer) unpaid;

    /// <summary>Whoever leaves the game now gets nothing for what he has handed over.</summary>
    public bool IsUnfinished => IsExistPhoneOrderAllStage && !IsCompleteOrderItems();

    void IFeature.Load()
    {
        TempDataManager.Init();
        unpaid.Reward = Preferences.GetIntWithin(UnpaidRewardKey, 0, int.MaxValue);
        unpaid.Customer = (OrderCustomerType)Preferences.GetIntWithin(UnpaidCustomerKey, 0, (int)OrderCustomerType.TableCustomer);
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
    }
}
