namespace Brisolo.Content;

/// <summary>Builds what taps, toilets and parking spaces share: the cook's floor, and the sign that calls him there.</summary>
static class ServicePointBuilder
{
    const float BalloonSize = 62;           // canvas pixels
    const float IconSize = 48;
    const float LineLength = 4;             // metres

    // Narrow, so that he never stands at two points at once.
    static readonly Vector3 Reach = new(0.45f, 1, 0.9f);

    /// <param name="floor">Where one stands, in the amenity's coordinates.</param>
    /// <param name="signPlace">Where the sign hops, likewise.</param>
    public static TPoint AddPoint<TPoint>(this Amenity amenity, string name, Vector3 floor, Vector3 signPlace, string icon, Action<TPoint> fill)
        where TPoint : ServicePoint, new()
    {
        var thing = new SceneObject($"{amenity.Object.Name}{name}{amenity.Points.Length + 1}", amenity.Object) { LocalPosition = floor };
        thing.Add<BoxVolume>(spot => (spot.Center, spot.Size) = (new Vector3(0, Reach.Y / 2, 0), Reach));
        TPoint point = thing.Add<TPoint>(point =>
        {
            (point.amenity, point.sign) = (amenity, AddSign(thing, signPlace - floor, icon));
            fill(point);
        });
        amenity.Points = [.. amenity.Points, point];
        return point;
    }

    /// <summary>The way of a line that runs straight back from the middle of a station's front.</summary>
    public static Vector3[] LineBefore(StationPlan station, float front) =>
        [station.OnStage(new Place(0, front + LineLength)).Position, station.OnStage(new Place(0, front)).Position];

    static SceneObject AddSign(SceneObject floor, Vector3 place, string icon)
    {
        var sign = new SceneObject("Sign", floor, active: false);
        SellBoardLook.AddTo(new SceneObject("Board", sign));
        SceneObject canvas = new SceneObject("Call", sign) { LocalPosition = place }.AddWorldCanvas("Canvas", default);
        canvas.AddBalloon(BalloonSize, BalloonSize).Object.AddPicture("Icon", icon, IconSize);
        canvas.Add<Animator>(animator => animator.Graph = FullMarker.Hopping);
        return sign;
    }
}
