/*
 * Keeps one view in a static property; mounting another simply replaces it, and unmounting clears
 * it only if that view is still the mounted one.
 */
namespace Vantrel.UIv2;

/// <summary>Remembers one view as the mounted one.</summary>
public static class AssignHelper
{
    public static IClickEventable? MountedScript { get; private set; }

    public static bool MountUI(IClickEventable? script)
    {
        // A destroyed component is not null, hence the second test; a refusal leaves the earlier
        // view mounted.
        if (script is null or Component { IsDestroyed: true })
        {
            Log.Error("[Vantrel.UIv2.AssignHelper.MountUI] UI 가 null 이거나 gameobject 가 null 입니다.");
            return false;
        }

        MountedScript = script;
        return true;
    }

    public static void UnmountUI(IClickEventable? script)
    {
        if (MountedScript == script)
            Reset();
    }

    internal static void Reset() => MountedScript = null;
}
