/*
 * Opens the roulette, the delivery or the battle path, and pairs its video button with a count
 * read from that feature's own state.
 */
using Brisolo.Roulette;
using Game.Delivery;
using static Brisolo.BattlePathManager;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer SpinForVideo()
    {
        Restaurant.Open("AB_RL_MAX=3");
        // This spin has to leave three in SpinsLeft, because the count below must start at zero;
        // with two left it is 1.
        RouletteManager.Instance.Spin();
        RouletteManager.ShowView();
        return new(Pressing("RouletteVideoButton"), static () => 3 - RouletteManager.Instance.SpinsLeft);
    }

    static Offer DeliveryForVideo()
    {
        Restaurant.Open();
        DeliveryManager.Instance.StartTimer();
        DeliveryManager.DeliveryOpen();
        return new(Pressing("DeliveryVideoButton"), static () => DeliveryManager.Instance.StopsDone);
    }

    static Offer TrackForVideo()
    {
        Restaurant.Open();
        Singletons.uiManager.Windows.Open<BattlePathView>();
        return new(Pressing("ManagerTrackVideoButton"), static () => IsUnlocked(EBattlePathType.Manager) ? 1 : 0);
    }
}
