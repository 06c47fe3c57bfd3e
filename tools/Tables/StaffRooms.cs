using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>What the staff of the staff rooms can do, and what it costs. All restaurants share these numbers.</summary>
public static class StaffRooms
{
    const double LevelShare = 0.4;      // a level costs this much of a wish: it improves one thing about one person
    const int Abilities = 3;

    /// <summary>Where on the curve players want each of a crew. A newcomer's cheap levels hold up all building, the longer the later he comes.</summary>
    static readonly double[] UnlockPlaces = [0, 0.05, 0.13, 0.23, 0.34, 0.45, 0.56, 0.67];

    public static readonly Grade[] Grades =
    [
        new(EStaffGradeType.Normal, Levels: 9, Speed: 2, SpeedStep: 0.25, Capacity: 2, Income: 3, IncomeStep: 1, FirstPlace: 0, LastPlace: 0.5),
        new(EStaffGradeType.Magic, Levels: 12, Speed: 2.25, SpeedStep: 0.25, Capacity: 3, Income: 6, IncomeStep: 2, FirstPlace: 0.25, LastPlace: 0.7),
        new(EStaffGradeType.Epic, Levels: 15, Speed: 2.5, SpeedStep: 0.25, Capacity: 4, Income: 12, IncomeStep: 3, FirstPlace: 0.4, LastPlace: 0.9),
        new(EStaffGradeType.Legend, Levels: 30, Speed: 3, SpeedStep: 0.1, Capacity: 5, Income: 24, IncomeStep: 4, FirstPlace: 0.4, LastPlace: 1.05),
    ];

    public static Table People()
    {
        var table = new Table(
            nameof(StaffRoomData),
            ("id", "counts the rows"),
            ("stage", "from 1"),
            ("index", "from 1; the last is the manager"),
            ("name", ""),
            ("grade_type", "1 to 4"),
            ("first_level", "from 0; players see one more"),
            ("max_level", ""),
            ("speed", "metres a second"),
            ("capacity", "items"),
            ("income", "for ten seconds away, in the first restaurant's money"),
            ("unlock_cost_type", "1 is money"),
            ("unlock_cost_value", "in money units"));
        foreach ((int row, StaffMember member) in Crews.Everybody.Index())
        {
            Grade grade = GradeOf(member);
            int price = row == 0 ? 0 : Curve.Price(UnlockPlaces[member.Index]);
            table.Add(row + 1, member.StageId + 1, member.Index + 1, member.Name, (int)grade.Type, 0,
                grade.Levels, grade.Speed, grade.Capacity, grade.Income, (int)ECurrencyType.Money, price);
        }

        return table;
    }

    public static Table Levels()
    {
        var table = new Table(
            nameof(StaffRoomUpgradeData),
            ("id", "100 x grade + level"),
            ("grade_type", "1 to 4"),
            ("level", "that the step starts from"),
            ("cost_type_1", "1 is money"),
            ("cost_value_1", "in money units"),
            ("cost_type_2", "2 is jewels, in place of the money"),
            ("cost_value_2", ""),
            ("speed", "what the step adds"),
            ("capacity", ""),
            ("income", ""));
        foreach (Grade grade in Grades)
        {
            for (int level = 0; level < grade.Levels; level++)
            {
                int price = Curve.Price(double.Lerp(grade.FirstPlace, grade.LastPlace, level / (grade.Levels - 1.0)), LevelShare);
                table.Add([grade.IdOf(level), (int)grade.Type, level, (int)ECurrencyType.Money, price,
                    (int)ECurrencyType.Jewel, GameManager.AD_JEWEL_USE_VALUE, .. grade.GainsAt(level)]);
            }
        }

        return table;
    }

    public static Grade GradeOf(StaffMember member) => Array.Find(Grades, grade => grade.Type == member.Grade)!;

    /// <summary>What staff of one grade starts with and gains, and between which places on the curve players want its levels.</summary>
    public sealed record Grade(EStaffGradeType Type, int Levels, double Speed, double SpeedStep,
        int Capacity, int Income, int IncomeStep, double FirstPlace, double LastPlace)
    {
        public int IdOf(int level) => (100 * (int)Type) + level;

        /// <summary>Speed, capacity and income take turns.</summary>
        public object[] GainsAt(int level) =>
            [level % Abilities == 0 ? SpeedStep : 0, level % Abilities == 1 ? 1 : 0, level % Abilities == 2 ? IncomeStep : 0];
    }
}
