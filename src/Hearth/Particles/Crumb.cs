namespace Hearth;

/// <summary>What a particle system keeps of each particle to move it on.</summary>
struct Crumb
{
    /// <summary>Where the system stood when this one set off.</summary>
    internal Vector3 Origin;

    /// <summary>From there, in the metres of the recipe.</summary>
    internal Vector3 Position;
    internal Vector3 Velocity;
    internal Vector3 Axis;
    internal Color Color;
    internal float Age;
    internal float Life;
    internal float Size;
    internal float Angle;
    internal float Spin;

    internal readonly float Share => Age / Life;

    internal void Move(ParticleRecipe recipe, float seconds)
    {
        Age += seconds;
        Angle += Spin * seconds;
        Velocity.Y -= recipe.Gravity * seconds;
        Velocity *= MathF.Max(0, 1 - (recipe.Drag * seconds));
        Position += Velocity * seconds;
        if (recipe.Sway > 0)
            Position.X += recipe.Sway * seconds * MathF.Cos((Age * 5) + Life);
    }
}
