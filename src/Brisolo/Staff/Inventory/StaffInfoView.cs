/*
 * Shows one person's facts, what his next level brings and costs, and a button that puts him to
 * work or gives him a break. Staff has to be set before the window opens, since CanOpen refuses
 * without it; Screen is optional and lets the list behind follow each change. Build makes the
 * parts once, and Refresh fills them on opening and after a level. Equipping closes the window
 * first and then leaves the rest to the StaffView.
 */
using Game.Tutorial;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Somebody's résumé, with what the player can do for him: a level, a slot, or a break.</summary>
public sealed class StaffInfoView : Window
{
    StaffFacts facts = null!;
    Label nextLevel = null!;
    CurrencyButtonView levelUp = null!;

    public StaffInst Staff { get; set; } = null!;

    public Button BtnStaffInfoEquip { get; private set; } = null!;

    public override bool CanOpen => Staff != null;

    internal StaffView? Screen { get; set; }

    bool WorksHere => Staff.EquipStageId == gameManager.StageId;

    /// <summary>
    /// With no next level the amount is -1, in jewels, so callers get a price in any case and must
    /// not take -1 for a cost.
    /// </summary>
    public static Price PriceOfLevel(StaffInst staff) =>
        new(staff.NextUpgrade?.UpgradeCostType ?? ECurrencyType.Jewel, staff.NextUpgrade?.UpgradeCostValue ?? -1);

    public override void FillWithSample() => Staff = StaffData.Insts.Values.First();

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.STAFF_RESUME.Locale(), width: 600);
        facts = new StaffFacts(body.AddCard("Facts"));
        SceneObject level = body.AddRowCard("NextLevel");
        nextLevel = level.AddParagraph("Text", "", align: Anchor.Left);
        levelUp = level.AddPriceButton("LevelPriceButton");
        levelUp.WhereToUse = EWhereToUse.StaffUpgrade;
        BtnStaffInfoEquip = body.AddButton("EquipButton", ButtonColor.Green, LocaleKey.EQUIP.Locale()).OnClick(EquipOrRest);
        BtnStaffInfoEquip.Object.Wide();
    }

    protected override void OnOpen()
    {
        Refresh();
        DrawTutorial.Play(DrawTutorial.PutToWork);
    }

    /// <summary>
    /// The first amount above zero decides, in the order speed, capacity, income, so a level that
    /// raised two abilities would name only the first. A speed gain of 0.2 reads "+2", because
    /// SpeedText multiplies by ten.
    /// </summary>
    static string GainOf(StaffUpgradeInfo level) => level switch
    {
        { IncreaseSpeedAmount: > 0 } => LocaleKey.STAFF_SPEED_INFO.Locale($"+{StaffFacts.SpeedText(level.IncreaseSpeedAmount)}"),
        { IncreaseCapacityAmount: > 0 } => LocaleKey.STAFF_CAPACITY_INFO.Locale($"+{level.IncreaseCapacityAmount}"),
        _ => LocaleKey.STAFF_INCOME_INFO.Locale($"+{StaffFacts.IncomeText(level.IncreaseIncomeAmount)}"),
    };

    void Refresh()
    {
        facts.Show(Staff, Staff.Speed, Staff.Capacity, Staff.Income);
        // Three cases: no further level, a level to be had now with its gain, or the number of
        // copies still missing. With NeedExp 12 and Exp 9 the text asks for 3.
        nextLevel.Text = Staff.NextUpgrade is not { } next ? LocaleKey.Max.Locale()
            : Staff.IsUpgradable ? LocaleKey.STAFF_NEXT_LEVEL.Locale(GainOf(next))
            : LocaleKey.STAFF_COPIES_MISSING.Locale(Staff.NeedExp - Staff.Exp);
        Price price = PriceOfLevel(Staff);
        levelUp.Set(price.Currency, price.Amount, LevelUp);
        levelUp.Object.Active = Staff.IsUpgradable;

        // The same button has three meanings. "Replace" is shown when he works elsewhere or
        // nowhere and no slot is free here.
        string action = WorksHere ? LocaleKey.UNEQUIP : StaffManager.Formation.FirstEmptySlot() != null ? LocaleKey.EQUIP : LocaleKey.REPLACE_STAFF;
        BtnStaffInfoEquip.Colored(WorksHere ? ButtonColor.White : ButtonColor.Green).Object.GetInChildren<Label>(includeHidden: true)!.Text = action.Locale();
    }

    void LevelUp()
    {
        // The level has to be raised first, because both refreshes read the new figures from the
        // same instance.
        StaffManager.Inventory.LevelUp(Staff);
        soundManager.PlayFXWithTaptic(SoundId.Upgrade);
        Refresh();
        facts.Celebrate();
        Screen?.Refresh();
    }

    /// <summary>With every slot taken he stays selected, and the player chooses whom he replaces.</summary>
    void EquipOrRest()
    {
        // When no slot is free nothing follows but closing: the list keeps its selection, and its
        // next pressed slot takes him.
        Close();
        DrawTutorial.Play(DrawTutorial.Done);
        if (WorksHere)
        {
            // The formation is changed directly here, and Deselect brings the redraw. Equipping
            // goes through the screen instead, which also celebrates the slot and welcomes him in
            // the lounge.
            StaffManager.Formation.UnEquip(Staff);
            Screen?.Deselect();
        }
        else if (StaffManager.Formation.FirstEmptySlot() is { } slot)
        {
            Screen?.Equip(Staff, slot);
        }
    }
}
