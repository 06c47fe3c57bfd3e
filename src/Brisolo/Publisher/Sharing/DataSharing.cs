using Brisolo.Save;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The invitation to share the device's connection for a few jewels. The desktop has no such service, so nothing starts
/// these routines, and nobody is asked.
/// </summary>
public sealed class DataSharing : IFeature
{
    public const int BRIGHT_DATA_JEWEL_COUNT = 3;

    const int BRIGHTDATA_CHECK_COUNT = 3;           // invitations a day
    const float brightdataFirstCheckTimer = 300;    // seconds
    const float brightdataCheckTimer = 240;
    const int DaysBetweenOffers = 3;

    public static DateTime BrightDataLastDate
    {
        get => StoredDate.ReadOrBegin(nameof(BrightDataLastDate));
        set => StoredDate.Write(nameof(BrightDataLastDate), value);
    }

    public static DateTime BrightDataLastPopupDate
    {
        get => StoredDate.ReadOrBegin(nameof(BrightDataLastPopupDate));
        set => StoredDate.Write(nameof(BrightDataLastPopupDate), value);
    }

    public static BrightDataArea[] Places => [.. gameManager.CurStage.brightDatatAreas.SelectMany(static zone => zone.brightDataArea)];

    public static bool CheckBrightDataTime() => gameManager.StageId > 0 || GuideManager.Instance?.GuideIndex > GuideIndex.Create_PackageTable;

    /// <summary>Lays the invitation near the cook, again and again until he agrees or has seen enough of it today.</summary>
    public static async Steps BrightDataAreaCheck(bool _isFirst)
    {
        do
        {
            if (!_isFirst)
                await Yielders.WaitForSeconds(brightdataCheckTimer);
            _isFirst = false;
            await OfferTime.UntilStageStands;
            if (GiftPlaces.ShowNearest(Places, GiftPlaces.IsFree) is not { } invitation)
                continue;
            gameManager.BrightdataCheckCount++;
            while (invitation.IsShown)
                await Wait.NextFrame;
        }
        while (!gameManager.BrightDataAgreeFirst && gameManager.BrightdataCheckCount < BRIGHTDATA_CHECK_COUNT);
    }

    /// <summary>A new day allows new invitations, and every few days marks the offer for whoever has not seen its window.</summary>
    public static async Steps BrightDataNextDayPopupRoutine()
    {
        if (!IsToday(BrightDataLastDate))
            ResetDay();
        bool isMarkedLately = (Calendar.UtcNow - BrightDataLastPopupDate).TotalDays < DaysBetweenOffers && gameManager.BrightDataPermissionOfferPopupOpen;
        if (IsToday(BrightDataLastPopupDate) || isMarkedLately)
            return;
        if (!gameManager.BrightDataPermissionPopupOpen)
        {
            await Yielders.WaitForSeconds(brightdataFirstCheckTimer);
            gameManager.BrightDataPermissionOfferPopupOpen |= !gameManager.BrightDataPermissionPopupOpen;
            BrightDataLastPopupDate = Calendar.UtcNow;
        }

        BrightDataLastDate = Calendar.UtcNow;
    }

    /// <summary>Once in the life of a save.</summary>
    public static void GetBrightDataReward(SceneObject rewardTransform)
    {
        if (gameManager.BrightDataAgreeFirst)
            return;
        gameManager.BrightDataAgreeFirst = true;
        uiManager.Counters.Reveal(ECurrencyType.Jewel);
        gameManager.Jewel += BRIGHT_DATA_JEWEL_COUNT;
        RewardFlights.Jewels(BRIGHT_DATA_JEWEL_COUNT, rewardTransform);
    }

    public static void SetCheatBrightDataDate()
    {
        (BrightDataLastDate, BrightDataLastPopupDate) = (Calendar.UtcNow.AddDays(-1), BrightDataLastPopupDate.AddDays(-1));
        ResetDay();
    }

    void IFeature.LeaveStage() => Array.ForEach(Places, static invitation => invitation.Object.Active = false);

    static bool IsToday(DateTime date) => Calendar.ToLocal(date).DayOfYear == Calendar.LocalNow.DayOfYear;

    static void ResetDay() => (gameManager.BrightdataCheckCount, gameManager.BrightDataStoreClose) = (0, false);
}
