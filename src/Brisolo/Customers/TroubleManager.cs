namespace Brisolo;

/// <summary>Customers who make trouble. They may come once a star level has brought them; how they behave is not written yet.</summary>
public static class TroubleManager
{
    public static bool IsAppearing { get; private set; }

    public static void AppearTrouble(bool isLoadReward) => IsAppearing = true;

    public static void DisAppearTrouble() => IsAppearing = false;
}
