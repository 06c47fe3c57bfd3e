using Game.StaffRoom;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Every two minutes, a button at the edge of the screen offers one of the boosts that do not run.</summary>
public sealed class HudOffers : IFeature
{
    const float adBoostUICheckTimer = 120;      // seconds

    internal static readonly BoostKind[] Kinds = [BoostKind.WorkerCapacity, BoostKind.WorkerMoveSpeed, BoostKind.PlayerPriceUp, BoostKind.FoodEatSpeed];

    BoostOfferButton[] buttons = [];
    BoostOfferButton? anotherRide;
    Routine? rotation;

    /// <summary>Staff that is drawn is never offered a boost.</summary>
    static bool HasWorkers => gameManager.ABStaffRoom switch
    {
        Switches.HiredWorkers => gameManager.ZoneWorkerCount[0] > 0,
        Switches.StaffRoom => StaffRoomManager.IsStageExistStaff(),
        _ => false,
    };

    /// <summary>Starts a boost and puts its button away.</summary>
    public static void Give(BoostKind kind)
    {
        gameManager.Boosts.Begin(kind, gameManager.UIBoostTime);
        GameFeatures.Get<HudOffers>().buttons[Array.IndexOf(Kinds, kind)].Object.Active = false;
    }

    /// <summary>Shows the button of that boost, and no other.</summary>
    public void Offer(BoostKind kind)
    {
        foreach ((BoostOfferButton button, BoostKind offered) in buttons.Zip(Kinds))
            button.Object.Active = offered == kind;
    }

    /// <summary>A trial of the scooter is over. Its button takes no turn with the others, and leads to the sheet that offers one more.</summary>
    public void OfferAnotherRide() => anotherRide?.Object.Active = AdsHelper.RewardedVideo.IsReady(EPlacement.boost_floor);

    public void OfferOne()
    {
        BoostKind[] idle = Array.FindAll(Kinds, static kind => !kind.Current.IsRunning && (!kind.IsForWorkers || HasWorkers));
        if (idle.Length > 0)
            Offer(Dice.Pick(idle));
    }

    /// <summary>Offers quicker meals now, even if they run; the turns of the others begin anew after that.</summary>
    public async Steps FoodEatSpeedBoostADUICheck()
    {
        await OfferTime.UntilPlayerIsReady;
        rotation?.Stop();
        Offer(BoostKind.FoodEatSpeed);
        rotation = gameManager.StartRoutine(BoostADUICheck());
    }

    void IFeature.EnterStage()
    {
        if (buttons.Length > 0)
            return;

        SceneObject column = uiManager.Places.Boosts;
        buttons = [.. Kinds.Select(kind => BoostOfferButton.Build(column, kind))];
        anotherRide = BoostOfferButton.Build(column, nameof(Segway), "IconScooter", Segway.FactorText, LocaleKey.Boost_Ride, static offer =>
        {
            offer.Object.Active = false;
            uiManager.Windows.Open<VideoRideView>();
        });
    }

    void IFeature.AfterStart() => rotation = gameManager.StartRoutine(BoostADUICheck());

    void IFeature.LeaveStage() => Array.ForEach(buttons, static button => button.Object.Active = false);

    async Steps BoostADUICheck()
    {
        while (true)
        {
            while (Array.Exists(buttons, static button => button.Object.Active))
                await Wait.NextFrame;
            await OfferTime.UntilPlayerIsReady;
            await Yielders.WaitForSeconds(adBoostUICheckTimer);

            // He may have left for a new restaurant meanwhile.
            await OfferTime.UntilPlayerIsReady;
            OfferOne();
        }
    }
}
