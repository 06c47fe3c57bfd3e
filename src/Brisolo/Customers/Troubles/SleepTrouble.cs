/*
 * Keeps a guest asleep at his table and sends him home afterwards. HoldUp marks the table and
 * takes his chair again, LetGo removes the mark, and CarryOn gives up the chair and lets him
 * leave.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A customer falls asleep after his meal. Nobody can clear his table or sit down there.</summary>
public sealed class SleepTrouble : Trouble
{
    /// <summary>
    /// Set from HoldUp until LetGo, which relies on it.
    /// </summary>
    Table? table;

    public ParticleSystem? sleepBalloon { get; set; }

    protected override TroubleKind Kind { get; } =
        new(ObjectGaugeType.Trouble_Sleep, "Sleep_Trouble_Customer", ERollingQuestType.TROUBLE_SLEEP, SecondsToEnd: 0.5f);

    protected override bool IsKnown { get => gameManager.TableSleepTroubleGuide; set => gameManager.TableSleepTroubleGuide = value; }

    protected override void HoldUp()
    {
        table = Guest.TargetTable!;
        table.customerSleep = true;
        Guest.TakeUpAChair(table, Guest.chairIndex);
        Guest.HideMoods();
    }

    protected override void LetGo()
    {
        (table!.customerSleep, table) = (false, null);
        // Act raises this flag when the trouble is over; here it is lowered again.
        Guest.ThisAnimator.SetBool("Awake", false);
        Manager?.TableSleepTroubleInit(ZoneIndex, 0);
    }

    protected override void Act(bool isInTrouble)
    {
        Guest.ThisAnimator.SetBool("Sleep", isInTrouble);
        Guest.ThisAnimator.SetBool("Awake", !isInTrouble);
        if (isInTrouble)
            sleepBalloon?.Play();
        else
            sleepBalloon?.Stop();
    }

    /// <summary>
    /// The chair is freed while chairIndex still points to it; -1 then says that he has none. The
    /// table comes from the guest, because LetGo empties the field.
    /// </summary>
    protected override void CarryOn()
    {
        Guest.TargetTable!.chairs[Guest.chairIndex].Free();
        Guest.chairIndex = -1;
        Guest.Exit(isHappy: true);
    }
}
