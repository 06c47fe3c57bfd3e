using System.Numerics;

namespace Hearth;

/// <summary>Walks the canvases in the order in which they are seen.</summary>
static class CanvasWalk
{
    internal static SceneObject? TopmostAt(Vector2 point) => null;

    /// <summary>Whether the groups above let a control work.</summary>
    internal static bool IsInteractable(SceneObject control)
    {
        for (SceneObject? above = control; above != null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is not { } group)
                continue;
            if (!group.Interactable)
                return false;
            if (group.IgnoresGroupsAbove)
                return true;
        }

        return true;
    }
}
