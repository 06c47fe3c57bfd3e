using System.Runtime.CompilerServices;
using Rv;

namespace Brisolo;

/// <summary>
/// What products and the publisher's gifts do when they are granted (true) or taken back (false). All of it but the
/// freedom from adverts lasts only until the game ends: the shop grants what is owned at every start. Outfits and staff
/// that come with a product are in ProductEffects.Packs.cs.
/// </summary>
public sealed partial class ProductEffects : IFeature
{
    const int Doubled = 2;

    readonly HashSet<string> granted = [];
    GameCtrl? giftTimer;

    /// <summary>Workers who came with the growth offer. They follow the player into every restaurant.</summary>
    public int ProductWorkerCount { get; private set; }

    public bool UseNoAdsAnyOne => granted.Contains(nameof(SetEnableIapProduct_NoAds));

    static bool IsGrowthGiftRunning => GameCtrl.inst.GetPremiumOrGrowTime(GameCtrl.GiftType.growthoffer) > 0;

    public void SetEnableIapProduct_NoAds(bool enable)
    {
        if (MayChange(enable))
            gameManager.PurchaseNoAds(enable);
    }

    public void SetEnableIapProduct_SpecialOffer(bool enable) => SetEnableIapProduct_NoAds(enable);

    public void SetEnableIapProduct_StarterPack(bool enable) => SetEnableIapProduct_NoAds(enable);

    /// <summary>No adverts, and twice the money, the earnings while away, the speed and the capacity.</summary>
    public void SetEnableIapProduct_Subscription(bool enable)
    {
        SetEnableIapProduct_NoAds(enable);
        if (!MayChange(enable))
            return;
        gameManager.SubscritionPriceDouble = gameManager.OfflineRewardDouble = enable ? Doubled : 1;
        gameManager.SubscritionCapacityDouble = gameManager.SubscritionMoveSpeedDouble = enable ? Doubled : 1;
        gameManager.SetPlayerMoveSpeedAnimation();
        gameManager.MoneyObjectChange?.Invoke();
    }

    /// <summary>Money counts twice for as long as the growth gift runs, whoever asks.</summary>
    public void SetEnableIapProduct_X2Reward() => SetPriceDouble(IsGrowthGiftRunning);

    public void PurchasePriceDouble() => SetPriceDouble(true);

    public void SetEnableIapProduct_PremiumPackage(bool enable)
    {
        if (enable)
            SetEnableIapProduct_NoAds(true);
        SetEnableIapProduct_PremiumPro(enable);
    }

    /// <summary>Taking one premium product back leaves the scooter to whoever has it from another.</summary>
    public void SetEnableIapProduct_PremiumPro(bool enable)
    {
        SetEnableIapProduct_X2Reward();
        if (enable)
            gameManager.Segway.Own();
    }

    /// <summary>The same scooter as a gift, for some minutes.</summary>
    public void My_SetEnableIapProduct_PremiumPro(bool enable) => gameManager.Segway.Lend(enable);

    public void SetEnableIapProduct_GrowthOffer(bool enable)
    {
        SetEnableIapProduct_X2Reward();

        // Grants beyond the workers that there are count too, or the end of a gift would send a bought one home.
        List<Worker> workers = gameManager.CurStage.ProductWorkers;
        if (enable)
            workers.ElementAtOrDefault(ProductWorkerCount++)?.AddStoreWork();
        else if (ProductWorkerCount > 0)
            workers.ElementAtOrDefault(--ProductWorkerCount)?.RemovesStoreWork();
    }

    /// <summary>Before all that is owned is granted again: only the gift's worker is left in the count.</summary>
    public void CountWorkersAnew() => ProductWorkerCount = Math.Min(ProductWorkerCount, IsGrowthGiftRunning ? 1 : 0);

    public void DisablePreOrGrowEnd(GameCtrl.GiftType type)
    {
        if (type == GameCtrl.GiftType.premiumpro)
            My_SetEnableIapProduct_PremiumPro(false);
        else if (type == GameCtrl.GiftType.growthoffer)
            SetEnableIapProduct_GrowthOffer(false);
    }

    void IFeature.EnterStage()
    {
        if (giftTimer == null)
            (giftTimer = GameCtrl.inst).GiftEnded += DisablePreOrGrowEnd;
        foreach (Worker worker in gameManager.CurStage.ProductWorkers.Take(ProductWorkerCount))
            worker.AddStoreWork();
    }

    static void SetPriceDouble(bool isDoubled)
    {
        gameManager.PriceDouble = isDoubled ? Doubled : 1;
        gameManager.MoneyObjectChange?.Invoke();
    }

    /// <summary>Several products have the same effect: once one has granted it, no other takes it back before the next start.</summary>
    bool MayChange(bool enable, [CallerMemberName] string effect = "") => enable ? granted.Add(effect) : !granted.Contains(effect);
}
