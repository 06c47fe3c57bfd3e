using Brisolo.UI;
using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>Whoever steps on a pile gets all of it, even if he walks on at once. A few notes fly, the rest goes with them.</summary>
public sealed partial class MoneyArea
{
    const float PICKUP_MONEY_DISTANCE = 1.25f;      // metres from the middle to each side
    const float SweepSeconds = 0.25f;               // for the whole pile
    const float LongestBeat = 0.1f;
    const float SecondsBetweenFlights = 0.05f;
    const int LeastNotesToAnnounce = 3;             // whoever stands on the pile gets them one by one

    bool isPlayerHere;
    double lastFlight;
    (int Notes, long Worth) swept;

    /// <summary>How near the cook must come, from the middle to each side.</summary>
    public void SetPickupDistance(float distance) => Object.GetOrAdd<BoxVolume>().Size = new Vector3(2 * distance, 1, 2 * distance);

    void SetUpPickup()
    {
        SetPickupDistance(PICKUP_MONEY_DISTANCE);
        PlayerSpot spot = Object.GetOrAdd<PlayerSpot>();
        spot.Stay = BeginSweep;
        spot.Left = () => isPlayerHere = false;
    }

    // The sweep is the pile's routine, not the spot's: it goes on when the player leaves.
    Steps BeginSweep()
    {
        (isPlayerHere, rings) = (true, true);
        if (Money.Count > 0)
            GuideManager.Finish(GuideIndex.PickUp_Money);
        StopRoutine(nameof(SweepUp));
        StartRoutine(SweepUp());
        return Steps.None;
    }

    async Steps SweepUp()
    {
        var beat = new Beat(LongestBeat);
        while (isPlayerHere || Money.Count > 0)
        {
            if (Money.Count > 0)
            {
                beat.Seconds = Math.Min(beat.Seconds, SweepSeconds / Money.Count);
                PickUpMoney();
            }
            else
            {
                beat.Seconds = LongestBeat;
            }

            while (!beat.IsDue())
                await Wait.NextFrame;
        }
    }

    void PickUpMoney()
    {
        Item note = Money[^1];
        Money.RemoveAt(Money.Count - 1);
        bool isLast = Money.Count == 0;
        if (isLast || !hasTakings)
            Pay(isLast ? counted : 1);

        if (isLast || Clock.Now - lastFlight > SecondsBetweenFlights)
            Fly(note);
        else
            note.PutAway();
        if (isLast)
            EndSweep();
    }

    void EndSweep()
    {
        // Pile and purse are in the same save: until the next one, the notes still lie here.
        Storage.SaveSoon();
        if (swept.Notes >= LeastNotesToAnnounce)
            GetCurrencyUIManager.ShowCurrencyUI(swept.Worth, Wallet.CurrentMoney);
        swept = default;
    }

    void Pay(int notes)
    {
        counted -= notes;
        long worth = gameManager.CurStage.Player.GetMoneyForOffset(notes, moneyValueOffset, save: false);
        swept = (swept.Notes + notes, swept.Worth + worth);
        AnalyticsHelper.Transaction(TransactionSystemName, moneyGainAmount: worth);
    }

    void Fly(Item note)
    {
        if (rings)
            soundManager.PlayRestaurantFX(SoundId.GetMoney);
        Taptic.Light();
        (lastFlight, rings) = (Clock.Now, false);
        note.LetGo();
        note.FlyAway(gameManager.CurStage.Player.ItemParent.Position + Vector3.UnitY);
    }
}
