namespace Hearth;

/// <summary>Fades everything below its object together, and decides whether any of it can be used.</summary>
public sealed class CanvasGroup : Component, IFading
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the controls below work. Those that don't still take the press.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether anything below can be hit at all: without it a press goes through to what lies behind.</summary>
    public bool BlocksPresses { get; set; } = true;

    /// <summary>Whether groups further up have no say here.</summary>
    public bool IgnoresGroupsAbove { get; set; }

    /// <summary>Whether the groups above a control let it work.</summary>
    internal static bool Lets(SceneObject control)
    {
        for (SceneObject? above = control; above != null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is not { Enabled: true } group)
                continue;
            if (!group.Interactable)
                return false;
            if (group.IgnoresGroupsAbove)
                return true;
        }

        return true;
    }
}
