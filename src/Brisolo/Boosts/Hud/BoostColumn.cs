using Brisolo.Content;

namespace Brisolo;

/// <summary>The icons of all that runs: the six boosts, a ride on trial and a time without adverts.</summary>
public sealed class BoostColumn : IFeature
{
    internal const string NoAds = "NoAds";

    async Steps IFeature.Run()
    {
        SceneObject column = uiManager.Places.Boosts;
        BoostGauge[] timed = [.. BoostKind.All.Select(kind => new BoostGauge(column, kind.Name, kind.Icon))];
        BoostGauge speed = timed[Array.IndexOf(BoostKind.All, BoostKind.PlayerMoveSpeed)];
        BoostGauge ride = new(column, "Segway", "IconScooter"), noAds = new(column, NoAds, "IconNoAds");
        Picture?[] lent = [.. BoostProps.LentRides.Select(GiftThings.PictureOf)];
        while (true)
        {
            // A boost runs from the moment in which it is won, while the wheel still turns towards it.
            bool isSecret = uiManager.Windows.Top is PrizeWindow { IsShowRunning: true };
            for (int i = 0; i < timed.Length && !isSecret; i++)
                timed[i].Show(BoostKind.All[i].Current);
            speed.Icon.Picture = lent[Math.Clamp(gameManager.SelectedPlayerMoveSpeedBoostItem.Current, 0, lent.Length - 1)];
            ride.Show(gameManager.Segway.Trial, warns: true);
            noAds.Show(gameManager.NoAdsTime.Left, gameManager.NoAdsTime.ShareLeft);
            await Wait.NextFrame;
        }
    }
}
