/*
 * Turns the crews and grades of the staff rooms into the tables of the draw system. Each builder
 * pairs column headings with a sequence of rows and hands both to Fill, and Make collects the
 * results. People and Levels take their figures from StaffRooms, so a change to a grade there
 * changes these tables too. Nothing is kept between calls.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>The other staff system, in which the same people are drawn: prices, chances and levels.</summary>
public static class StaffDraws
{
    const int JewelsForOne = 10;
    const int DrawnAtOnce = 5;          // for the price of one less
    const int TimesAsStrong = 2;        // four slots must do the work of the eight in a staff room
    const int TimesAsLoaded = 3;        // and with few levels, or the counters run empty
    const double ExtraSpeed = 0.4;
    const int Money = (int)ECurrencyType.Money;
    const int Jewel = (int)ECurrencyType.Jewel;

    /// <summary>Percent, by pack and grade.</summary>
    static readonly int[][] Chances = [[68, 25, 6, 1], [50, 35, 13, 2], [0, 60, 33, 7], [0, 0, 75, 25]];

    public static IEnumerable<Table> Make() => [People(), Levels(), Draws(), Probabilities(), Gifts(), Slots()];

    static Table People() => Fill(
        new(
            nameof(StaffData),
            ("id", "also of his look"), ("name", ""), ("grade_type", "1 to 4"), ("speed", "metres a second"), ("capacity", "items"),
            ("income", "counted as in the staff room"), ("open_stage_id", "can be drawn from this stage on"), ("stage_id", "whose clothes he wears")),
        Crews.Everybody.Select(RowOf));

    /// <summary>
    /// A step costs as many jewels as the number of its grade, whatever the level, while the copies
    /// needed grow with the level. GainsAt supplies the last three cells in the order of the
    /// columns. The multiples that RowOf applies to starting values are not applied to these gains.
    /// </summary>
    static Table Levels() => Fill(
        new(
            nameof(StaffUpgradeData),
            ("id", "100 x grade + level"), ("grade_type", "1 to 4"), ("level", "from 0"), ("needExp", "all copies of him together that pass it"),
            ("cost_type", "2 is jewels"), ("cost_value", ""),
            ("increaseSpeedAmount", "what passing it adds"), ("increaseCapacityAmount", ""), ("increaseIncomeAmount", "")),
        from grade in StaffRooms.Grades
        from level in Enumerable.Range(0, grade.Levels)
        select (object[])[grade.IdOf(level), (int)grade.Type, level, CopiesToPass(level), Jewel, (int)grade.Type, .. grade.GainsAt(level)]);

    /// <summary>
    /// Five at once cost 10 x 4 = 40 jewels instead of 50. Only the video row fills the three
    /// columns on limits; the paid rows end after the price.
    /// </summary>
    static Table Draws() => Fill(
        new(
            nameof(StaffDrawData),
            ("id", "1 one, 2 several, 3 for a video"), ("draw_value", "people at once"), ("cost_type", "2 is jewels, 5 a video"), ("cost_value", ""),
            ("draw_limit", "draws in a cycle, the first free"), ("cool_time", "minutes that a cycle lasts"), ("sub_cool_time", "minutes between two")),
        [
            [(int)EDrawType.One, 1, Jewel, JewelsForOne],
            [(int)EDrawType.Multi, DrawnAtOnce, Jewel, JewelsForOne * (DrawnAtOnce - 1)],
            [(int)EDrawType.AD, 1, (int)ECurrencyType.AD, 0, 3, 1440, 10],
        ]);

    /// <summary>
    /// The places come from 0, so one is added to both: the third grade of the second pack, 13
    /// percent, becomes id 23 with 0.13. Dividing by 100.0 keeps the fraction, which whole numbers
    /// would cut to 0. Each row of Chances adds up to 100, so changing one chance calls for a
    /// matching change beside it.
    /// </summary>
    static Table Probabilities() => Fill(
        new(
            nameof(StaffDrawProbabilityData),
            ("id", "10 x pack + grade"), ("pack_grade_type", "1 to 4"), ("grade_type", "1 to 4"), ("probability", "from 0 to 1")),
        Chances.SelectMany((grades, pack) =>
            grades.Select(object[] (percent, grade) => [(10 * (pack + 1)) + grade + 1, pack + 1, grade + 1, percent / 100.0])));

    static Table Gifts() => Fill(
        new(nameof(StaffRewardDrawData), ("id", "the order in which they come"), ("rewardCount", "draws that it takes"), ("grade_type", "of the gift")),
        [[1, 10, (int)EStaffGradeType.Magic], [2, 20, (int)EStaffGradeType.Epic], [3, 40, (int)EStaffGradeType.Legend]]);

    static Table Slots() => Fill(
        new(nameof(StaffSlotData), ("id", "from 1; the last is the manager's"), ("cost_type", "1 is money"), ("cost_value", "in money units")),
        [[1, Money, 0], [2, Money, Curve.Price(0.1)], [3, Money, Curve.Price(0.35)], [4, Money, Curve.Price(0.7)]]);

    /// <summary>2, 3, 4, 6, 8, 10, 13 …; the first copy is he himself.</summary>
    static int CopiesToPass(int level) => 1 + Enumerable.Range(0, level + 1).Sum(static passed => 1 + (passed / 3));

    /// <summary>
    /// A Normal person, with speed 2, capacity 2 and income 3 in the staff rooms, comes out with
    /// 2.4, 6 and 6. His grade must be listed in StaffRooms.Grades, or GradeOf finds nothing and
    /// the next read fails.
    /// </summary>
    static object[] RowOf(StaffMember member)
    {
        StaffRooms.Grade grade = StaffRooms.GradeOf(member);
        return
        [
            member.SkinId, member.Name, (int)member.Grade, grade.Speed + ExtraSpeed,
            TimesAsLoaded * grade.Capacity, TimesAsStrong * grade.Income, member.StageId, member.StageId,
        ];
    }

    /// <summary>
    /// Walks the rows once, so the queries passed in run here and not where they are written. It
    /// returns the table it was given, which lets each builder be a single expression.
    /// </summary>
    static Table Fill(Table table, IEnumerable<object[]> rows)
    {
        foreach (object[] row in rows)
            table.Add(row);
        return table;
    }
}
