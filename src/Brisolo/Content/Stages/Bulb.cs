namespace Brisolo.Content;

/// <summary>Where a <see cref="Prop"/> shines; see <see cref="Lamp"/>. One that moves has only a halo, and no reach.</summary>
public readonly record struct Bulb(Vector3 Place, Color Color, float Reach, float Halo = 0)
{
    public static readonly Color Warm = new(0.62f, 0.37f, 0.12f);
}
