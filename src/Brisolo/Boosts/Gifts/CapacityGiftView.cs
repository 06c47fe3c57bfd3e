/*
 * Shows the backpack with the capacity boost's percentage and duration; the gift passed in changes
 * nothing.
 */
using Brisolo.Content;

namespace Brisolo;

public sealed class CapacityGiftView : GiftView
{
    protected override string TitleKey => BoostKind.PlayerCapacity.TextKey;

    protected override void Fill(BoostArea? gift) =>
        Show(GiftThings.Backpack, WithIcon(BoostKind.PlayerCapacity, BoostKind.PlayerCapacity.PercentText), gameManager.BoostTime);
}
