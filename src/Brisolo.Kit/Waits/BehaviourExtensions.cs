using System.Runtime.CompilerServices;

namespace Vantrel.Util;

/// <summary>Keeps at most one routine running in a field of a component.</summary>
public static class BehaviourExtensions
{
    public static void ReleaseCoroutine(this Component component, ref Routine? slot)
    {
        if (slot != null)
            component.StopRoutine(slot);
        slot = null;
    }

    /// <summary>Stops the slot's routine and starts another in its place, if one is given.</summary>
    public static void SwapCoroutine(
        this Component component, ref Routine? slot, Steps? routine, [CallerArgumentExpression(nameof(routine))] string name = "")
    {
        component.ReleaseCoroutine(ref slot);
        if (routine is { } steps)
            slot = component.StartRoutine(steps, name);
    }
}
