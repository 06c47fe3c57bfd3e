namespace Brisolo;

/// <summary>All plots around a restaurant, in the order in which they open.</summary>
public sealed class DistrictController : Component
{
    public DistrictArea[] DistrictAreas = [];
    public DistrictArea[] SpecialDistrictAreas = [];

    public DistrictArea[] TotalDistrictAreas => field ??= [.. DistrictAreas, .. SpecialDistrictAreas];
}
