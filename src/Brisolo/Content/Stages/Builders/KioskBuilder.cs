namespace Brisolo.Content;

/// <summary>The kiosk. It stands with its back to the house, and is stocked from inside, over the low wall, or from its front.</summary>
sealed class KioskBuilder : SelfServiceBuilder
{
    const float Shelf = 0.95f;              // metres, as all of these
    const float ShelfBack = -0.55f;
    const float Screen = 0.85f;             // from the middle
    const float Guest = 1.15f;

    static readonly Vector3[][] Foods = [[new(0, Shelf, ShelfBack)], [new(-0.45f, Shelf, ShelfBack), new(0.45f, Shelf, ShelfBack)]];
    static readonly Vector3 Behind = new(0, 0.5f, -2.2f);
    static readonly Vector3 Before = new(0, 0.5f, 1);
    static readonly Vector3 Reach = new(2.2f, 1, 0.6f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(2.4f, 1.4f)
    {
        Pile = new(-2, 1.9f),
        QueueFront = new(-Screen, 0, Guest),
        SecondQueueFront = new(Screen, 0, Guest),
    };

    public override void Build(Site site) => site.Stage.kioskArea = site.AddPad<KioskArea>(pad =>
    {
        pad.kiosk = AddStation<Kiosk>(site, pad.Object, Foods, kiosk => kiosk.storages =
        [
            PostBuilder.AddFloor<StorageZone>(kiosk.Object, site.Name + "Storage", Behind, Reach),
            PostBuilder.AddFloor<StorageZone>(kiosk.Object, site.Name + "Front", Before, Reach),
        ]);
        return pad.kiosk.Object;
    });
}
