/*
 * Watches hired workers fetch burgers, clear tables, share jobs through claims and get along with
 * the cook. The constructor opens a restaurant and stops guests and cooking, so burgers and cups
 * appear only where a test puts them and can be counted exactly. Tests then set up work with
 * SetCount, SetGarbageCount or Fill, bring in workers through Hire or Standing, and run until
 * something has happened or the time is up. A claim names who has taken on a job, and much of what
 * is checked here is who holds it and when it is given up.
 */
using Brisolo.Content;
using Worker_State;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Characters;

public class WorkerTests
{
    readonly Table table;
    readonly Counter counter;
    readonly CoffeeMachine grill;

    public WorkerTests()
    {
        Open("AB_DRAW=0");
        (table, counter, grill) = (Game.ZoneTables[0][1], Game.ZoneCounters[0][0], Game.ZoneCoffeeMachines[0][0]);

        // Nobody comes and nothing is cooked but for the test.
        Singletons.customerSpawner.SpawnStop();
        // Cooking is stopped before the output is emptied, or new burgers could follow.
        grill.StopAllRoutines();
        grill.Output.Empty();
        Singletons.objectPoolManager.PushAll();
    }

    static GameManager Game => Singletons.gameManager;

    FoodStack Burgers => counter.GetFoodList[EFoodType.Type1];

    [Fact]
    public void A_worker_takes_what_he_can_carry_to_the_counter()
    {
        Crew.RaiseCapacity(Zone.Zone_1);
        Crew.RaiseCapacity(Zone.Zone_1);
        grill.SetCount(5);
        Worker ben = Hire(1)[0];
        Assert.Equal("Waving", ben.ThisAnimator!.StateName);

        RunUntil(() => Burgers.Count > 0, seconds: 20);
        // After two raises he carries three, so 5 - 3 = 2 are left when the first load arrives.
        // The second trip brings the other two.
        Assert.Equal(2, grill.Output.Count);
        RunUntil(() => Burgers.Count == 5, seconds: 20);
        RunUntil(() => ben.IsAsleep);
    }

    [Fact]
    public void A_worker_clears_a_table_and_bins_the_cups()
    {
        Worker ben = Hire(1)[0];
        table.SetGarbageCount(6);

        RunUntil(() => ben.GetItems.Count == 6, seconds: 20);
        Assert.Null(table.garbage);
        // Binned cups go back to the pool, so none in use means that all six are gone.
        RunUntil(() => Singletons.objectPoolManager.UsedCount(ItemType.EmptyCup) == 0, seconds: 20);
    }

    [Fact]
    public void Two_who_come_to_a_bin_together_do_not_empty_their_hands_in_each_other()
    {
        // The parent of the binned items may hang above the floor, so its height is dropped before
        // workers are placed there.
        Vector3 bin = Game.ZoneTrashBox[0][0].ItemParent.Position with { Y = 0 };
        Worker[] crew = [Standing(bin), Standing(bin + (0.2f * Vector3.UnitX))];
        foreach (Worker worker in crew)
        {
            // Forty cups last longer than the 1.2 seconds below. With empty hands the two could
            // have parted for other reasons, which is why the hands are checked too.
            for (int i = 0; i < 40; i++)
                worker.Hands.Put(Singletons.objectPoolManager.PopFromPool(ItemType.EmptyCup).Get<Item>()!);
        }

        GameLoop.RunSeconds(1.2f);

        Assert.All(crew, static worker => Assert.NotEmpty(worker.GetItems));
        Assert.True(Vector3.Distance(crew[0].Object.Position, crew[1].Object.Position) > 0.4f);
    }

    [Fact]
    public void The_machine_is_chosen_by_shortage_not_by_distance()
    {
        CoffeeMachineNode slot = Game.ZoneNodes[0].OfType<CoffeeMachineNode>().Last();
        slot.Object.Active = true;
        slot.Build();
        CoffeeMachine fountain = slot.coffeeMachine;
        fountain.SetCount(1);
        grill.SetCount(1);
        // Burgers are in stock at the counter while the fountain's goods are not, so the worker
        // standing right at the grill has to go to the fountain.
        Burgers.Fill(3);

        Worker ben = Standing(grill.PickupPoint);

        RunUntil(() => ben.GetItems.Count > 0, seconds: 10);
        Assert.Equal(fountain.IngredientType, ben.GetItems[0].itemType);
    }

    [Theory]
    [InlineData(3f, true)]
    [InlineData(3.4f, false)]
    public void A_job_is_taken_over_only_by_somebody_much_nearer(float metres, bool isTakenOver)
    {
        Worker ben = Standing(table.Object.Position + new Vector3(0, 0, 4));
        // Ben is held at 4 m so that his distance does not shrink. Eve at 3 m is near enough to
        // take over, while at 3.4 m a lead of 0.6 m is too little.
        ben.ThisAgent.IsStopped = true;
        table.SetGarbageCount(2);
        RunUntil(() => table.Cleaning.Owner == ben);

        Worker eve = Standing(table.Object.Position + new Vector3(0, 0, -metres));
        GameLoop.RunSeconds(0.5f);

        Assert.Equal(isTakenOver ? eve : ben, table.Cleaning.Owner);
        // Whoever loses the job has to drop it and be idle again, or two would walk to the same
        // table.
        Assert.Equal(isTakenOver, ben.thisStateMachine.GetCurrentState() is Idle);
    }

    [Fact]
    public void The_cook_goes_before_a_worker_on_his_way_and_waits_for_one_who_has_begun()
    {
        grill.SetCount(1);
        Worker ben = Standing(table.Object.Position + new Vector3(0, 0, 3));
        RunUntil(() => grill.Output.Claim.Owner == ben);
        StandAt(grill);
        // Ben has claimed the burger but not arrived, so the cook gets it at once and the claim is
        // released.
        RunUntil(() => Cook.GetItems.Count == 1 && grill.Output.Claim.Owner == null, seconds: 0.5f);

        Cook.ThisAgent.Warp(table.Object.Position);
        Game.ZoneWorkerMaxCountLevel[0] = 4;
        grill.SetCount(6);
        RunUntil(() => grill.Output.Claim.IsWorkerHere, seconds: 20);
        StandAt(grill);
        RunUntil(() => Cook.GetItems.Count == 2);
        // This time Ben had begun: of six burgers he takes five, and the cook gets the last one on
        // top of the one he already held.
        Assert.Equal(5, ben.Hands.Count + Burgers.CountForData);
    }

    [Fact]
    public void A_cook_who_stands_at_the_grill_with_cups_holds_nobody_up()
    {
        // With a cup in his hands the cook takes no burgers, so his standing there must not keep
        // the worker from the grill.
        Carry(ItemType.EmptyCup, 1);
        StandAt(grill);
        GameLoop.RunSeconds(0.3f);
        grill.SetCount(1);
        Standing(grill.PickupPoint + Vector3.UnitX);
        RunUntil(() => grill.Ingredients.Count == 0, seconds: 5);
    }

    [Fact]
    public void Whoever_is_put_away_at_any_moment_leaves_no_claim_and_no_burger_behind()
    {
        Game.ZoneWorkerMaxCountLevel[0] = 3;
        Worker ben = Standing(grill.PickupPoint);
        // Steps of seven frames, from 1 to 197, cut the worker off at many different points
        // between grill and counter.
        for (int frames = 1; frames < 200; frames += 7)
        {
            grill.SetCount(6);
            ben.ThisAgent.Warp(grill.PickupPoint);
            RunFrames(frames);
            ben.RemovesStoreWork();
            GameLoop.RunSeconds(0.5f);

            Assert.All([grill.Output.Claim, Burgers.Claim], static claim => Assert.Equal((null, false), (claim.Owner, claim.IsBusy)));
            // Burgers in use must all lie on the grill or the counter, so those he was carrying
            // have gone back to the pool.
            Assert.Equal(grill.Output.Count + Burgers.Count, Singletons.objectPoolManager.UsedCount(ItemType.Burger1));
            ben.AddStoreWork();
        }

        // Proves that some rounds got as far as the counter, so that laying down was interrupted
        // or finished too.
        Assert.NotEqual(0, Burgers.Count);
    }

    [Fact]
    public void A_worker_whose_load_fits_nowhere_still_gets_to_the_dirty_table()
    {
        grill.SetCount(2);
        Worker ben = Standing(grill.PickupPoint);
        RunUntil(() => ben.GetItems.Count > 0);
        Burgers.Fill(50);
        table.SetGarbageCount(2);

        RunUntil(() => table.garbage == null, seconds: 40);
        GameLoop.RunSeconds(20);
        // He took one of the two burgers and got rid of it to clean. The other stays on the grill,
        // as the full counter gives no reason to fetch it.
        Assert.Equal(1, grill.Output.Count);
    }

    [Fact]
    public void A_worker_whose_load_fits_nowhere_holds_it_while_nothing_else_waits()
    {
        grill.SetCount(1);
        Worker ben = Standing(grill.PickupPoint);
        RunUntil(() => ben.GetItems.Count > 0);
        Burgers.Fill(50);

        GameLoop.RunSeconds(20);
        Assert.Single(ben.GetItems);
    }

    [Fact]
    public void A_worker_leaves_a_counter_to_the_one_who_has_set_out_for_it_but_not_for_ever_and_bins_nothing_meanwhile()
    {
        grill.SetCount(1);
        Worker ben = Standing(grill.PickupPoint);
        using Claim.Reservation dawdler = Burgers.Claim.Reserve(grill);
        RunUntil(() => ben.GetItems.Count > 0, seconds: 10);
        table.SetGarbageCount(2);

        GameLoop.RunSeconds(10);
        Assert.Equal(0, Burgers.Count);
        // There was one burger and the grill is off, so one on the counter also shows that it was
        // not binned for the sake of the dirty table.
        RunUntil(() => Burgers.Count == 1, seconds: 15);
    }

    [Fact]
    public void Hired_workers_come_back_after_a_restart_at_their_level_and_with_their_faces()
    {
        using var folder = new Save.SaveFolder();
        Begin(folder.Path, "AB_DRAW=0");
        PersonLook[] faces = [.. Hire(5).Select(static worker => worker.Skin!.Look)];
        // Five is the most the zone takes; a further hire returns null.
        Assert.Null(Crew.Hire(Zone.Zone_1));
        Crew.RaiseSpeed(Zone.Zone_1);
        GameLoop.Quit();

        Begin(folder.Path, "AB_DRAW=0");

        Assert.Equal(faces, Game.CurStage.WorkersAtWork.Select(static worker => worker.Skin!.Look));
        // One raise before quitting means the entry at index 1 of the speeds.
        Assert.All(Game.CurStage.WorkersAtWork, static worker => Assert.Equal(Game.CurStage.WorkerDatas[0].WorkerData!.MoveSpeed[1], worker.ThisAgent.Speed));
    }

    /// <summary>A worker who is there at once, and does not wave.</summary>
    static Worker Standing(Vector3 place)
    {
        // Picks somebody not yet at work and throws if all are. The place is set before work
        // starts, so that he begins from there.
        Worker worker = Game.CurStage.ZoneWorkers[0].workers.First(static worker => !worker.IsLive);
        worker.Object.Position = place;
        worker.StartWork();
        return worker;
    }
}
