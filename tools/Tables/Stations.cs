using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>What stations can do at each grade. Within a grade there is a value for each look; the last is the premium one.</summary>
public static class Stations
{
    public const int Grades = 3;

    /// <summary>A kind of station, the beginnings of the names that belong to it, and what it can do.</summary>
    public sealed record Kind(string[] Names, params (EAbilityType Ability, float[][] Grades)[] Abilities);

    // One machine feeds counter, boxes, kiosk and bags: at its last grade it must keep up with all four.
    public static readonly Kind[] All =
    [
        new(
            ["CoffeeMachine", "Expand_CoffeeMachine"],
            (EAbilityType.Delay_Pixed, [[2], [1, 1, 0.9f], [0.5f, 0.5f, 0.45f]]),
            (EAbilityType.MaxStackCount_Point, [[6], [14, 14, 16], [20, 20, 24]])),
        new(["Counter", "Expand_Counter"], (EAbilityType.Delay_Pixed, [[1.3f], [0.9f, 0.9f, 0.75f], [0.5f, 0.5f, 0.4f]])),
        new(["DriveThru"], (EAbilityType.IncreaseSellPrice_Point, [[0], [10, 10, 13], [20, 20, 25]])),
        new(
            ["PackageTable"],
            (EAbilityType.Delay_Pixed, [[1.2f], [0.7f, 0.7f, 0.6f], [0.35f, 0.35f, 0.3f]]),
            (EAbilityType.MaxStackCount_Point, [[6], [8, 8, 10], [10, 10, 12]])),
        new(
            ["Table", "Expand_Table"],
            (EAbilityType.Delay_Pixed, [[3.2f], [3, 3, 3], [2.8f, 2.8f, 2.8f]]),    // any faster, and a full house looks empty
            (EAbilityType.IncreaseSellPrice_Percent, [[0], [0, 0, 5], [5, 5, 10]])),
    ];

    /// <summary>"Table_12" and "Expand_Table_3" are both tables; "GoodsTable" is none.</summary>
    public static Kind? KindOf(string name) => Array.Find(All, kind => kind.Names.Contains(name.TrimEnd([.. "_0123456789"])));
}
