namespace Brisolo.Content;

/// <summary>
/// A place in a plan with coordinates of its own: its front looks along +z. A module is a method that is called on a lot,
/// and brings its stations, floor and scenery in these coordinates.
/// </summary>
public sealed class Lot
{
    readonly Place origin;

    internal Lot(Blueprint plan, Zone zone, Place origin) => (Plan, Zone, this.origin) = (plan, zone, origin);

    public Zone Zone { get; }

    public float Facing => origin.Facing;

    /// <summary>Which way it looks on the screen, however the restaurant is turned.</summary>
    internal float FacingOnScreen => (Facing - Plan.Origin.Facing + 360) % 360;

    public Theme Theme => Plan.Theme;

    internal Blueprint Plan { get; }

    internal Place Place => origin;

    /// <summary>Another place, given in this one's coordinates.</summary>
    public Lot At(float x, float z, float facing = 0)
    {
        (float stageX, float stageZ) = OnStage(x, z);
        return new(Plan, Zone, new Place(stageX, stageZ, (Facing + facing + 360) % 360));
    }

    /// <summary>Puts one station here; see <see cref="StationBuilders"/> for the names.</summary>
    public void Put(string name) => Plan.Add(Station(name), Zone);

    /// <summary>Lets everybody walk on a rectangle.</summary>
    public void Walk(float fromX, float fromZ, float toX, float toZ) => Plan.Walkable.Add(OnStage(new WalkArea(fromX, fromZ, toX, toZ)));

    /// <summary>Adds scenery in this lot's coordinates. That of the second zone appears when the zone is opened.</summary>
    public void Decorate(Action<Scenery> build) => Decorate(Zone == Zone.Zone_1 ? "Grounds" : "Zone2Open", build);

    /// <summary>The same in a section that the game shows and hides, such as "Plot1Open".</summary>
    public void Decorate(string section, Action<Scenery> build) => Plan.Decorate(section, put => build(put.At(origin)));

    /// <summary>Whether no station, pad or way needs the floor around a point. Ask while decorating: by then all is laid out.</summary>
    public bool IsFree(float x, float z, float radius) => Plan.IsFree(OnStage(x, z), radius);

    internal StationPlan Station(string name) => new(name, origin.X, origin.Z, Facing);

    internal (float X, float Z) OnStage(float x, float z) => Rounded(origin.Position + Vector3.Transform(new Vector3(x, 0, z), origin.Rotation));

    internal (float X, float Z) Own((float X, float Z) point) =>
        Rounded(Vector3.Transform(new Vector3(point.X, 0, point.Z) - origin.Position, Quaternion.Inverse(origin.Rotation)));

    internal WalkArea OnStage(WalkArea own) => WalkArea.Around([OnStage(own.FromX, own.FromZ), OnStage(own.ToX, own.ToZ)]);

    // To millimetres, so that the legs of a way run exactly along x or z.
    static (float X, float Z) Rounded(Vector3 point) => (MathF.Round(point.X * 1000) / 1000, MathF.Round(point.Z * 1000) / 1000);
}
