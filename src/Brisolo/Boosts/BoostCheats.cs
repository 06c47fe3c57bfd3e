namespace Brisolo;

/// <summary>Spares developers the minutes between two offers.</summary>
static class BoostCheats
{
    internal static void StartAll(int ride)
    {
        gameManager.PlayerCapacityBoostOn(gameManager.BoostTime);
        gameManager.PlayerMoveSpeedBoostOn(gameManager.BoostTime, ride);
        foreach (BoostKind kind in HudOffers.Kinds)
            gameManager.Boosts.Begin(kind, gameManager.UIBoostTime);
    }

    /// <summary>A gift of each kind on the floor, an offer on the screen, and an upgrade for a video.</summary>
    internal static void OfferAll()
    {
        foreach (ADObject kind in Enum.GetValues<ADObject>())
            GiftPlaces.Lay(kind);
        GameFeatures.Get<HudOffers>().OfferOne();
        UpgradeOffer.Dearest()?.ChangeADArea();
    }
}
