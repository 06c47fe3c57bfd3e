using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Brisolo.Save;
using Brisolo.Shop.UI;
using Vantrel.Liftdeck.IAP_v2;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo.Shop;

/// <summary>The subscription: who has it gets jewels for every day, also for those on which he did not play. Days are those of UTC.</summary>
public static class VIPPackSubscriptionHelper
{
    const string FileName = "kx_s_aioh";
    const int Skin = 15;
    const int FirstGenerationJewels = 9;        // a day
    const int MostDaysMadeUp = 100;

    /// <summary>What every subscription that is sold today gives each day.</summary>
    public const int DailyJewels = 3;

    static readonly EProductName[] Subscriptions = [.. Products.In(ProductFamily.VIP)];

    /// <summary>Where nobody sells a subscription, the wardrobe sells its outfit for jewels.</summary>
    public static bool IsSold => Array.Exists(Subscriptions, static product => StoreSide.Current.Sells(product));

    public static EProductName HasProductName { get; private set; }

    public static DateTime PurchaseDate { get; private set; }

    public static DateTime ExpireDate { get; private set; }

    public static DateTime LastGetDate { get; private set; }

    public static bool HasAllInOneProduct => HasProductName is Sub_Weekly_VipPackage or Sub_Monthly_VipPackage;

    public static bool HasAllInOneProduct2 => HasProductName != Unknown && !HasAllInOneProduct;

    public static DateTime UtcToday => Calendar.UtcNow.Date;

    public static bool HasAnyTicketLeftToReceive => LastGetDate < UtcToday;

    public static void Reset() => (HasProductName, PurchaseDate, ExpireDate, LastGetDate) = (Unknown, default, default, default);

    /// <summary>Asks the store side what is owned, and the file when jewels were last given.</summary>
    public static void Init()
    {
        HasProductName = Subscriptions.FirstOrDefault(StoreSide.Current.Owns);
        (PurchaseDate, ExpireDate) = StoreSide.Current.SubscriptionDates;
        DateTime stored = StoredDate.Parse(FileIOUtil.LoadObject(FileName)?["lgd"]?.ToString()) ?? default;
        LastGetDate = stored > LastGetDate ? stored : LastGetDate;
    }

    /// <summary>A subscription has just been bought.</summary>
    public static void Join()
    {
        Init();
        gameManager.ApplySkin(Skin);
        TryGetJewels(DailyJewels, isFirst: true);
    }

    /// <summary>At the start: a subscriber gets what is due and keeps his outfit; whose subscription has ended hands it back.</summary>
    public static void VIPPackSubscription()
    {
        Init();
        if (HasProductName == Unknown)
        {
            if (IsSold)
                gameManager.CancelApplySkin(Skin);
            return;
        }

        TryGetJewels(HasAllInOneProduct ? FirstGenerationJewels : DailyJewels, isFirst: false);
        gameManager.UnlockSkin(Skin);
    }

    /// <summary>Pays for the days since the last claim. False when today's has been paid.</summary>
    public static bool TryGetJewels(int jewelCount, bool isFirst)
    {
        if (!HasAnyTicketLeftToReceive)
            return false;

        int days = (UtcToday - LastGetDate).Days;
        LastGetDate = UtcToday;
        gameManager.Jewel += jewelCount * (isFirst || days is < 1 or > MostDaysMadeUp ? 1 : days);
        SaveCache();
        if (!isFirst)
            RewardFlights.Jewels(jewelCount, uiManager.PlaceOfPlayer);
        return true;
    }

    /// <summary><paramref name="hidden"/> learns whether something was bought. If the window can't open, it hears so at once.</summary>
    public static void ShowPopupView(Action<bool> hidden)
    {
        WindowStack windows = uiManager.Windows;
        if (!windows.IsOpen<VIPPackSubscriptionView>() && windows.Open<VIPPackSubscriptionView>() is { } view)
            view.Hidden = hidden;
        else
            hidden(false);
    }

    public static void HidePopupView() => uiManager.Windows.Close<VIPPackSubscriptionView>();

    static void SaveCache() => FileIOUtil.Save(FileName, new JsonObject
    {
        ["pd"] = StoredDate.Text(PurchaseDate),
        ["ed"] = StoredDate.Text(ExpireDate),
        ["lgd"] = StoredDate.Text(LastGetDate),
    }.ToJsonString());
}
