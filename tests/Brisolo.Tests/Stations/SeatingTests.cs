/*
 * Plays three restaurants frame by frame and collects the animator states that guests pass through
 * at one table, to check that the seat decides how they sit and doze off. OnlyTable leaves a
 * single table open, so guests have one place to go. The loop then keeps the counter stocked and
 * the table cleared, so the flow of guests does not dry up before both states have been seen.
 */
using Brisolo.Tests.Play;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

/// <summary>Tables with sofas, bar stools and floor cushions, in restaurants that have them.</summary>
public sealed class SeatingTests
{
    static GameManager Game => Singletons.gameManager;

    [Theory]
    [InlineData(4, "Table5", "SofaSit", "Sleep")]
    [InlineData(5, "Table1", "BarSit", "BarSleep")]
    [InlineData(7, "Table3", "GroundSit", null)]
    public void Guests_sit_and_sleep_as_their_seats_allow(int stageId, string name, string sitting, string? sleeping)
    {
        EnterStage(stageId);
        Singletons.customerSpawner.SpawnStop();
        BuildFirst(4);
        Table table = OnlyTable(name);
        Inspector inspector = Inspector.Hire();
        Game.TableSleepTroubleGuide = true;
        TroubleTimers naps = Singletons.troubleManager.Naps;
        Singletons.troubleManager.AppearTrouble(isLoadReward: true);
        Singletons.customerSpawner.SpawnStart();
        Counter counter = Game.ZoneCounters[0][0];
        StandAt(counter);

        HashSet<string> seen = [];
        // With null for the sleeping state the last condition cannot be met, so stage 7 runs the
        // full 150 seconds before the absence of a sleeper is asserted.
        for (int frame = 0; frame < 150 * Clock.FramesPerSecond && !(seen.Contains(sitting) && seen.Contains(sleeping!)); frame++)
        {
            counter.GetFoodList.Of(counter.ItemTypes[0])!.Fill(1);
            if (table.NeedsCleaning)
                Transfer.One(table, new Sink(table.Object));
            // Naps are forced only after somebody was seen sitting, so the sitting state is not
            // missed.
            if (seen.Contains(sitting))
                naps.MakeDue();
            GameLoop.RunFrame();
            seen.UnionWith(table.customerList.Concat(naps.Running?.Object.Get<Customer>() is { } sleeper ? [sleeper] : [])
                .Select(static guest => guest.ThisAnimator.StateName));
        }

        Assert.Contains(sitting, seen);
        // SingleOrDefault gives null when nobody slept and throws when two different sleeping
        // states turned up.
        Assert.Equal(sleeping, seen.SingleOrDefault(static state => state.EndsWith("Sleep", StringComparison.Ordinal)));
        Assert.Empty(inspector.Faults);
    }

    static Table OnlyTable(string name)
    {
        Table table = Game.ZoneTables[0].Single(table => table.Object.Name == name);
        table.tablearea.Object.Active = true;
        table.tablearea.SetPrice(new() { [ItemType.Money] = 0 });
        Game.ZoneTables[0].Except([table]).ToList().ForEach(static other => other.Object.Active = false);
        return table;
    }
}
