namespace Brisolo;

/// <summary>Large orders by phone. Nobody calls yet.</summary>
public static class PhoneOrderManager
{
    /// <summary>What a party eats, if there were no tables at all.</summary>
    public const int MENU_COUNT = 100;

    public static bool IsOpen { get; private set; }

    public static void Open(bool isLoadReward) => IsOpen = true;

    public static void Close() => IsOpen = false;
}
