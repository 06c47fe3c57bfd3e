namespace Brisolo;

/// <summary>All plots around a restaurant, in the order in which they open.</summary>
public sealed class DistrictController : Component
{
    public DistrictArea[] DistrictAreas = [];
    public DistrictArea[] SpecialDistrictAreas = [];

    public DistrictArea[] TotalDistrictAreas => field ??= [.. DistrictAreas, .. SpecialDistrictAreas];

    /// <summary>Puts a plot up for sale, and tells where to look at it.</summary>
    public void Open(bool isSpecial, int index, out SceneObject? focusTransform)
    {
        DistrictArea? plot = PlotAt(isSpecial, index);
        plot?.Unlock();
        focusTransform = plot?.thisTransform;
    }

    public bool IsExpand(bool isSpecial, int index) => PlotAt(isSpecial, index)?.thisState == EDistrictAreaState.Expand;

    DistrictArea? PlotAt(bool isSpecial, int index) => (isSpecial ? SpecialDistrictAreas : DistrictAreas).ElementAtOrDefault(index);
}
