using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Util;

namespace Brisolo;

/// <summary>
/// When gifts appear on the floor: each kind about a minute after its last one has gone, and at once when the player runs
/// short of what it gives. Each kind has one routine at a time; a switch lets speed and capacity share theirs.
/// </summary>
public sealed class FloorGifts : IFeature, ITellsState
{
    const float adObjectCheckTimer = 60;            // seconds
    const float SeparateStagger = 15;               // seconds between the first gifts of two kinds
    const float SharedStagger = 20;
    const float SecondsAfterWindow = 3;
    const int CHECK_CPAPCITY_COOL_TIME = 10;        // seconds
    const int MONEY_CALL_CONDITION = 20;            // percent of a price that are missing
    const string IntroducedKey = "FloorADObjectGuide";

    readonly Dictionary<ADObject, Routine> routines = [];
    double nextCapacityCall;

    static bool AreSeparate => gameManager.FloorADObject == 1;

    /// <summary>There was more food than the cook could carry.</summary>
    public void CheckCallCapacityADObject()
    {
        if (!gameManager.CheckInterstitialTime() || Clock.Now < nextCapacityCall)
            return;
        nextCapacityCall = Clock.Now + CHECK_CPAPCITY_COOL_TIME;
        Call(ADObject.Capacity);
    }

    /// <summary>A visit of a pad has ended: whether something was paid, and how many percent are missing.</summary>
    public void CheckCallMoneyADObject(bool isReduceCost, float remainRate)
    {
        if (gameManager.CheckInterstitialTime() && gameManager.Money == 0 && isReduceCost && remainRate is > 0 and <= MONEY_CALL_CONDITION)
            Call(ADObject.Money);
    }

    /// <summary>Lays a gift out without the usual wait.</summary>
    public void Call(ADObject kind) => Begin(kind, LayAtOnce(kind));

    /// <summary>The wait for the next gift of that kind begins anew.</summary>
    public void Restart(ADObject kind) => Begin(kind, LayNowAndThen(OwnerOf(kind), delay: 0));

    void IFeature.Load() => GameFeatures.Get<TimedBoosts>().Ended += OfferAgain;

    async Steps IFeature.Run()
    {
        await OfferTime.UntilGiftsMayLie;
        List<int> turns = AreSeparate ? [0, 1, 2] : [0, 1];
        turns.FisherYatesShuffle();     // Shuffle has only one order for two or three
        foreach (ADObject kind in new[] { ADObject.Money, ADObject.MoveSpeed }.Where(kind => !routines.ContainsKey(kind)))
            Begin(kind, LayNowAndThen(kind, turns[(int)kind] * (AreSeparate ? SeparateStagger : SharedStagger)));
    }

    void IFeature.LeaveStage()
    {
        foreach (BoostArea gift in GiftPlaces.All)
            gift.Object.Active = false;
    }

    void ITellsState.TellState(JsonObject state) => state["gifts"] =
        new JsonArray([.. GiftPlaces.All.Where(static gift => gift.IsShown).Select(static gift => (JsonNode)gift.Object.Name)]);

    static ADObject OwnerOf(ADObject kind) => kind == ADObject.Capacity && !AreSeparate ? ADObject.MoveSpeed : kind;

    static async Steps LayAtOnce(ADObject kind)
    {
        await LayOne(kind);
        await LayNowAndThen(OwnerOf(kind), delay: 0);
    }

    static async Steps LayOne(ADObject kind)
    {
        if (kind == ADObject.Money)
            await WaitForWindows();
        else
            await OfferTime.UntilPlayerIsReady;
        bool isFastAlready = gameManager.SubscritionMoveSpeedDouble != 1 || gameManager.SegwayMoveSpeedDouble != 1;
        BoostArea? gift = kind == ADObject.MoveSpeed && isFastAlready ? null : GiftPlaces.Lay(kind);
        if (kind == ADObject.Money)
            gift?.Renew();
        while (gift is { IsShown: true })
            await Wait.NextFrame;
    }

    /// <summary>A gift of capacity that has its own routine comes only once: the next one needs full hands again.</summary>
    static async Steps LayNowAndThen(ADObject kind, float delay)
    {
        ADObject[] kinds = kind == ADObject.MoveSpeed && !AreSeparate ? [kind, ADObject.Capacity] : [kind];
        float seconds = adObjectCheckTimer + (kind == ADObject.MoveSpeed && AreSeparate ? gameManager.ADSpeedObjectTimerOffset : 0);
        do
        {
            await OfferTime.UntilGiftsMayLie;
            await Yielders.WaitForSeconds(delay + seconds);
            delay = 0;
            await OfferTime.UntilGiftsMayLie;
            if (kind == ADObject.Money)
                await WaitForWindows();

            BoostArea[] gifts = [.. kinds.Select(GiftPlaces.Lay).OfType<BoostArea>()];
            Array.ForEach(gifts, static gift => gift.Renew());
            if (gifts is [{ } first, ..])
                Introduce(first);
            while (Array.Exists(gifts, static gift => gift.IsShown))
                await Wait.NextFrame;
        }
        while (kind != ADObject.Capacity);
    }

    /// <summary>What an upgrade or a level brings changes what money is worth offering.</summary>
    static async Steps WaitForWindows()
    {
        foreach (Func<bool> isOpen in new Func<bool>[] { uiManager.UpgradeObjectView.IsActiveAnyone, static () => StarLevelManager.IsOpenView })
        {
            if (!isOpen())
                continue;
            await Wait.While(isOpen);
            await Yielders.WaitForSeconds(SecondsAfterWindow);
        }

        await OfferTime.UntilStageStands;
    }

    /// <summary>The camera shows a beginner his very first gift, unless that would stop him on his way.</summary>
    static void Introduce(BoostArea gift)
    {
        if (Preferences.GetBool(IntroducedKey))
            return;
        Preferences.SetBool(IntroducedKey, true);
        bool isBeginner = gameManager.StageId == 0 && (int?)GuideManager.Instance?.GuideIndex < gameManager.CurStage.Guide.Length;
        if (isBeginner && Singletons.Joystick.Direction == Vector2.Zero)
            followCamera.Focus(gift.Object);
    }

    void OfferAgain(BoostKind ended)
    {
        if (ended == BoostKind.PlayerCapacity)
            Call(ADObject.Capacity);
        else if (ended == BoostKind.PlayerMoveSpeed)
            Call(ADObject.MoveSpeed);
    }

    void Begin(ADObject kind, Steps steps)
    {
        routines.GetValueOrDefault(OwnerOf(kind)).Stop();
        routines[OwnerOf(kind)] = gameManager.StartRoutine(steps, nameof(FloorGifts));
    }
}
