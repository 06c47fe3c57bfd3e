/*
 * Builds one particle at a time from a recipe. A starting offset and heading are drawn for the
 * source's shape, then the heading is tilted at random and scaled by a speed. Every draw comes
 * from one generator with a fixed seed, so adding, dropping or reordering a draw changes all
 * particles thrown after it.
 */
namespace Hearth;

/// <summary>Throws new particles as a recipe asks. It has luck of its own: the game's dice must not depend on who looks.</summary>
static class ParticleThrow
{
    static readonly Random Luck = new(1);

    internal static Crumb Next(ParticleRecipe recipe)
    {
        (Vector3 position, Vector3 direction) = Begin(recipe);
        return new Crumb
        {
            Position = recipe.SourcePlace + position,
            Velocity = Fan(direction, recipe.Fan) * Within(recipe.Speed),
            Axis = Direction(),
            Color = recipe.Colors[Luck.Next(recipe.Colors.Count)],
            Life = MathF.Max(Within(recipe.Life), 0.01f),
            Size = Within(recipe.Size),
            Angle = recipe.Spin == default ? 0 : Luck.NextSingle() * 360,
            Spin = Within(recipe.Spin),
        };
    }

    static (Vector3 Position, Vector3 Direction) Begin(ParticleRecipe recipe)
    {
        Vector3 half = recipe.SourceSize / 2;
        switch (recipe.Source)
        {
            case ParticleSource.Ball:
                Vector3 outwards = Direction();
                // The cube root spreads points evenly through the volume instead of crowding the
                // middle: a draw of 0.125 lands halfway out.
                return (half * outwards * MathF.Cbrt(Luck.NextSingle()), outwards);
            case ParticleSource.Ring:
                (float sin, float cos) = MathF.SinCos(Luck.NextSingle() * MathF.Tau);
                var side = new Vector3(cos, 0, sin);
                return (half * side, side);
            default:
                return (half * new Vector3(Signed(), Signed(), Signed()), Vector3.Normalize(recipe.Direction));
        }
    }

    static Vector3 Fan(Vector3 direction, float degrees)
    {
        if (degrees <= 0)
            return direction;
        // The cross product gives a random axis at right angles to the heading; the tiny offset
        // keeps Normalize from dividing by zero when both directions are parallel.
        Vector3 beside = Vector3.Normalize(Vector3.Cross(direction, Direction()) + new Vector3(0, 0, 1e-6f));
        return Vector3.Transform(direction, Quaternion.CreateFromAxisAngle(beside, float.DegreesToRadians(Luck.NextSingle() * degrees)));
    }

    static Vector3 Direction()
    {
        float height = Signed();
        (float sin, float cos) = MathF.SinCos(Luck.NextSingle() * MathF.Tau);
        // Keeps the length at 1: height 0.6 gives radius 0.8. Evenly drawn heights cover the
        // sphere evenly.
        float radius = MathF.Sqrt(1 - (height * height));
        return new Vector3(cos * radius, height, sin * radius);
    }

    static float Within(Spread spread) => spread.At(Luck.NextSingle());

    static float Signed() => (Luck.NextSingle() * 2) - 1;
}
