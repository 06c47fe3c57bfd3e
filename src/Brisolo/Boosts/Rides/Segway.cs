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
    const float OfferAfterFreeTrial = 30;           // seconds until the shop offers the scooter
    const float OfferAfterVideoTrial = 1;
    const string OfferedKey = "SegwayFreeExperienceUIOpen";

    bool isGift;
    float secondsToOffer;

    public static string FactorText => FormattableString.Invariant($"x{Factor}");

    public bool IsOwned { get; private set; }

    public bool HasPremiumPackageAnyOne => IsOwned || isGift;

    public Boost Trial { get; } = new();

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

    public void SegwayFreeExperience() => BeginTrial(FreeSeconds, OfferAfterFreeTrial);

    public void SegwayADExperience() => BeginTrial(gameManager.BoostTime, OfferAfterVideoTrial);

    /// <summary>Offers the free trial, once in the life of a save. Whoever quits before he has seen it gets it another time.</summary>
    public void OpenSegwayPopup()
    {
        if (!Preferences.Has(OfferedKey) && !HasPremiumPackageAnyOne)
            Common.Helper.CheckPlayTime(SecondsBeforePopup, static () => uiManager.Windows.OpenWhenFree<FreeRideView>(MarkOffered));
    }

    /// <summary>Each restaurant has a cook of its own.</summary>
    void IFeature.EnterStage() => gameManager.CurStage.Player.PutOnProps();

    void IFeature.AfterStart() => gameManager.StartRoutine(OfferOnce());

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

    static void MarkOffered(FreeRideView offer) => Preferences.SetBool(OfferedKey, true);

    static void SetFactors(float factor)
    {
        gameManager.SegwayCapacityDouble = gameManager.SegwayMoveSpeedDouble = factor;
        gameManager.CurStage.Player.PutOnProps();
    }

    async Steps OfferOnce()
    {
        await OfferTime.UntilPlayerIsReady;
        while (!gameManager.CheckInterstitialTime())
            await Yielders.WaitForSeconds(1);
        await Yielders.WaitForSeconds(SecondsAfterGate);
        await OfferTime.UntilStageStands;
        OpenSegwayPopup();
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
