using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>Once a minute, the dearest upgrade on the floor is offered for jewels or a video.</summary>
public sealed class UpgradeOffer : IFeature
{
    const float adUpgradeAreaCheckTimer = 60;       // seconds

    /// <summary>Of two with one price, the first zone's; within a zone, a station's before a table's.</summary>
    public static GradeArea? Dearest() => gameManager.ZoneUpgradeAreas
        .Zip(gameManager.ZoneTableUpgradeAreas, static (stations, tables) => stations.Concat<GradeArea>(tables))
        .SelectMany(static zone => zone)
        .Where(static pad => pad.IsUntouched && Owed(pad) > 0)
        .MaxBy(Owed);

    Steps IFeature.Run() => UpgradeAreaADCheck();

    static long Owed(GradeArea pad) => pad.upgradeCost.Values.Sum(static units => (long)units);

    static async Steps UpgradeAreaADCheck()
    {
        while (true)
        {
            await OfferTime.UntilPlayerIsReady;
            await Yielders.WaitForSeconds(adUpgradeAreaCheckTimer);
            await OfferTime.UntilStageStands;
            GradeArea? pad = Dearest();
            if (pad is TableUpgradeArea && !IsVideoReady())
                continue;
            pad?.ChangeADArea();
            while (pad.Exists() && pad.IsADArea)
                await Wait.NextFrame;
        }
    }

    static bool IsVideoReady()
    {
        bool isReady = AdsHelper.RewardedVideo.IsReady(EPlacement.best_upgrade);
        Log.Trace(isReady ? "广告位解锁地图，展示" : "广告位解锁地图，广告加载失败，不展示了");
        return isReady;
    }
}
