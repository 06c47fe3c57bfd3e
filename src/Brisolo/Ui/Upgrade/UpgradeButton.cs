using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// A button that opens the panel of some skills. It has a red dot while the money is enough for one of them, or a
/// total level is to be had for a video.
/// </summary>
/// <param name="others">What its panel sells besides, and the dot says nothing about.</param>
sealed class UpgradeButton(Button button, IReadOnlyList<Skill> skills, IReadOnlyList<Skill>? others = null)
{
    readonly SceneObject redDot = button.Object.AddRedDot();

    public void Show(bool isShown)
    {
        bool isNew = isShown && !button.Object.Active && !gameManager.isLoading;
        button.Object.Active = isShown;
        if (isNew)
            uiManager.ShowBtn(button.Object.Get<UiRect>()!);
    }

    public void ShowRedDot()
    {
        bool isWithinReach = false;
        for (int i = 0; i < skills.Count && !isWithinReach; i++)
            isWithinReach = PriceOf(skills[i])?.IsWithinReach == true || IsAtVideoStep(skills[i]);
        redDot.Active = isWithinReach;
    }

    public IEnumerable<Offer> Offers() =>
        from skill in skills.Concat(others ?? [])
        let step = StepOf(skill)
        where Sells(skill) && (step.IsForMoney || step.IsOnlyForVideo)
        select OfferOf(step);

    static bool IsAtVideoStep(Skill skill) => SkillTable.Total.Contains(skill) && skill.IsOffered && StepOf(skill).IsAtVideoStep;

    static string[] TabOf(Skill skill) => !gameManager.IsEventStage() ? [] : SkillTable.Workers.Contains(skill) ? ["WorkersTab"] : ["PlayerTab"];

    static SkillStep StepOf(Skill skill) =>
        new(skill, UpgradeHud.NearestStaffOffice?.Zone ?? Zone.Zone_1, gameManager.IsEventStage() ? SlotLayout.Total : SlotLayout.Usual);

    bool Sells(Skill skill) => button.Object.Active && skill.IsOffered;

    Price? PriceOf(Skill skill) => Sells(skill) && StepOf(skill) is { IsForMoney: true } step ? step.Price : null;

    Offer OfferOf(SkillStep step)
    {
        (Skill skill, int level) = (step.Skill, step.Level);
        string last = step.IsForMoney ? SkillSlot.PriceButtonOf(skill) : SkillSlot.VideoButtonOf(skill);
        return new Offer(skill.Name, step.Price.Amount, null, [button.Object.Name, .. TabOf(skill), last])
        {
            IsGivenForVideo = step.IsForMoney ? null : () => step.Level > level,
        };
    }
}
