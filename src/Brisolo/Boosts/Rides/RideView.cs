/*
 * Gives the scooter sheets their title and content, so that a derived sheet passes only the
 * seconds; speed and capacity show the same factor.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Offers the scooter on trial.</summary>
public abstract class RideView : OfferSheet
{
    protected sealed override string TitleKey => LocaleKey.Boost_Ride;

    protected void Show(float seconds) => Show(
        BoostProps.Scooter,
        $"{WithIcon(BoostKind.PlayerMoveSpeed, Segway.FactorText)}\n{WithIcon(BoostKind.PlayerCapacity, Segway.FactorText)}",
        seconds);
}
