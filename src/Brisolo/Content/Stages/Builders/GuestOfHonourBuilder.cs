namespace Brisolo.Content;

/// <summary>Where the guest of honour will stand. He has no pad and saves nothing, so he may be added to a plan anywhere.</summary>
sealed class GuestOfHonourBuilder : StationBuilder
{
    const float Room = 0.7f;                // metres
    const float HalfToCamera = 270;         // degrees; seen from the front, his tray would hide him

    static readonly PersonLook Look = new()
    {
        Body = "SuitTrousers",
        Hair = "Short",
        Hat = "Crown",
        Face = "Moustache",
        Back = "Cape",
        Top = Trimmings.Velvet,
        Bottom = Palette.White,
        Trim = Palette.Gold,
        HairColor = Palette.White,
        Shoes = Palette.Gold,
    };

    public override StationPlaces PlacesOf(StationPlan plan) => new(Room, Room);

    public override void Build(Site site)
    {
        SceneObject place = site.AddRoot(site.Name + "Place");
        (place.Active, place.Angles) = (true, new Vector3(0, HalfToCamera + site.Layout.Turn, 0));
        var body = new SceneObject(site.Name, place, active: false);
        body.Add<NavAgent>(feet => feet.IsStopped = true);
        People.Add(body, Look);
        place.Add<GuestOfHonour>(host => host.Guest = body.Add<CustomerVVIP>());
    }
}
