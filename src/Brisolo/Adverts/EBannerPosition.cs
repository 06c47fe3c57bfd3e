/*
 * Gives the two places for a banner, top and bottom.
 */
namespace Vantrel.Liftdeck.Ads;

public enum EBannerPosition
{
    Top,
    Bottom,
}
