namespace Brisolo.Content;

/// <summary>Builds one kind of station wherever a plan names it. All its coordinates are the station's own.</summary>
abstract class StationBuilder
{
    public abstract StationPlaces PlacesOf(StationPlan plan);

    /// <summary>Makes the scene objects, and adds the station at the end of its list in the zone or the stage.</summary>
    public abstract void Build(Site site);

    /// <summary>The pictures on an upgrade pad whose next grade hires a worker.</summary>
    protected static UpgradeSprite Hires => Gains("IconEmploy");

    /// <summary>The pictures on an upgrade pad.</summary>
    protected static UpgradeSprite Gains(string first, string second = "IconArrowUp") => new(Pictures.Get(first), Pictures.Get(second));
}
