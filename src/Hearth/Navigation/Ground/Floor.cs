namespace Hearth;

/// <summary>A rectangle to walk on: seen from above, with its height and the bit of its area.</summary>
readonly record struct Floor(Vector2 Min, Vector2 Max, float Height, uint Area)
{
    /// <summary>The same with x and z exchanged.</summary>
    internal Floor Transposed => this with { Min = new Vector2(Min.Y, Min.X), Max = new Vector2(Max.Y, Max.X) };

    bool IsEmpty => Min.X >= Max.X || Min.Y >= Max.Y;

    internal float DistanceSquared(Vector2 point) => Vector2.DistanceSquared(point, Vector2.Clamp(point, Min, Max));

    /// <summary>Adds what is left of this floor around a hole.</summary>
    internal void AddRestAround(in Floor hole, List<Floor> floors)
    {
        Vector2 low = Vector2.Clamp(hole.Min, Min, Max);
        Vector2 high = Vector2.Clamp(hole.Max, Min, Max);
        if (low.X >= high.X || low.Y >= high.Y)
        {
            floors.Add(this);
            return;
        }

        AddUnlessEmpty(this with { Max = new Vector2(low.X, Max.Y) });
        AddUnlessEmpty(this with { Min = new Vector2(high.X, Min.Y) });
        AddUnlessEmpty(this with { Min = new Vector2(low.X, Min.Y), Max = new Vector2(high.X, low.Y) });
        AddUnlessEmpty(this with { Min = new Vector2(low.X, high.Y), Max = new Vector2(high.X, Max.Y) });

        void AddUnlessEmpty(Floor piece)
        {
            if (!piece.IsEmpty)
                floors.Add(piece);
        }
    }
}
