/*
 * Opens the store or the rolling offer with a video button ready, and counts grants from the state
 * of the game.
 */
using Brisolo.Shop;
using Brisolo.Tests.Shop;
using Game.RollingOffer;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer EarlyTimeReward()
    {
        Open();
        // A reward is taken first, so the current one has order index 1 and counts 0; moving on to
        // index 2 counts 1.
        TimeRewardHelper.TryGetReward();
        Singletons.uiManager.OpenStore(isForceOpen: true);
        return new(Pressing("TimeRewardVideoButton"), static () => TimeRewardHelper.CurrentTimeRewardInfo!.OrderIndex - 1);
    }

    /// <summary>
    /// The count has no baseline of its own, so it relies on what a fresh game holds: jewels
    /// divided by 3 must begin at 0.
    /// </summary>
    static Offer StoreItem(string name, Func<long> grants)
    {
        Open();
        Singletons.uiManager.OpenStore(isForceOpen: true);
        return new(Pressing($"{name}VideoButton"), grants);
    }

    static Offer BoxForVideo()
    {
        Open();
        Shopper.ReachRollingOffer();
        // Free boxes are taken until the next one is not free.
        Shopper.TakeBoxesWhile(static () => RollingOfferManager.IsNextFree);
        Singletons.uiManager.RollingOfferOpen(isForceOpen: true);
        int order = RollingOfferManager.CurOrder;
        return new(Pressing($"Box{order}VideoButton"), () => RollingOfferManager.CurOrder - order);
    }
}
