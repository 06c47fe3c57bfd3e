using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>The buttons that open the offices' panels from anywhere.</summary>
public sealed class UpgradeHud : IFeature, ITellsState
{
    UpgradeButton playerPBtn = null!;
    UpgradeButton workerPBtn = null!;
    UpgradeButton playerTotalUpgradeButton = null!;

    /// <summary>False from a watched video to the step that it paid: one advert is enough.</summary>
    public bool canShowPlaque { get; set; } = true;

    /// <summary>The staff office of the cook's zone, or else the first that stands.</summary>
    internal static HRUpgradeArea? NearestStaffOffice =>
        StaffOfficeIn(gameManager.CurStage.Player.Zone) ?? StaffOfficeIn(Zone.Zone_1) ?? StaffOfficeIn(Zone.Zone_2);

    /// <summary>What the plain player can buy in the panels.</summary>
    public static IEnumerable<Offer> Offers() => uiManager.Windows.HoldsCook ? [] :
        [.. uiManager.Upgrades.playerPBtn.Offers(), .. uiManager.Upgrades.workerPBtn.Offers(), .. uiManager.Upgrades.playerTotalUpgradeButton.Offers()];

    public void OpenWorkUpgrade() => NearestStaffOffice?.OpenUI();

    public void OpenTotal()
    {
        if (gameManager.IsEventStage())
            OpenEvent(Zone.Zone_1, onlyPage: null);
        else
            uiManager.Windows.Open<PlayerTotalUpgradeUI>();
    }

    public void OpenEvent(Zone zone, int? onlyPage) => uiManager.Windows.Open<PlayerTotalEventUpgradeUI>(panel => panel.Fill(zone, onlyPage));

    public void CloseTotal()
    {
        uiManager.Windows.Close<PlayerTotalUpgradeUI>();
        uiManager.Windows.Close<PlayerTotalEventUpgradeUI>();
    }

    public void PlayPlaque(string adName)
    {
        if (canShowPlaque)
            Rv.AD.OpenPlaque(adName);
        canShowPlaque = true;
    }

    /// <summary>Shows the buttons of the offices that stand. Staff has a button of its own, and so has an event.</summary>
    public void ShowButtons()
    {
        bool isMain = !gameManager.IsEventStage();
        playerPBtn.Show(isMain && gameManager.PlayerUpgradeAreaOpenArea.Exists(static pad => pad.playerUpgradeArea.Object.ActiveInHierarchy));
        workerPBtn.Show(isMain && gameManager.IsStaffHired && NearestStaffOffice != null);
        playerTotalUpgradeButton.Show(gameManager.CheckPlayerTotalUpgradeButtonTime());
        ShowRedDots();
    }

    public void ShowRedDots()
    {
        playerPBtn.ShowRedDot();
        workerPBtn.ShowRedDot();
        playerTotalUpgradeButton.ShowRedDot();
    }

    void IFeature.EnterStage()
    {
        playerPBtn ??= AddButton("PlayerUpgradeButton", "IconCook", uiManager.PlayerUpgradeUIOpen, SkillTable.Player);
        workerPBtn ??= AddButton("WorkerUpgradeButton", "IconStaff", OpenWorkUpgrade, SkillTable.Workers);
        playerTotalUpgradeButton ??= AddButton("PlayerTotalUpgradeButton", "IconUpgrade", OpenTotal, SkillTable.Total, SkillTable.Workers);
        gameManager.MoneyChange += ShowRedDots;
        ShowButtons();
    }

    void IFeature.LeaveStage() => gameManager.MoneyChange -= ShowRedDots;

    void ITellsState.TellState(JsonObject state) => state["skills"] = new JsonObject(
        (gameManager.IsEventStage() ? SkillTable.Total : SkillTable.Player).Concat(SkillTable.Workers)
            .Select(static skill => KeyValuePair.Create(skill.Name, (JsonNode?)skill.Level(Zone.Zone_1))));

    static UpgradeButton AddButton(string name, string icon, Action open, IReadOnlyList<Skill> skills, IReadOnlyList<Skill>? others = null) =>
        new(uiManager.Places.Left.AddHudButton(name, icon, open), skills, others);

    // Between two zones the cook is in none.
    static HRUpgradeArea? StaffOfficeIn(Zone zone) =>
        gameManager.ZoneHRUpgradeAreaOpenAreas.ElementAtOrDefault((int)zone)?.Find(static pad => pad.hrUpgradeArea.Object.ActiveInHierarchy)?.hrUpgradeArea;
}
