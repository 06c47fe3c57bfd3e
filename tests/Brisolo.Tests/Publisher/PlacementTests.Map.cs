/*
 * Sets up three offers in a freshly opened game and counts what they grant as a difference from
 * the state before the press.
 */
using Brisolo.Tests.TimeAway;
using Brisolo.Tests.WorldMap;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

/// <summary>The videos of the map, and the one after time away.</summary>
public sealed partial class PlacementTests
{
    static Offer DoubledAbsence()
    {
        Open();
        OfflineTests.StayAway(TimeSpan.FromHours(1));
        RunUntil(Singletons.uiManager.Windows.IsOpen<OfflineRewardView>);
        (long before, long doubled) = (Game.Money, 2 * Game.CurStageOfflineReward);
        // One grant is twice the absence reward: at a reward of 500, a gain of 1000 counts 1 and a
        // plain 500 counts 0.
        return new(Pressing("OfflineRewardADButton"), () => (Game.Money - before) / doubled);
    }

    static Offer IncomeRaise()
    {
        Open("AB_DRAW=0");
        Game.CurInstanceData!.offlineRewardPlusADCount = 3;
        WorldMapTests.OpenMap().SelectWorldMapStage(0);
        return new(Pressing("OfflinePlusADButton"), () => Game.CurInstanceData.offlineRewardPlusADCount - 3);
    }

    static Offer EarlyRestaurant()
    {
        Open();
        WorldMapTests.OpenMap().SelectWorldMapStage(1);
        // One opening is taken off, so that the count starts at zero.
        return new(Pressing("EnterADButton"), () => Game.StageOpenings.OpenCount - 1);
    }
}
