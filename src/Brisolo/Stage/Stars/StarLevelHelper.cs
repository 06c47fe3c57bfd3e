namespace Brisolo;

/// <summary>Tells the star level what the player has earned, and where.</summary>
public static class StarLevelHelper
{
    /// <summary>So many stars more, and the place from which they fly. None at all is a moment to count those that came before.</summary>
    public static event Action<int, Vector3>? Acquired;

    public static void AcquireExp(int value, Vector3 position) => Acquired?.Invoke(value, position);
}
