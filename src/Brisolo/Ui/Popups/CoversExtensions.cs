namespace Brisolo;

public static class CoversExtensions
{
    /// <summary>For every frame: HasFlag allocates until .NET has found time to optimise its caller.</summary>
    public static bool Has(this Covers covers, Covers part) => (covers & part) == part;
}
