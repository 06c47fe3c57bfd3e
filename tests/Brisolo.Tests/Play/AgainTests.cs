/*
 * Repeats one cycle three times in each test: wait until something turns up, make it go away or
 * let it lie, and wait for it again. It covers callers by phone, gifts, boosts, the office panel,
 * full hands and the guide's arrow. Several tests have no assertion of their own and rest on
 * RunUntil and its limit in seconds. Such a limit has to be longer than the pause in the game, or
 * a healthy cycle would be taken for a broken one.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Boosts;
using Brisolo.UI;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>What comes once comes again, after its pause: the first time does not prove that.</summary>
public sealed class AgainTests
{
    const int Times = 3;

    static GameManager Game => Singletons.gameManager;

    static PhoneOrderManager Phone => Singletons.phoneOrderManager;

    /// <summary>
    /// True from the moment the spawner is asked for a caller until he has left the phone, so the
    /// quiet time is measured without a gap.
    /// </summary>
    static bool IsCallerDue => Singletons.customerSpawner.WantedByPhone != null || Phone.Customer != null;

    [Fact]
    public void Every_caller_by_phone_leaves_five_quiet_minutes_behind()
    {
        Open();
        // The answers are thrown away; the calls are made for what they leave behind, before the
        // phone opens.
        Array.ForEach(Enum.GetValues<OrderCustomerType>(), static kind => PhoneOrderManager.IsFirstAppear(kind));
        Phone.Open(isLoadReward: true);
        for (int time = 0; time < Times; time++)
        {
            // 295 quiet seconds and then a caller within 10 put the pause between 295 and 305
            // seconds.
            GameLoop.RunSeconds(295);
            Assert.False(IsCallerDue);
            RunUntil(static () => IsCallerDue, seconds: 10);

            // Sending the others home clears the way to the counter for the caller. ToList copies
            // the line first, so guests who leave it do not disturb the loop.
            Game.ZoneCounters[0][0].Line.Members.ToList().ForEach(static guest => guest.GoHome());
            RunUntil(static () => Phone.Waiting != null, seconds: 60);
            // Shortens his patience, so that he gives up within the next 10 seconds and the next
            // pause begins.
            Phone.Timer = 1;
            RunUntil(static () => Phone.Customer == null, seconds: 10);
        }
    }

    /// <summary>Somebody who was short of money got his first one early.</summary>
    [Theory]
    [InlineData(ADObject.Money, false)]
    [InlineData(ADObject.Money, true)]
    [InlineData(ADObject.MoveSpeed, false)]
    [InlineData(ADObject.MoveSpeed, true)]
    public void Whoever_lets_a_gift_lie_finds_another_later(ADObject kind, bool isFirstCalled)
    {
        Gifts.OpenForOffers();
        // Only the first gift is called by hand; the later rounds have to bring theirs by
        // themselves.
        if (isFirstCalled)
            Game.Gifts.Call(kind);
        for (int time = 0; time < Times; time++)
        {
            RunUntil(() => Gifts.Lying(kind) != null, seconds: 150);
            // Nobody picks the gift up, so it has to vanish by itself before the next round can
            // prove anything.
            RunUntil(() => Gifts.Lying(kind) == null, seconds: 70);
        }
    }

    [Fact]
    public void Whoever_can_not_carry_everything_once_more_is_offered_help_once_more()
    {
        Gifts.OpenForOffers();
        for (int time = 0; time < Times; time++)
        {
            // This offer depends on a check of what he can carry, so each round asks for that
            // check itself.
            Game.Gifts.CheckCallCapacityADObject();
            RunUntil(static () => Gifts.Lying(ADObject.Capacity) != null);
            RunUntil(static () => Gifts.Lying(ADObject.Capacity) == null, seconds: 70);
        }
    }

    [Fact]
    public void The_cook_s_own_office_opens_its_panel_at_every_visit()
    {
        Open();
        PlayerUpgradeAreaOpenArea pad = Game.CurStage.playerUpgradeAreaOpenAreas[0];
        pad.Object.Active = true;
        pad.CreateForCheat();
        // Wait for the camera to set off first: the next condition may already hold before that,
        // and would then be met too early.
        RunUntil(static () => Singletons.followCamera.IsFocusing);
        RunUntil(static () => PlainPlayer.MayWalk && WindowStack.IsScreenFree, seconds: 30);
        for (int time = 0; time < Times; time++)
        {
            StandAt(pad.playerUpgradeArea);
            RunUntil(Singletons.uiManager.Windows.IsOpen<PlayerUpgradeUI>, seconds: 10);
            // He has to leave the mat, or the next round would find the old panel still open and
            // not a new visit.
            Cook.PutAt(Game.StartOfStage);
            RunUntil(static () => !Singletons.uiManager.Windows.IsOpen<PlayerUpgradeUI>());
        }
    }

    [Fact]
    public void Whoever_has_his_hands_free_again_gets_more_without_a_step()
    {
        Open();
        CoffeeMachine grill = Game.ZoneCoffeeMachines[0][0];
        // He is put here once and not moved again, so later rounds show that emptied hands are
        // enough to be served.
        StandAt(grill.Object.GetInChildren<PickupZone>()!);
        for (int time = 0; time < Times; time++)
        {
            RunUntil(static () => Cook.GetItems.Count == Cook.MaxCount, seconds: 60);
            Cook.Hands.Empty();
        }
    }

    [Fact]
    public void Whoever_takes_no_boost_is_offered_others()
    {
        Gifts.OpenForOffers();
        for (int time = 0; time < Times; time++)
        {
            RunUntil(static () => IsBoostOffered, seconds: 150);
            RunUntil(static () => !IsBoostOffered, seconds: 70);
        }
    }

    [Theory]
    [InlineData("the cook has been there")]
    [InlineData("the camera has been away")]
    [InlineData("he has won something")]
    public void An_arrow_points_again_to_what_is_out_of_sight_again(string reason)
    {
        Open();
        Vector3 home = Cook.Object.Position;
        // Finds floor near the end of the street, from where his starting place, which is also the
        // goal, needs an arrow.
        Navigation.FindNearest(Game.CurStage.StreetEnd, 100, out Vector3 away, Cook.ThisAgent.AreaMask);
        Game.CurStage.Guide = [new Guide { transform = new SceneObject("Goal") { Position = home } }];
        GuideManager.Instance!.GuideIndex = 0;
        GuideManager.Instance.Resume();
        for (int time = 0; time < Times; time++)
        {
            // After the camera or the prize has hidden the arrow he is already here; only the
            // first reason has moved him home.
            Cook.PutAt(away);
            RunUntil(static () => IsPointing);
            if (reason == "the cook has been there")
                Cook.PutAt(home);
            else if (reason == "the camera has been away")
                Singletons.followCamera.Focus(Game.ZoneTables[0][0].Object);
            else
                GetCurrencyUIManager.ShowCurrencyUI(9, ECurrencyType.Money);
            // Each reason must really hide the arrow, otherwise the next round would see the old
            // one.
            RunUntil(static () => !IsPointing);
        }
    }

    static bool IsBoostOffered => Scenes.FindAll<BoostOfferButton>().Exists(static button => button.IsLive);

    static bool IsPointing => Scenes.FindAll<GuideArrowUI>().Exists(static arrow => arrow.IsLive);
}
