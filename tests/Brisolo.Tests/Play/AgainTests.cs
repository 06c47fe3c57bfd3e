using Brisolo.Tests.Boosts;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>What comes once comes again, and what was in the way once is in the way again: a first time proves neither.</summary>
public sealed class AgainTests
{
    const int Times = 3;

    static GameManager Game => Singletons.gameManager;

    static PhoneOrderManager Phone => Singletons.phoneOrderManager;

    static bool IsCallerDue => Singletons.customerSpawner.WantedByPhone != null || Phone.Customer != null;

    [Fact]
    public void Every_caller_by_phone_leaves_five_quiet_minutes_behind()
    {
        Open();
        Array.ForEach(Enum.GetValues<OrderCustomerType>(), static kind => PhoneOrderManager.IsFirstAppear(kind));
        Phone.Open(isLoadReward: true);
        for (int time = 0; time < Times; time++)
        {
            GameLoop.RunSeconds(295);
            Assert.False(IsCallerDue);
            RunUntil(static () => IsCallerDue, seconds: 10);

            Game.ZoneCounters[0][0].Line.Members.ToList().ForEach(static guest => guest.GoHome());
            RunUntil(static () => Phone.Waiting != null, seconds: 60);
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
        if (isFirstCalled)
            Game.Gifts.Call(kind);
        for (int time = 0; time < Times; time++)
        {
            RunUntil(() => Gifts.Lying(kind) != null, seconds: 150);
            RunUntil(() => Gifts.Lying(kind) == null, seconds: 70);
        }
    }

    [Theory]
    [InlineData("the cook has been there")]
    [InlineData("the camera has been away")]
    public void An_arrow_points_again_to_what_is_out_of_sight_again(string reason)
    {
        Open();
        Vector3 home = Cook.Object.Position;
        Navigation.FindNearest(Game.CurStage.StreetEnd, 100, out Vector3 away, Cook.ThisAgent.AreaMask);
        Game.CurStage.Guide = [new Guide { transform = new SceneObject("Goal") { Position = home } }];
        GuideManager.Instance!.GuideIndex = 0;
        GuideManager.Instance.Resume();
        for (int time = 0; time < Times; time++)
        {
            Cook.PutAt(away);
            RunUntil(static () => IsPointing);
            if (reason == "the cook has been there")
                Cook.PutAt(home);
            else
                Singletons.followCamera.Focus(Game.ZoneTables[0][0].Object);
            RunUntil(static () => !IsPointing);
        }
    }

    static bool IsPointing => Scenes.FindAll<GuideArrowUI>().Exists(static arrow => arrow.IsLive);
}
