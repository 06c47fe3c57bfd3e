/*
 * Holds the steps that the table of moments pairs up as evenings and mornings. Larger deeds are
 * built from smaller ones: VisitNext begins with SetOutForNext, and ServeRider with CallRider.
 * Each runs once in the life that stays awake and once in the life that quits, so it has to do the
 * same in both.
 */
using Brisolo.Tests.Customers;
using Brisolo.Tests.WorldMap;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

public sealed partial class NightTests
{
    static GameManager Game => Singletons.gameManager;

    static EventStageQuestManager IslandQuests => GameFeatures.Get<EventStageQuestManager>();

    /// <summary>
    /// Fills the place of a morning in which there is nothing to do before he looks round.
    /// </summary>
    static void Rest(Life life)
    {
    }

    static void Build(Life life, int count)
    {
        // What Buy returns is ignored, so fewer things may be bought than asked for.
        for (; count > 0; count--)
            life.Buy();
    }

    static void ReachStarLevel(Life life)
    {
        Build(life, 5);
        // Ends with the window still open, because that is the state in which the night has to
        // fall.
        RunUntil(static () => StarLevelManager.IsOpenView);
    }

    static void EarnNext(Life life)
    {
        Build(life, 10);
        Game.MaxLevelUpCheat();
        life.GetThroughWindows();
    }

    static void SeeNextOnMap(Life life)
    {
        EarnNext(life);
        SeeMap();
    }

    static void SeeMap()
    {
        WorldMapView map = WorldMapTests.OpenMap();
        RunUntil(() => !map.IsStageOpening, seconds: 30);
    }

    static void EnterNext(Life life)
    {
        // Three different evenings lead here, so the map is shown only where the restaurant is not
        // open yet.
        if (!StageOpenings.IsOpen(Next))
            SeeMap();
        life.GoTo(Next);
    }

    /// <summary>A video may open any restaurant before it is earned.</summary>
    static void SetOutForNext(Life life)
    {
        WorldMapManager.StageEnterADReward(Next);
        // Stops early, on the way; VisitNext has to call Arrive to end the journey.
        GameLoop.RunSeconds(0.2f);
    }

    static void VisitNext(Life life)
    {
        SetOutForNext(life);
        life.Arrive();
        life.GetThroughWindows();
    }

    static void VisitNextAndReturn(Life life)
    {
        VisitNext(life);
        life.GoTo(0);
    }

    static void BeginQuest(Life life)
    {
        EarnNext(life);
        // Reports one event of the kind that the current quest asks for, whichever quest that is.
        RollingQuestEventTrigger.EventOccurred(RollingQuestManager.Instance.Current!.Kind, 1);
    }

    static void CallRider(Life life)
    {
        Build(life, 10);
        life.GetThroughWindows();
        PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer);
    }

    static void ServeRider(Life life)
    {
        CallRider(life);
        // Relies on CallRider having left an order waiting.
        PhoneOrderTests.Serve(Singletons.phoneOrderManager.Waiting!);
    }

    static void TakeReward(Life life) => Singletons.phoneOrderManager.TryGetReward(isAdReward: false);

    static void BuildOnIsland(Life life)
    {
        EarnNext(life);
        life.GoTo(Island);
        Build(life, 5);
    }

    static void WinOutfitOnIsland(Life life)
    {
        BuildOnIsland(life);
        life.GetThroughWindows();
        EventStageQuestEventTrigger.EventOccurred(EQuestConditionType.QCN_E_PROGRESS, 100);
        // The week passes only after the progress is made, so the outfit is won but not yet
        // claimed.
        Calendar.Skip(TimeSpan.FromDays(7));
    }

    static void FetchOutfit(Life life)
    {
        // He may wake up on the island or elsewhere; the claim is made only on the island, and he
        // goes home either way.
        if (Game.IsEventStage())
            IslandQuests.Claim(IslandQuests.Quests.Find(static quest => quest.IsForSkin)!);
        life.GoTo(0);
    }
}
