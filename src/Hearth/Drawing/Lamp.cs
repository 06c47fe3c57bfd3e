namespace Hearth;

/// <summary>
/// Lights the floor below it and all that stands there, without shadows. Its light is laid out when it is switched on,
/// and stays there; only its halo moves with it.
/// </summary>
public sealed class Lamp : Component
{
    public static LiveSet<Lamp> Live { get; } = new();

    /// <summary>Changes whenever a lamp goes on or off.</summary>
    public static int Version { get; private set; }

    /// <summary>White is the most that all lamps together can give: more than the sun.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Metres over which its light fades away.</summary>
    public float Reach { get; set; }

    /// <summary>A room's lamp lights a whole rectangle evenly: its size along the object's x and z.</summary>
    public Vector2 Room { get; set; }

    /// <summary>The radius of the shimmer in the air around it, in metres.</summary>
    public float Halo { get; set; }

    protected override void OnEnable()
    {
        Live.Add(this);
        Version++;
    }

    protected override void OnDisable()
    {
        Live.Remove(this);
        Version++;
    }
}
