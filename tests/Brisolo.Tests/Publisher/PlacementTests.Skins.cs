/*
 * Selects a skin's card in the shop and counts the videos noted for that skin, where a missing
 * entry is zero.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer SkinForVideos()
    {
        Open();
        Singletons.uiManager.SkinShopOpenNoTransition(isForceOpen: true);
        Pressing("Skin12Card")();
        return new(Pressing("Skin12VideoButton"), () => Game.SkinRvCount.GetValueOrDefault(12));
    }
}
