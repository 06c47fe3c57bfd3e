/*
 * Sets up the offers that give a boost, a money gift or an upgrade for a video. Each method opens
 * a game, brings the offer up and pairs a press with a count of grants. Boosts are counted from
 * the time left on their timers.
 */
using Brisolo.Tests.Boosts;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer GiftForVideo(ADObject kind)
    {
        Open();
        Game.Money = 0;
        BoostArea gift = Gifts.StandOn(kind);
        // With money starting at zero, what is in hand plus what still lies on the area, divided
        // by one gift's worth, is the number of gifts.
        return new(Pressing("GiftADButton"), () => gift is MoneyBoostArea money
            ? (Game.Money + ((long)money.moneyArea.MoneyCountForData * Game.MoneyUnit)) / money.Worth
            : Times((kind == ADObject.Capacity ? BoostKind.PlayerCapacity : BoostKind.PlayerMoveSpeed).Current, Game.BoostTime));
    }

    static Offer BoostForVideo(BoostKind kind)
    {
        Open();
        GameFeatures.Get<HudOffers>().Offer(kind);
        return new(Pressing($"{kind.Name}BoostADButton"), () => Times(kind.Current, Game.UIBoostTime));
    }

    static Offer RideForVideo()
    {
        Open();
        Game.Segway.SegwayFreeExperience();
        Game.Segway.Trial.RunFor(0.1f);
        Shop.Shopper.Press("SegwayBoostADButton");
        return new(Pressing("RideADButton"), () => Times(Game.Segway.Trial, Game.BoostTime));
    }

    static Offer UpgradeForVideo()
    {
        Open();
        GradeArea pad = Gifts.GrantUpgrade();
        Vector3 beside = Cook.Object.Position;
        return new(StepOnAndWait, () => pad.Station.grade);

        void StepOnAndWait()
        {
            Cook.ThisAgent.Warp(beside);
            GameLoop.RunSeconds(0.1f);
            // Once the pad is gone, a further press does nothing.
            if (!pad.IsLive)
                return;
            pad.ChangeADArea();
            StandAt(pad);
            GameLoop.RunSeconds(2.6f);
            Assert.True(pad.adSlide!.LocalScale.Y == 0, "The pad is left charged.");
        }
    }

    /// <summary>
    /// Rounds up, so a boost that has run a little still counts: at 60 seconds each, 59 left gives
    /// 1 and 61 gives 2.
    /// </summary>
    static long Times(Boost boost, float secondsEach) => (long)MathF.Ceiling(boost.Timer / secondsEach);
}
