using Vantrel.Core;

namespace Brisolo;

/// <summary>Calls that come later, even when the caller has left the scene by then.</summary>
public static class Delayed
{
    public static void Call(float seconds, Action action) => App.Coroutine(WaitAndCall(seconds, action));

    static async Steps WaitAndCall(float seconds, Action action)
    {
        await Yielders.WaitForSeconds(seconds);
        action();
    }
}
