using Vantrel.Statics;

namespace Game.Staff;

/// <summary>
/// Draws a batch of staff and hands it to the inventory. Each batch gives a list of its own: the ids that were won, in
/// ascending order, so that the best is the last. With <c>isReward</c> its draws count towards the promised grade.
/// </summary>
public sealed class DrawService(DrawModel model, InventoryManager inventory)
{
    public IReadOnlyList<int> Draw(EDrawPackType packType, EDrawMethodType methodType, int drawCount, bool isReward)
    {
        GradeProbability[] odds = DrawModel.GetProbability(packType);
        return Batch(methodType, drawCount, isReward, _ => Roll(odds));
    }

    public IReadOnlyList<int> ForceDraw(EDrawMethodType methodType, EStaffGradeType grade, int drawCount, bool isReward) =>
        Batch(methodType, drawCount, isReward, _ => DrawRewardStaff(grade));

    public IReadOnlyList<int> ForceMultiDraw(EDrawMethodType methodType, EStaffGradeType[] grades, bool isReward) =>
        Batch(methodType, grades.Length, isReward, draw => DrawRewardStaff(grades[draw]));

    /// <summary>A grade of which nobody can be drawn yet leaves its share to the next higher one.</summary>
    static StaffInst? Roll(GradeProbability[] odds)
    {
        float roll = Dice.Value;
        double sum = 0;
        foreach ((EStaffGradeType grade, float probability) in odds)
        {
            sum += probability;
            if (roll <= sum && DrawRewardStaff(grade) is { } staff)
                return staff;
        }

        return null;
    }

    static StaffInst? DrawRewardStaff(EStaffGradeType grade)
    {
        StaffInst[] candidates = [.. StaffData.Insts.Values.Where(staff => staff.Grade == grade && staff.CanBeDrawn)];
        return candidates.Length > 0 ? Dice.Pick(candidates) : null;
    }

    List<int> Batch(EDrawMethodType method, int drawCount, bool isReward, Func<int, StaffInst?> pick)
    {
        List<int> won = [];
        for (int draw = 0; draw < drawCount; draw++)
        {
            if (isReward)
                model.Hire(1);
            if ((isReward && model.IsReward() ? KeepPromise() : pick(draw)) is not { } staff)
                continue;
            AcquireStaff(staff, method);
            won.Add(staff.ID);
        }

        won.Sort();
        return won;
    }

    StaffInst? KeepPromise()
    {
        StaffInst? staff = DrawRewardStaff(model.RewardDrawGrade);
        model.NextReward();
        return staff;
    }

    void AcquireStaff(StaffInst staff, EDrawMethodType method)
    {
        if (method is not (EDrawMethodType.JuniorPack or EDrawMethodType.LevelUp))
            model.TotalDrawCount++;
        inventory.UnlockStaff(staff);
        Log.Trace($"Id :{staff.ID}, name {staff.Name}, grade {staff.Grade}, open stage id {staff.OpenStageId}, Exp {staff.Exp} / {staff.NeedExp}");
    }
}
