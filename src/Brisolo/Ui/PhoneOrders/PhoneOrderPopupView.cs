using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The phone order of this restaurant, food by food, and its reward: five times as much for a video or jewels. It doesn't
/// hold the cook, so that he can run off for more.
/// </summary>
public sealed class PhoneOrderPopupView : PhoneOrderWindow
{
    const int FlyingNotes = 10;
    const int FlyingNotesForVideo = 30;

    readonly List<OrderProgress> order = [];
    long? awaitedReward;
    ViewList<PhoneOrderFormView> rows = null!;
    SceneObject hint = null!;
    OfferButton BTN_GET = null!, BTN_AD_GET = null!, BTN_JEWEL_GET = null!;

    /// <summary>A video has been asked for and has not ended yet.</summary>
    bool _lockedButtons;

    public override bool CanOpen => Manager.Waiting != null;

    public override void FillWithSample()
    {
        base.FillWithSample();
        order.Clear();
        order.AddRange([new(ItemType.Burger1, 53, 53), new(ItemType.Coke1, 20, 53)]);
        Show(reward: 4200);
    }

    protected override void Build()
    {
        SceneObject body = AddFrameAndCustomer(width: 560);
        rows = new(body.AddCard("Foods"),
            static list => objectPoolManager.PopFromPool(UIPrefab.PhoneOrderFormView, list).Get<PhoneOrderFormView>()!);
        hint = body.AddParagraph("Hint", LocaleKey.PHONE_ORDER_HINT.Locale(), TextSizes.Small).Soft().Object;
        BTN_AD_GET = OfferButton.ForVideo(body, "OrderADButton");
        BTN_JEWEL_GET = OfferButton.ForJewels(body, "OrderJewelButton", GameManager.AD_JEWEL_USE_VALUE);
        BTN_GET = OfferButton.Free(body, "OrderGetButton");
        BTN_GET.Button.Clicked += () => Unlocked(() => GetReward(isAdReward: false));
        BTN_AD_GET.Button.Clicked += () => Unlocked(ADAction);
        BTN_JEWEL_GET.Button.Clicked += () => Unlocked(SpendJewel);
        uiManager.PhoneOrders.Changed += Refresh;

        // The cook goes on collecting money beside it, which changes nothing before the purse is nearly full.
        Follow(
            static () => gameManager.Wallet.WhatFits(gameManager.Wallet.MainPurse, PhoneOrderManager.REWARD_AD_MULTIPLE * Manager.Reward),
            () =>
            {
                awaitedReward = null;
                Refresh();
            });
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        _lockedButtons = false;
        Refresh();
    }

    protected override void OnFrame()
    {
        if (!IsOpen)
            return;

        // The cook must not walk about unseen while the camera is with the customer.
        if (uiManager.PhoneOrders.IsFocusUp && Singletons.Joystick.Direction != default)
        {
            Close();
        }
        else if (followCamera.IsFocusing && !PlayerSpot.IsPlayerFree)
        {
            // The camera holds the cook until it has shown what he built, and waits for a free screen.
            Close();
            uiManager.OpenPhoneOrderPopupUI(isFocusUp: false);
        }
    }

    void Refresh()
    {
        if (!IsOpen || Manager.Waiting is not { } guest)
            return;
        order.Clear();
        foreach (FoodStack heap in guest.PhoneOrder.Heaps.Values)
            order.Add(OrderProgress.Of(heap));
        Show(Manager.Reward);
    }

    void Show(long reward)
    {
        for (int i = 0; i < order.Count; i++)
            rows.ShowAt(i).Refresh(order[i]);
        rows.HideFrom(order.Count);

        bool isComplete = order.TrueForAll(static food => food.IsComplete);
        hint.Active = !isComplete;

        // This runs for every item that is handed over, and the reward changes with none but the last.
        if (isComplete || reward != awaitedReward)
            ShowButtons(reward, isComplete);
        awaitedReward = isComplete ? null : reward;
    }

    void ShowButtons(long reward, bool isComplete)
    {
        const int Times = PhoneOrderManager.REWARD_AD_MULTIPLE;
        bool canArrive = gameManager.Wallet.HasRoom(gameManager.Wallet.MainPurse, Times * reward);
        bool offersMore = isComplete && canArrive && AdsHelper.RewardedVideo.IsReady(EPlacement.order_3x);
        string more = $"x{Times}  {Amounts.Of(ECurrencyType.Money, Times * reward)}";
        BTN_AD_GET.Show(more, offersMore && !AdvertOrJewels.HasEnoughJewels);
        BTN_JEWEL_GET.Show(more, offersMore && AdvertOrJewels.HasEnoughJewels);
        BTN_GET.Show(Amounts.Of(ECurrencyType.Money, gameManager.Wallet.WhatFits(gameManager.Wallet.MainPurse, reward)));
        BTN_GET.Button.Colored(isComplete ? ButtonColor.Green : ButtonColor.Gray).Interactable = isComplete;
    }

    void Unlocked(Action press)
    {
        if (!_lockedButtons && Manager.Waiting != null)
            press();
    }

    void SpendJewel()
    {
        if (!gameManager.UseJewelSkipAD())
        {
            ADAction();
            return;
        }

        GetReward(isAdReward: true);
        AnalyticsHelper.SendWhereToUseTutorialJewel(EWhereToUse.PhoneOrder);
    }

    void ADAction()
    {
        _lockedButtons = true;
        AdsHelper.RewardedVideo.Show(EPlacement.order_3x, "", _ => GetRewardAD(), () => _lockedButtons = false);
    }

    void GetRewardAD()
    {
        GetReward(isAdReward: true);
        AnalyticsForStageData.SetShowRewardAdCount(EPlacement.order_3x);
    }

    void GetReward(bool isAdReward)
    {
        if (!Manager.TryGetReward(isAdReward))
            return;
        uiManager.MoneyEffector.Play(isAdReward ? FlyingNotesForVideo : FlyingNotes, spreadPoint: BTN_GET.Button.Object);
        soundManager.PlayFX(SoundId.GetMoney);
    }
}
