namespace Brisolo;

/// <summary>How strong the boosts are that players get for watching a video, by boost level.</summary>
public sealed class BoostADData
{
    static readonly float[] Multipliers = [1.5f, 2, 2.5f];

    public IReadOnlyList<float> PlayerCapacityBoost { get; init; } = Multipliers;

    public IReadOnlyList<float> PlayerMoveSpeedBoost { get; init; } = Multipliers;

    public IReadOnlyList<float> PlayerPriceUpBoost { get; init; } = Multipliers;

    public IReadOnlyList<float> WorkerCapacityBoost { get; init; } = Multipliers;

    public IReadOnlyList<float> WorkerMoveSpeedBoost { get; init; } = Multipliers;

    /// <summary>Customers need this share of the usual time to eat.</summary>
    public IReadOnlyList<float> FoodEatSpeedBoost { get; init; } = [0.5f, 0.4f, 0.3f];
}
