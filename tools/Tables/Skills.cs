using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>What people get better at, level by level. Each level costs what players can spend when they want it.</summary>
public static class Skills
{
    const int Levels = 10;
    const int Workers = 5;

    /// <summary>The value of each level, from what everybody starts with.</summary>
    public static readonly (string Name, EAbilityType Ability, float[] Values)[] All =
    [
        ("PlayerMoveSpeed", EAbilityType.MoveSpeed_Percent, Rising(4, 0.4)),
        ("PlayerCapacity", EAbilityType.MaxStackCount_Point, Rising(2, 3)),
        ("PriceUp", EAbilityType.IncreaseSellPrice_Point, Rising(0, 1)),
        ("WorkerMoveSpeed", EAbilityType.MoveSpeed_Percent, Rising(1.5, 0.25)),
        ("WorkerCapacity", EAbilityType.MaxStackCount_Point, Rising(1, 1)),
    ];

    /// <summary>The skills take turns in this order. At one price they would all come due at once, and nothing else between them.</summary>
    static readonly string[] ByUrgency = ["PlayerCapacity", "WorkerCapacity", "PlayerMoveSpeed", "WorkerMoveSpeed", "PriceUp"];

    /// <summary>The price of each level of a skill, and of each further worker.</summary>
    public static IEnumerable<(string Name, int[] Prices)> Prices() =>
        ByUrgency.Select((name, rank) => (name, Spread(Levels, (double)rank / ByUrgency.Length))).Append(("WorkerEmployment", Spread(Workers, 0)));

    static float[] Rising(double first, double step) => [.. Enumerable.Range(0, Levels + 1).Select(level => (float)(first + (step * level)))];

    /// <summary>Evenly over a restaurant's life, and later by that share of a level.</summary>
    static int[] Spread(int levels, double delay) => [.. Enumerable.Range(0, levels).Select(level => Curve.Price((level + delay) / levels))];
}
