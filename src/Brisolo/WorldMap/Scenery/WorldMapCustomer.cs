/*
 * Walks a pooled customer through one visit to a miniature restaurant. MoveTotargetStage enters it
 * in the store's list and starts WaitStage, which queues, goes in, comes out and ends in GoHome.
 * The store calls GoHome too, to cut visits short when it is disabled.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>Somebody on the map who queues before a restaurant, goes in, and walks off again.</summary>
sealed class WorldMapCustomer : Component
{
    const float Speed = 1.7f;               // metres a second
    const float TurnRate = 12;              // per second
    const float SecondsAtHead = 2;
    const float SecondsInside = 0.6f;
    const float FadeSeconds = 0.25f;

    static readonly float[] Sizes = [0.7f, 0.78f, 0.86f];

    MapStore targetStage = null!;

    Animator Animator => Object.Get<Animator>()!;

    internal static void Define() => PoolTemplate.Define(WorldMapCustomerType.Customer, static parent =>
    {
        var body = new SceneObject("WorldMapCustomer", parent);
        People.Add(body, Wardrobe.Guest());
        return body.Add<WorldMapCustomer>().Object;
    }, initCount: 0);

    internal void MoveTotargetStage(MapStore store)
    {
        targetStage = store;
        store.customerList.Add(this);
        Object.Position = store.Object.ToWorld(MapPlan.Arrival);
        // Set anew for each visit, because the last one may have shrunk this pooled object to
        // 0.01.
        Object.LocalScale = new Vector3(Dice.Pick(Sizes));
        Object.PopUp(FadeSeconds);
        StartRoutine(WaitStage());
    }

    internal void GoHome()
    {
        targetStage.waitCustomerList.Remove(this);
        targetStage.customerList.Remove(this);
        // The lists are cleared first, so they let go of the customer even when its object is gone
        // or inactive.
        if (!Object.Exists() || !Object.Active)
            return;
        Tweens.Kill(Object);
        objectPoolManager?.PushToPool(WorldMapCustomerType.Customer, Object);
    }

    async Steps WaitStage()
    {
        List<WorldMapCustomer> queue = targetStage.waitCustomerList;
        queue.Add(this);
        // Starting at -1 makes the first pass walk at once. Someone third in line goes to
        // Queue[2], then waits for his index to change; if two leave during a walk, he goes
        // straight on to Queue[0], where the loop ends.
        for (int waitIndex = -1; waitIndex != 0;)
        {
            while (queue.IndexOf(this) == waitIndex)
                await Wait.NextFrame;
            waitIndex = queue.IndexOf(this);
            await WalkTo(MapPlan.Queue[waitIndex]);
        }

        await Yielders.WaitForSeconds(SecondsAtHead);
        queue.Remove(this);
        // Counted until he is out again, so the door stays open while he is inside.
        targetStage.Door.triggerEnterCount++;
        await WalkTo(MapPlan.Inside);
        await Yielders.WaitForSeconds(SecondsInside);
        await WalkTo(MapPlan.BesideQueue);
        targetStage.Door.triggerEnterCount--;
        await WalkTo(MapPlan.Departure);
        Object.TweenScale(0.01f, FadeSeconds);
        await Yielders.WaitForSeconds(FadeSeconds);
        GoHome();
    }

    async Steps WalkTo(Vector3 spot)
    {
        Vector3 goal = targetStage.Object.ToWorld(spot);
        Animator.SetBool("Run", true);
        // Stops within one frame's step of the goal without snapping to it, so Normalize never
        // gets a zero vector.
        while (goal - Object.Position is var way && way.Length() > Speed * Clock.Delta)
        {
            Object.Position += Vector3.Normalize(way) * Speed * Clock.Delta;
            Object.Rotation = Quaternion.Slerp(Object.Rotation, Turns.LookAlong(way), Math.Min(1, TurnRate * Clock.Delta));
            await Wait.NextFrame;
        }

        Animator.SetBool("Run", false);
    }
}
