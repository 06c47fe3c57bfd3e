namespace Brisolo.Shop;

/// <summary>Shows each gift among the boosts for as long as it runs.</summary>
public sealed class GiftTimers : IFeature
{
    async Steps IFeature.Run()
    {
        (VideoItem Gift, BoostGauge Gauge)[] timers =
            [.. VideoItem.Gifts.Select(static gift => (gift, new BoostGauge(uiManager.Places.Boosts, gift.Name, gift.Icon)))];
        while (true)
        {
            foreach ((VideoItem gift, BoostGauge gauge) in timers)
                gauge.Show(gift.SecondsLeft, gift.SecondsLeft / Rv.GameCtrl.GiftSeconds);
            await Wait.NextFrame;
        }
    }
}
