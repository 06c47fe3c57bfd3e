/*
 * Checks how payments pile up on a money area and how the cook sweeps them into Game.Money. The
 * constructor sends the cook away and lets a second pass before it clears pile and purse, so that
 * nothing he was still collecting spoils the zero start. MoneyCountForData holds the full payment
 * from the start, while the Money list grows as notes land; the tests compare the two.
 */
namespace Brisolo.Tests.Stations;

public class MoneyAreaTests
{
    const int NoteWorth = 10;

    static readonly Vector3 AwayFromAll = new(-6, 0, 6.5f);

    readonly MoneyArea pile;

    public MoneyAreaTests()
    {
        Restaurant.Open();
        pile = Singletons.gameManager.ZoneMoneyAreas[0][0];
        Cook.ThisAgent.Warp(AwayFromAll);
        GameLoop.RunSeconds(1);
        pile.SetMoneyCount(0);
        Game.Money = 0;
    }

    static GameManager Game => Singletons.gameManager;

    static Player Cook => Restaurant.Cook;

    [Fact]
    public void A_payment_rains_down_note_by_note_and_is_never_lost_on_the_way()
    {
        pile.AddMoneyCount(37);
        GameLoop.RunSeconds(1);
        // Notes land at about twenty a second, so 18 to 22 of the 37 lie there by now. The rest,
        // with the three added below, has landed after another 1.2 s.
        Assert.InRange(pile.Money.Count, 18, 22);
        Assert.Equal(37, pile.MoneyCountForData);

        pile.AddMoneyCount(3);
        GameLoop.RunSeconds(1.2f);
        Assert.Equal(40, pile.Money.Count);
        Assert.Equal(40, pile.MoneyCountForData);
    }

    [Theory]
    [InlineData(8)]
    [InlineData(330)]
    public void Stepping_on_a_pile_for_a_moment_is_enough_to_get_all_of_it(int notes)
    {
        pile.SetMoneyCount(notes);
        // A big pile may show fewer notes than it counts, but at least eight: with 8 the list must
        // hold exactly 8, with 330 anything from 8 to 330.
        Assert.InRange(pile.Money.Count, 8, notes);
        Assert.InRange(pile.Money[^1].Object.LocalPosition.Y, 0, 1);

        Cook.ThisAgent.Warp(pile.Object.Position);
        // The cook stands there for 0.06 s only; the 0.6 s after he has left give the notes time
        // to reach him.
        GameLoop.RunSeconds(0.06f);
        Cook.ThisAgent.Warp(AwayFromAll);
        GameLoop.RunSeconds(0.6f);

        Assert.Equal(notes * NoteWorth, Game.Money);
        Assert.Equal(0, pile.MoneyCountForData);
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(ItemType.Money));
    }

    [Fact]
    public void Whoever_stands_there_does_not_wait_for_a_payment_to_rain_down()
    {
        pile.AddMoneyCount(80);
        GameLoop.RunSeconds(1);
        Cook.ThisAgent.Warp(pile.Object.Position);
        AssertSwept(notes: 80);

        pile.AddMoneyCount(80);
        // The purse keeps the first 80 notes, so the sum is now 160 notes, or 1600.
        AssertSwept(notes: 160);

        void AssertSwept(int notes)
        {
            for (int frame = 0; frame < 0.8f * Clock.FramesPerSecond; frame++)
            {
                GameLoop.RunFrame();
                // Checked after each frame: a note in flight must count either in the purse or on
                // the pile, not in both and not in neither.
                Assert.Equal(notes * NoteWorth, Game.Money + (pile.MoneyCountForData * NoteWorth));
            }

            Assert.Equal((notes * NoteWorth, 0), (Game.Money, Singletons.objectPoolManager.UsedCount(ItemType.Money)));
        }
    }

    [Fact]
    public void On_the_first_day_enough_lies_before_the_door_to_open()
    {
        Restaurant.Open();
        // The cook may already have picked some up, so purse and pile are added, with the purse
        // turned back into notes.
        Assert.Equal(50, Game.ZoneMoneyAreas[0][0].MoneyCountForData + (Game.Money / NoteWorth));
        Assert.All(Game.ZoneMoneyAreas.SelectMany(zone => zone).Skip(1), other => Assert.Equal(0, other.MoneyCountForData));
    }
}
