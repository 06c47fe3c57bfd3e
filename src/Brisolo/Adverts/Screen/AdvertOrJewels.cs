namespace Brisolo;

/// <summary>
/// Wherever a video can be watched, jewels may be paid instead. Who has enough of them sees the price, everybody else
/// the free advert.
/// </summary>
static class AdvertOrJewels
{
    internal static bool HasEnoughJewels => gameManager.Jewel >= GameManager.AD_JEWEL_USE_VALUE;
}
