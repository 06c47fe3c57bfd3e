/*
 * Draws one ability's progress as a row of five pips with its value beside them. Levels improve
 * the abilities in turn, and StepsIn works out from the level alone how many steps this one has
 * had. Show colours the pips by that count and lets the pip of the next step blink when the coming
 * level belongs to this ability. The blinking repeats until StopBlinking or another Show ends it.
 */
using System.Globalization;
using Brisolo.Content;
using Game.Staff;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>One ability on a card: a pip for each step, and its value. Who has more steps than pips fills them a second time, in another colour.</summary>
sealed class AbilityPips
{
    const int Count = 5;
    const float BlinkSeconds = 0.6f;

    /// <summary>
    /// Indexed by the ability's number, so the order must match StaffAbility.
    /// </summary>
    static readonly string[] Icons = ["IconSpeed", "IconCapacity", "IconMoneyBag"];
    /// <summary>
    /// In order: not reached, filled once, filled twice.
    /// </summary>
    static readonly Color[] Laps = ["#E4DDF0", Inks.Green, Inks.Coral];

    readonly StaffAbility ability;
    readonly (Image Pip, Image Next)[] slots;
    readonly Label value;

    internal AbilityPips(SceneObject parent, StaffAbility ability)
    {
        this.ability = ability;
        SceneObject row = parent.AddRow(ability.ToString(), Anchor.Left, gap: 4);
        SceneObject icon = row.AddPicture("Icon", Icons[(int)ability], 36).Object;
        if (ability == StaffAbility.Income)
            icon.Add<MoneyChangerForUI>(static bag => bag.Type = Common.EMoneyType.Offline);
        slots = [.. Enumerable.Range(0, Count).Select(_ => AddSlot(row))];
        row.AddSpace();
        value = row.AddLabel("Value", "", TextSizes.Small).Soft();
    }

    /// <summary>How many of the levels below this one improve an ability.</summary>
    internal static int StepsIn(int level, StaffAbility ability) => (level + StaffAbility.Income - ability) / (int)StaffAbility.Total;

    internal void Show(StaffRoomInst staff)
    {
        // If the abilities count 0, 1, 2 and Total is 3, level 4 gives speed (4 + 2) / 3 = 2,
        // capacity 5 / 3 = 1 and income 4 / 3 = 1, which add up to 4.
        int done = StepsIn(staff.Level, ability);
        // After ten steps both laps are full, and no pip is left to blink.
        bool isNext = staff.IsUnlock && staff.Level < staff.MaxLevel && staff.NextAbility == ability && done < 2 * Count;
        foreach ((int slot, (Image pip, Image next)) in slots.Index())
        {
            // An ability with fewer than five steps at the top level shows only that many pips.
            pip.Object.Active = slot < StepsIn(staff.MaxLevel, ability);
            // With 7 steps done, slots 0 and 1 are in the second colour and 2 to 4 in the first;
            // the next step then blinks in slot 7 % 5 = 2.
            pip.Color = Laps[done > slot + Count ? 2 : done > slot ? 1 : 0];
            // The old loop has to end before the pip is hidden or given a new one.
            Tweens.Kill(next);
            next.Object.Active = isNext && slot == done % Count;
            if (!next.Object.Active)
                continue;
            // Brings back full yellow, as a blink that was cut off may have left the pip half
            // faded.
            next.Color = Inks.Yellow;
            next.TweenColorAlpha(0, BlinkSeconds).Ease(Ease.Linear).Loop(kind: LoopKind.BackAndForth).Id(Kit.TweenId);
        }

        value.Text = ValueOf(staff);
    }

    internal void StopBlinking() => Array.ForEach(slots, static slot => Tweens.Kill(slot.Next));

    static (Image, Image) AddSlot(SceneObject row)
    {
        Image pip = row.AddPanel("Pip", "Thread");
        pip.Rect.Sized(22, 18);
        Image next = pip.Object.AddPanel("Next", "Thread");
        next.Rect.Stretch();
        return (pip, next);
    }

    /// <summary>
    /// Speed is shown as stored, with one or two decimals (2 gives "2.0", 1.25 gives "1.25"), and
    /// not times ten as on the résumé. Income is counted in the money of his own restaurant, not of
    /// the current one.
    /// </summary>
    string ValueOf(StaffRoomInst staff) => ability switch
    {
        StaffAbility.Speed => StaffRoomUpgradeData.GetLevelSpeedData(staff).ToString("0.0#", CultureInfo.InvariantCulture),
        StaffAbility.Capacity => StaffRoomUpgradeData.GetLevelCapacityData(staff).ToString(CultureInfo.InvariantCulture),
        _ => StaffFacts.IncomeText(StaffRoomUpgradeData.GetLevelIncomeData(staff), staff.Stage),
    };
}
