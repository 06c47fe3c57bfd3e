namespace Brisolo;

/// <summary>Little scenes in which somebody arrives. None is written yet: what follows them happens at once.</summary>
public static class DirectionManager
{
    public static void Play(Action endAction) => endAction();
}
