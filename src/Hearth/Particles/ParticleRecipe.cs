namespace Hearth;

/// <summary>How an effect looks: written once, shared by all systems that play it. Lengths are in metres, times in seconds.</summary>
public sealed record ParticleRecipe
{
    /// <summary>How many come at once, at the start.</summary>
    public int Burst { get; init; }

    /// <summary>How many come each second.</summary>
    public float Rate { get; init; }

    /// <summary>How long new ones come; without end when <see cref="Loops"/>.</summary>
    public float Seconds { get; init; } = 1;

    public bool Loops { get; init; }

    public ParticleSource Source { get; init; }

    /// <summary>The middle of the source, seen from the system.</summary>
    public Vector3 SourcePlace { get; init; }

    public Vector3 SourceSize { get; init; }

    public Vector3 Direction { get; init; } = Vector3.UnitY;

    /// <summary>How far, in degrees, a particle may set off beside the direction.</summary>
    public float Fan { get; init; }

    public Spread Speed { get; init; } = 1;

    public Spread Life { get; init; } = 1;

    public Spread Size { get; init; } = 0.1f;

    /// <summary>Metres a second, each second, downwards; below 0 it rises.</summary>
    public float Gravity { get; init; }

    /// <summary>The share of its speed that air takes from a particle each second.</summary>
    public float Drag { get; init; }

    /// <summary>Width of a sideways sway, as of a falling leaf.</summary>
    public float Sway { get; init; }

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; init; }

    /// <summary>Each particle picks one.</summary>
    public IReadOnlyList<Color> Colors { get; init; } = [Color.White];

    public Curve? SizeOverLife { get; init; }

    public Curve? AlphaOverLife { get; init; }

    /// <summary>The path of the mesh that each particle is, one metre large; it tumbles through space.</summary>
    public string? Mesh { get; init; }

    /// <summary>How far meshes shine by themselves, from 0 to 1.</summary>
    public float Glow { get; init; }

    /// <summary>The path of the picture that each particle is; it always faces the camera.</summary>
    public string? Picture { get; init; }

    /// <summary>Particles go along with the system's object instead of staying where they came out.</summary>
    public bool StaysWithObject { get; init; }

    /// <summary>Plays on while the game's time stands still.</summary>
    public bool IsRealTime { get; init; }

    internal float ThrowSeconds => Rate > 0 ? Seconds : 0;

    internal float TotalSeconds => Loops ? Seconds : ThrowSeconds + Life.To;
}
