using System.Runtime.CompilerServices;
using Vantrel.Util;

namespace Vantrel.Core;

/// <summary>Timed work for those who have no component of their own, or must outlive the scene.</summary>
public sealed partial class App
{
    public static Routine Coroutine(Steps routine, [CallerArgumentExpression(nameof(routine))] string name = "") =>
        singleton!.StartRoutine(routine, name);

    public static void CancelCoroutine(Routine? routine) => routine?.Stop();

    /// <summary>Stops what runs in the slot and starts something else there, or nothing.</summary>
    public static void SwapCoroutine(ref Routine? slot, Steps? routine, [CallerArgumentExpression(nameof(routine))] string name = "") =>
        singleton!.SwapCoroutine(ref slot, routine, name);

    public static void ReleaseCoroutine(ref Routine? slot) => singleton!.ReleaseCoroutine(ref slot);
}
