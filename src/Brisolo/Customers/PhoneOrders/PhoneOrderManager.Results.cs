using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>An order ends when the player takes its reward, or when its time is up. A complete one is paid even then.</summary>
public sealed partial class PhoneOrderManager
{
    public const int REWARD_AD_MULTIPLE = 5;

    const float REWARD_MULTIPLE = 1.5f;
    const int FlyingNotes = 10;

    /// <summary>What the order pays without a video. It is rounded before anything multiplies it.</summary>
    public long Reward => Prices.Boosted(Record?.FoodPrice ?? 0, REWARD_MULTIPLE);

    /// <summary>The customer, if his order runs in this restaurant.</summary>
    public PhoneOrderCustomer? Waiting => IsExistPhoneOrderAtCurrentStage ? Customer : null;

    IEnumerable<int> Wanted => (Waiting?.PhoneOrder.OrderItems ?? Record?.OrderItems)?.Values ?? Enumerable.Empty<int>();

    /// <summary>Whoever leaves the game now gets nothing for what he has handed over.</summary>
    public bool IsUnfinished => IsExistPhoneOrderAllStage && !IsCompleteOrderItems();

    public bool IsCompleteOrderItems() => Wanted.All(static count => count < 1);

    /// <summary>False when there is no order any more: a video may end after it has.</summary>
    public bool TryGetReward(bool isAdReward)
    {
        if (Record is not { } record)
            return false;
        Pay(Reward * (isAdReward ? REWARD_AD_MULTIPLE : 1), record.Type);
        Waiting?.SuccessAction();
        Exit(isHappy: true);
        return true;
    }

    internal static void Pay(long amount, OrderCustomerType customer)
    {
        gameManager.AddMainMoneyWithSave(amount);
        AnalyticsHelper.Transaction($"Reward_Phone_Order_Stage_{gameManager.StageId}", moneyGainAmount: amount);
        OccurredRollingQuest(customer);
    }

    static void OccurredRollingQuest(OrderCustomerType type) =>
        RollingQuestEventTrigger.EventOccurred(type == OrderCustomerType.TableCustomer ? ERollingQuestType.STREAMER : ERollingQuestType.DELIVERY, 1);

    void CheckResult()
    {
        if (!IsCompleteOrderItems())
        {
            Fail();
            return;
        }

        if (Waiting is { } guest)
        {
            Common.Helper.CurrencyEffectorPlay(uiManager.MoneyEffector, FlyingNotes, spreadPoint: uiManager.PlaceOnScreen(guest.Object.Position));
            soundManager.PlayFX(SoundId.GetMoney);
        }

        TryGetReward(isAdReward: false);
    }

    void Fail()
    {
        Waiting?.FailAction();
        Exit(isHappy: false);
    }

    void Exit(bool isHappy)
    {
        uiManager.ClosePhoneOrderPopupUI();
        uiManager.ClosePhoneOrderButton();
        Waiting?.EndOrder(isHappy);
        RemoveData();
        if (IsOpen)
            Run(ICountDown());
        else
            StopCountDown();
    }

    void RemoveData()
    {
        TempDataManager.Remove(CurrentPhoneOrderStageId);
        CurrentPhoneOrderStageId = NoStage;
    }
}
