/*
 * Lays out one staff member's portrait, name, grade, level, experience gauge and three ability
 * lines, and fills them from his instance. The constructor builds the labels empty, and Show
 * writes them all in one pass. ShowAtStart goes through the same Show, but with the figures of his
 * table row. LeaveOutGrade reworks what Show has written, so it has to be called after it: another
 * Show puts the grade's text and the usual level text back.
 */
using System.Globalization;
using Brisolo.Content;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>What every résumé says: photo, name, abilities, level and experience.</summary>
sealed class StaffFacts
{
    /// <summary>
    /// Speeds are shown at ten times their stored value, here and wherever SpeedText is used.
    /// </summary>
    const float SpeedShownTimes = 10;
    const float PortraitScale = 1.2f;
    const float PulseSeconds = 0.3f;
    const float PhotoHeight = 228;          // with room for the stars, which hang over its edge

    readonly StaffPortrait portrait;
    readonly Label name, grade, speed, capacity, income, level;

    internal StaffFacts(SceneObject column)
    {
        SceneObject top = column.AddRow("Top", gap: 22);
        portrait = new StaffPortrait(top.AddBox("Photo").Sized(180, PhotoHeight).Object, PortraitScale);
        SceneObject lines = top.AddColumn("Lines", Anchor.Left, gap: 6);
        SceneObject head = lines.AddRow("Head", Anchor.Left);
        name = head.AddLabel("Name", "", TextSizes.Amount);
        grade = head.AddLabel("Grade", "");
        (speed, capacity, income) = (AddLine(lines, "IconSpeed"), AddLine(lines, "IconCapacity"), AddLine(lines, "IconMoneyBag"));
        SceneObject progress = column.AddRow("Progress");
        level = progress.AddLabel("Level", "", TextSizes.Heading);
        Gauge = new ExpGauge(progress, height: 40, hasArrowAlways: true);
        Gauge.Object.Wide();
    }

    internal ExpGauge Gauge { get; }

    /// <summary>
    /// At most one decimal, and none when it would be zero: 1.25 gives "12.5" and 2 gives "20". The
    /// invariant culture keeps the point from becoming a comma on some devices.
    /// </summary>
    internal static string SpeedText(float speed) => (speed * SpeedShownTimes).ToString("0.#", CultureInfo.InvariantCulture);

    /// <summary>For a minute away, in the money of a restaurant: without one, of the current.</summary>
    internal static string IncomeText(int income, int? stageId = null) =>
        CountText.Of(OfflineIncome.OFFLINE_REWARD_MAX_UNIT * OfflineIncome.InMoney(income, stageId ?? gameManager.StageId));

    /// <summary>
    /// The three figures are passed in, because ShowAtStart needs others than the current ones.
    /// Portrait, level and gauge are read from the instance in either case.
    /// </summary>
    internal void Show(StaffInst staff, float hisSpeed, int hisCapacity, int hisIncome)
    {
        portrait.Show(staff);
        (name.Text, level.Text) = (staff.Name, staff.LevelText);
        (grade.Text, grade.Color) = ($"STAFF_GRADE_{staff.Grade}".Locale(), StaffPictures.ColorOf(staff.Grade).Shade(0.75f));
        speed.Text = LocaleKey.STAFF_SPEED_INFO.Locale(SpeedText(hisSpeed));
        capacity.Text = LocaleKey.STAFF_CAPACITY_INFO.Locale(hisCapacity);
        income.Text = LocaleKey.STAFF_INCOME_INFO.Locale(IncomeText(hisIncome));
        Gauge.Show(staff);
    }

    /// <summary>Without what his levels have added.</summary>
    internal void ShowAtStart(StaffInst staff)
    {
        StaffData row = StaffData.Data[staff.ID];
        Show(staff, row.speed, row.capacity, row.income);
    }

    /// <summary>Turns what is shown into a plain form, with a heading for the name in place of the grade.</summary>
    internal void LeaveOutGrade(StaffInst staff)
    {
        // The grade label is reused as the heading: index 0 moves it in front of the name in their
        // row.
        portrait.LeaveOutGrade();
        (grade.Text, grade.Object.SiblingIndex) = (LocaleKey.STAFF_NAME_TITLE.Locale(), 0);
        grade.Soft();
        // The form shows the level that comes next: at level 3 of 10 it reads "4". At the top
        // level the text that Show wrote stays.
        if (staff.Level < staff.MaxLevel)
            level.Text = $"{staff.Level + 1}";
    }

    internal void Celebrate() => level.Object.Pulse(PulseSeconds);

    /// <summary>
    /// The icon's name also names the row, which tells the three lines apart in the object tree.
    /// </summary>
    static Label AddLine(SceneObject lines, string icon)
    {
        SceneObject line = lines.AddRow(icon, Anchor.Left, gap: 10);
        line.AddPicture("Icon", icon, 44);
        return line.AddLabel("Text", "");
    }
}
