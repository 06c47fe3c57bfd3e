/*
 * Counts who is in the trigger volume: each arrival sets the flag that swings the leaves away from
 * him, and both flags fall once the count is back at zero.
 */
namespace Brisolo;

/// <summary>A swing door. It opens away from whoever comes, and closes behind the last.</summary>
public sealed class Door : Component
{
    const string ForwardLeaves = "Open";
    const string BackwardLeaves = "OutOpen";

    int triggerEnterCount;

    public Animator doorAnimator = null!;

    protected override void OnTriggerEnter(Volume other)
    {
        // Above zero he stands on the side that Forward points to.
        bool isBefore = Vector3.Dot(other.Object.Position - Object.Position, Object.Forward) > 0;
        doorAnimator.SetBool(isBefore ? BackwardLeaves : ForwardLeaves, true);
        triggerEnterCount++;
    }

    protected override void OnTriggerLeave(Volume other)
    {
        // Disabling zeroes the count; a leave after that would make it -1, and the door would then
        // close on the second of two visitors.
        triggerEnterCount = Math.Max(0, triggerEnterCount - 1);
        if (triggerEnterCount > 0)
            return;
        doorAnimator.SetBool(ForwardLeaves, false);
        doorAnimator.SetBool(BackwardLeaves, false);
    }

    protected override void OnDisable() => triggerEnterCount = 0;
}
