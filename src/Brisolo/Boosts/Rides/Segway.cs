using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// The scooter on which the cook is twice as fast and carries twice as much, in every restaurant. He may own it, have it as
/// a gift for some minutes, or try it out; he gets off only when none of the three is left.
/// </summary>
public sealed class Segway : IFeature, ITellsState
{
    public const float Factor = 2;

    const float SegwayExperienceTime = 180;         // seconds
    const float ShorterBySwitch = 60;
    const float SecondsAfterGate = 30;              // the goal that opens the gate has its own things to show
    const float SecondsBeforePopup = 2.5f;
    const float SecondsBetweenOffers = 180;         // until he has answered
    const float OfferAfterFreeTrial = 30;           // seconds until the shop offers the scooter
    const float OfferAfterVideoTrial = 1;
    const string AnsweredKey = "SegwayFreeExperienceUIOpen";

    bool isGift;
    float secondsToOffer;

    public static string FactorText => FormattableString.Invariant($"x{Factor}");

    public bool IsOwned { get; private set; }

    public bool HasPremiumPackageAnyOne => IsOwned || isGift;

    public Boost Trial { get; } = new();

    /// <summary>The player has neither taken the free trial nor closed its sheet himself.</summary>
    public bool IsTrialFree => !Preferences.Has(AnsweredKey) && !HasPremiumPackageAnyOne;

    public float FreeSeconds => SegwayExperienceTime - (gameManager.ABSegway == 1 ? ShorterBySwitch : 0);

    public void SetSegway() => SetFactors(Factor);

    public void EndSegway() => SetFactors(1);

    public void Own()
    {
        IsOwned = true;
        Settle();
    }

    /// <summary>For as long as the publisher's gift lasts.</summary>
    public void Lend(bool isLent)
    {
        isGift = isLent;
        Settle();
    }

    public void SegwayFreeExperience()
    {
        EndFreeOffer();
        BeginTrial(FreeSeconds, OfferAfterFreeTrial);
    }

    /// <summary>The player has answered.</summary>
    public void EndFreeOffer() => Preferences.SetBool(AnsweredKey, true);

    public void SegwayADExperience() => BeginTrial(gameManager.BoostTime, OfferAfterVideoTrial);

    /// <summary>Offers the free trial, which there is once in the life of a save.</summary>
    public void OpenSegwayPopup()
    {
        if (IsTrialFree)
            Common.Helper.CheckPlayTime(SecondsBeforePopup, static () => uiManager.Windows.OpenWhenFree<FreeRideView>());
    }

    /// <summary>Each restaurant has a cook of its own.</summary>
    void IFeature.EnterStage() => gameManager.CurStage.Player.PutOnProps();

    void IFeature.AfterStart() => gameManager.StartRoutine(OfferUntilAnswered());

    async Steps IFeature.Run()
    {
        while (true)
        {
            if (!gameManager.StageChangeWait && Trial.RunDown(Clock.Delta))
                EndTrial();
            await Wait.NextFrame;
        }
    }

    void ITellsState.TellState(JsonObject state) => state["rides"] = gameManager.CurStage.Player.onSegway;

    static void SetFactors(float factor)
    {
        gameManager.SegwayCapacityDouble = gameManager.SegwayMoveSpeedDouble = factor;
        gameManager.CurStage.Player.PutOnProps();
    }

    async Steps OfferUntilAnswered()
    {
        await OfferTime.UntilPlayerIsReady;
        while (!gameManager.CheckInterstitialTime())
            await Yielders.WaitForSeconds(1);
        await Yielders.WaitForSeconds(SecondsAfterGate);
        while (IsTrialFree)
        {
            await OfferTime.UntilStageStands;
            if (!Trial.IsRunning)
                OpenSegwayPopup();
            await Yielders.WaitForSeconds(SecondsBetweenOffers);
        }
    }

    /// <summary>A second trial takes the place of the first. Boosts that run keep their strength, but their props are handed in.</summary>
    void BeginTrial(float seconds, float offerAfter)
    {
        Trial.RunFor(seconds);
        secondsToOffer = offerAfter;
        gameManager.PlayerCapacityBoost.Current.IsWorn = gameManager.PlayerMoveSpeedBoost.Current.IsWorn = false;
        SetSegway();
        gameManager.CurStage.Player.Pop();
    }

    void EndTrial()
    {
        if (HasPremiumPackageAnyOne)
            return;
        EndSegway();
        gameManager.CurStage.Player.Pop();
        gameManager.Gifts.Call(ADObject.MoveSpeed);
        GameFeatures.Get<HudOffers>().OfferAnotherRide();
        Common.Helper.CheckPlayTime(secondsToOffer, GameFeatures.Get<OfferManager>().OfferEndSegway);
    }

    void Settle() => SetFactors(HasPremiumPackageAnyOne || Trial.IsRunning ? Factor : 1);
}
