/*
 * Takes a visitor from the pool, walks him to a place and hands him back. Enter has to come first,
 * as it notes the type that WalkOut needs to return him to the right pool. Move lasts until he has
 * arrived; Leave only starts the way out and returns at once.
 */
namespace Brisolo;

/// <summary>Somebody who comes only for his scene, with a folder under his arm.</summary>
public sealed class DirectionCharacter : Component
{
    const float TalkingDistance = 1;        // metres
    const float LongestWalk = 20;           // seconds; then he speaks from where he is

    DirectionCharacterType type;

    public static DirectionCharacter Enter(DirectionCharacterType type, Vector3 place)
    {
        DirectionCharacter character = objectPoolManager.PopFromPool(type, place).Get<DirectionCharacter>()!;
        character.type = type;
        return character;
    }

    public async Steps Move(Vector3 target)
    {
        NavAgent feet = Object.Get<NavAgent>()!;
        Animator animator = Object.Get<Animator>()!;
        feet.Enabled = true;
        feet.SetDestination(target);
        animator.SetBool("Run", true);
        animator.SetFloat("Carry", 1);
        // While the path is still pending the remaining distance does not count, or he might stop
        // before setting off.
        for (float passed = 0; passed < LongestWalk && feet is not { PathPending: false, RemainingDistance: < TalkingDistance }; passed += Clock.Delta)
            await Wait.NextFrame;
        feet.Enabled = false;
        animator.SetBool("Run", false);
    }

    public void Leave(Vector3 exit) => StartRoutine(WalkOut(exit));

    async Steps WalkOut(Vector3 exit)
    {
        Routine walk = StartRoutine(Move(exit));
        // Whichever comes first ends the wait: the walk is over, or nobody can see him any more.
        await Wait.While(() => !walk.IsDone && CustomerSpawner.IsSeen(Object.Position));
        objectPoolManager.PushToPool(type, Object);
    }
}
