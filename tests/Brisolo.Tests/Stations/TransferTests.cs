/*
 * Tests the two rules that moving items rests on: a stack never promises more room than it has,
 * and a claim is freed however its holder stops. Ben and Eve are bare components that run the
 * routines and compete for the same stack or claim. Transfers are checked while items are still in
 * the air, since that is when room and counts could go wrong.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

public class TransferTests
{
    readonly Component ben;
    readonly Component eve;

    public TransferTests()
    {
        Open();
        (ben, eve) = (new SceneObject("Ben").Add<Somebody>(), new SceneObject("Eve").Add<Somebody>());
    }

    [Fact]
    public void Two_who_fill_one_stack_at_once_never_overfill_it_and_lose_nothing()
    {
        (FoodStack left, FoodStack right, FoodStack middle) = (Stack(holds: 9, room: 9), Stack(holds: 9, room: 9), Stack(holds: 0, room: 7));

        // Eighteen burgers compete for seven places.
        ben.StartRoutine(Transfer.All(left, middle, ItemRun.OfWorker()));
        eve.StartRoutine(Transfer.All(right, middle, ItemRun.OfWorker()));
        for (int frame = 0; frame < 60; frame++)
        {
            GameLoop.RunFrame();
            // CountForData has to include items on their way, or the sum would drop below 18 while
            // one is flying.
            Assert.Equal(18, left.CountForData + right.CountForData + middle.CountForData);
        }

        Assert.Equal(7, middle.Count);
    }

    [Fact]
    public void An_item_that_the_pool_takes_out_of_the_air_frees_its_room()
    {
        FoodStack stack = Stack(holds: 0, room: 1);
        Assert.True(Transfer.One(Stack(holds: 1, room: 1), stack));
        // The burger has not landed yet, but its place is already taken.
        Assert.False(stack.HasRoom);

        Singletons.objectPoolManager.PushAll();

        Assert.True(stack.HasRoom);
    }

    [Theory]
    [InlineData("ends")]
    [InlineData("is stopped")]
    [InlineData("is switched off")]
    [InlineData("is destroyed")]
    public void A_claim_is_released_however_its_routine_ends(string how)
    {
        var claim = new Claim();
        Routine job = ben.StartRoutine(Work(claim, ben));
        // No frame has run yet: StartRoutine carries the routine to its first wait, so the claim
        // is held at once.
        Assert.Equal((ben, true), (claim.Owner, claim.IsWorkerHere));

        // The first case outlasts the one-second pause; the other three break it off in the
        // middle.
        Action end = how switch
        {
            "ends" => () => GameLoop.RunSeconds(2),
            "is stopped" => job.Stop,
            "is switched off" => () => ben.Object.Active = false,
            _ => ben.Destroy,
        };
        end();

        Assert.Equal((null, false), (claim.Owner, claim.IsBusy));
    }

    [Fact]
    public void Whoever_lost_a_job_does_not_release_it_for_the_one_who_took_it()
    {
        var claim = new Claim();
        Claim.Reservation first = claim.Reserve(ben);
        // Eve takes the claim over without waiting for Ben, whose reservation is then merely
        // marked as lost.
        claim.Reserve(eve);

        Assert.True(first.IsLost);
        first.Dispose();
        Assert.Equal(eve, claim.Owner);
    }

    /// <summary>
    /// The using declaration gives the claim back when the routine is ended early as well as when
    /// it finishes.
    /// </summary>
    static async Steps Work(Claim claim, Component who)
    {
        using Claim.Reservation mine = claim.Reserve(who);
        await claim.Do(who, Pause());
    }

    static async Steps Pause()
    {
        await Wait.Seconds(1);
    }

    static FoodStack Stack(int holds, int room)
    {
        var stack = new FoodStack(ItemType.Burger1, room) { Place = new SceneObject("Stack") };
        stack.Fill(holds);
        return stack;
    }

    /// <summary>
    /// A component that is not the player counts as a worker for a claim, so an empty one will do.
    /// </summary>
    sealed class Somebody : Component;
}
