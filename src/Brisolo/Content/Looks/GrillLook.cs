namespace Brisolo.Content;

/// <summary>How the grills move: patties hop, the turner slides under them, the fan spins. "On" sets it going.</summary>
public static class GrillLook
{
    internal const int FirstRow = 1;
    internal const int Turner = 3;
    internal const int Fan = 4;
}
