namespace Brisolo.Content;

/// <summary>Land for sale. The scenery has its two looks, "Plot1Closed" and "Plot1Open"; the pad lies outside its fence.</summary>
/// <param name="isPaidInFront">Otherwise it is paid from its side, on the plot before it.</param>
/// <param name="padAhead">How far that is from the middle line: clear of a station at the back of the plot before it.</param>
/// <param name="isSpecial">It opens with the star level that promises room to grow. In the first restaurant the estate agent comes to sell it.</param>
sealed class PlotBuilder(bool isPaidInFront = false, float padAhead = 1, bool isSpecial = false) : StationBuilder
{
    const float PadFromFence = 1.2f;        // metres

    public override StationPlaces PlacesOf(StationPlan plan) => new(plan.Size.Width, plan.Size.Depth)
    {
        Pad = isPaidInFront ? new(0, (plan.Size.Depth / 2) + PadFromFence, 0, 2, 2) : new(-(plan.Size.Width / 2) - PadFromFence, padAhead, 0, 2, 2),
        IsLand = true,
    };

    public override void Build(Site site)
    {
        DistrictController land = site.Stage.DistrictController ??= site.Stage.Object.Add<DistrictController>();
        DistrictArea pad = site.AddRoot(site.Name + "Pad").Add<DistrictArea>(plot =>
        {
            PadBuilder.Dress(plot);
            plot._upgradableObjectDataKey = site.Key;
            plot.ClosedLand = site.Section(site.Name + "Closed");
            plot.Opened = site.Section(site.Name + "Open");
            AppearLook.AddToLand(plot.Opened);
            plot.UnlockObject = plot.costObject;
            plot.GO_Lock = PadBuilder.AddSign(plot.thisTransform, "Level", "IconStar");
            plot.TMP_Condition_Level = PadBuilder.AddNumber(plot.GO_Lock);
        });
        if (isSpecial)
            land.SpecialDistrictAreas = [.. land.SpecialDistrictAreas, pad];
        else
            land.DistrictAreas = [.. land.DistrictAreas, pad];
    }
}
