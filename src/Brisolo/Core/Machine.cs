namespace Brisolo;

/// <summary>The computer that the game runs on, as far as the game goes easy on it.</summary>
static class Machine
{
    const float BytesPerGigabyte = 1024f * 1024 * 1024;

    internal static float MemoryGigabytes { get; } = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / BytesPerGigabyte;
}
