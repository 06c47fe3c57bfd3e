namespace Brisolo;

/// <summary>Large orders by phone. Nobody calls yet.</summary>
public static class PhoneOrderManager
{
    public static bool IsOpen { get; private set; }

    public static void Open(bool isLoadReward) => IsOpen = true;

    public static void Close() => IsOpen = false;
}
