namespace Hearth;

/// <summary>
/// The opening between two cells side by side. At an end that is a corner a way may bend; elsewhere the wall runs
/// on, or bends away.
/// </summary>
readonly record struct Door(Cell To, float X, double Low, double High, bool LowIsCorner, bool HighIsCorner)
{
    const float Narrowest = 0.002f;      // metres

    internal bool LeadsRight => To.Left == X;

    internal float Clamp(float height) => (float)Math.Clamp(height, Low, High);

    /// <summary>Opens the way between a cell and its right neighbour if their sides touch.</summary>
    internal static void Open(Cell left, Cell right)
    {
        if (left.Right != right.Left)
            return;
        double low = Math.Max(left.RightSide.Low, right.LeftSide.Low);
        double high = Math.Min(left.RightSide.High, right.LeftSide.High);
        if (high - low < Narrowest)
            return;

        bool lowIsCorner = left.RightSide.Low != right.LeftSide.Low || left.LowSlope > right.LowSlope;
        bool highIsCorner = left.RightSide.High != right.LeftSide.High || left.HighSlope < right.HighSlope;
        left.Doors.Add(new Door(right, left.Right, low, high, lowIsCorner, highIsCorner));
        right.Doors.Add(new Door(left, left.Right, low, high, lowIsCorner, highIsCorner));
    }
}
