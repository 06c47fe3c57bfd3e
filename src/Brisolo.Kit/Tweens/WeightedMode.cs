namespace Vantrel.Util;

/// <summary>On which sides of its samples a curve may have a corner. On the others it runs level there.</summary>
[Flags]
public enum WeightedMode
{
    None = 0,
    In = 1,
    Out = 2,
    Both = In | Out,
}
