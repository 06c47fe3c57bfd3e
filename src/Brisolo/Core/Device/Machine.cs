namespace Brisolo;

/// <summary>What the game knows of the computer, to go easy on weak ones.</summary>
static class Machine
{
    const float BytesPerGigabyte = 1024f * 1024 * 1024;

    internal static float MemoryGigabytes { get; } = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / BytesPerGigabyte;
}
