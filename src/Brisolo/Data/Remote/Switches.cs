using Vantrel.Core;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Switches that the publisher may set in the remote configuration. The shipped values are in Content/Tables/RemoteConfig_1.json.</summary>
public sealed class Switches : IFeature
{
    /// <summary>Values of <see cref="ABStaffRoom"/>.</summary>
    public const int HiredWorkers = 0, StaffDraws = 1, StaffRoom = 2;

    /// <summary>1 puts money and speed on the floor, anything else money and speed or capacity.</summary>
    public int FloorADObject { get; private set; } = 1;

    /// <summary>Only testers see it, on their panel.</summary>
    public int ABNoAds { get; internal set; }

    public int ABWorker { get; private set; }

    public int ABUpgrade { get; private set; }

    public int ABSegway { get; private set; }

    public int ABCreateAD { get; private set; }

    public int ABSpeedUpgrade { get; private set; }

    public int ADSpeedObjectTimerOffset { get; private set; }

    public int ABFirstInterstitial { get; private set; }

    public int ABYesBanner { get; private set; }

    /// <summary>0 for plain hired workers, 1 for staff that is drawn, 2 for the staff room.</summary>
    public int ABStaffRoom { get; private set; }

    /// <summary>Plain workers are hired: by the switch, and always in an event's restaurant.</summary>
    public bool IsStaffHired => ABStaffRoom == HiredWorkers || gameManager.IsEventStage();

    public int ABSkinRoom { get; private set; }

    public bool IsNoBanner => User.NoAds && ABYesBanner == 0;

    void IFeature.Load() => RemoteConfigSet();

    void RemoteConfigSet()
    {
        ABNoAds = RemoteConfig.AB_NOADS.RemoteConfigAsInt();
        ABWorker = RemoteConfig.AB_WORKER.RemoteConfigAsInt();
        ABUpgrade = RemoteConfig.AB_UPGRADE.RemoteConfigAsInt();
        ABSegway = RemoteConfig.AB_SEGWAY.RemoteConfigAsInt();
        FloorADObject = RemoteConfig.AB_FLOORAD.RemoteConfigAsInt();
        ABCreateAD = RemoteConfig.AB_TABLEAD.RemoteConfigAsInt();
        ABSpeedUpgrade = RemoteConfig.AB_SPEEDUP.RemoteConfigAsInt();
        ADSpeedObjectTimerOffset = RemoteConfig.AB_SPD_OFS.RemoteConfigAsInt();
        ABFirstInterstitial = RemoteConfig.AB_FIRST_IS.RemoteConfigAsInt();
        ABYesBanner = RemoteConfig.AB_BANNER.RemoteConfigAsInt();
        ABStaffRoom = RemoteConfig.AB_DRAW.RemoteConfigAsInt();
        ABSkinRoom = RemoteConfig.AB_SKIN_UI.RemoteConfigAsInt();
    }
}
