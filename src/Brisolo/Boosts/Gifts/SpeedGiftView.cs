/*
 * Fills the gift sheet for a ride lent for BoostTime, with its speed gain in percent.
 */
using Brisolo.Content;

namespace Brisolo;

public sealed class SpeedGiftView : GiftView
{
    protected override string TitleKey => BoostKind.PlayerMoveSpeed.TextKey;

    /// <summary>
    /// An ItemKind past the last ride shows the last; no gift shows ride 0.
    /// </summary>
    protected override void Fill(BoostArea? gift) => Show(
        BoostProps.LentRides[Math.Min(gift?.ItemKind ?? 0, BoostProps.LentRides.Length - 1)],
        WithIcon(BoostKind.PlayerMoveSpeed, BoostKind.PlayerMoveSpeed.PercentText),
        gameManager.BoostTime);
}
