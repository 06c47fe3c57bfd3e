namespace Brisolo;

public sealed partial class CustomerSpawner
{
    /// <summary>One stream of customers: when the next one comes, and whether he is a VIP.</summary>
    sealed class Channel
    {
        readonly Countdown countdown = new();
        readonly VipChance vips = new();

        internal void Start()
        {
            countdown.Start();
            vips.Percent = Stage.customerVIPRate;
        }

        internal void Stop() => countdown.Stop();

        internal bool IsDue(float seconds) => countdown.IsDue(seconds * (IsOpen(Zone.Zone_2) ? Countdown.TimeFactorWithTwoZones : 1));

        internal bool DrawVip() => vips.Draw(Stage.customerVIPType.Count, Stage.customerVIPRate);
    }
}
