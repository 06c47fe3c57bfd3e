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

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    /// <summary>The staff office of the cook's zone, or else the first that stands.</summary>
    internal static HRUpgradeArea? NearestStaffOffice => StaffOfficeIn(Game.CurStage.Player.Zone) ?? StaffOfficeIn(Zone.Zone_1) ?? StaffOfficeIn(Zone.Zone_2);

    /// <summary>What the plain player can buy in the panels.</summary>
    public static IEnumerable<Offer> Offers() => Ui.Windows.HoldsCook ? [] :
        [.. Ui.Upgrades.playerPBtn.Offers(), .. Ui.Upgrades.workerPBtn.Offers(), .. Ui.Upgrades.playerTotalUpgradeButton.Offers()];

    public void OpenWorkUpgrade() => NearestStaffOffice?.OpenUI();

    public void OpenTotal()
    {
        if (Game.IsEventStage())
            OpenEvent(Zone.Zone_1, onlyPage: null);
        else
            Ui.Windows.Open<PlayerTotalUpgradeUI>();
    }

    public void OpenEvent(Zone zone, int? onlyPage) => Ui.Windows.Open<PlayerTotalEventUpgradeUI>(panel => panel.Fill(zone, onlyPage));

    public void CloseTotal()
    {
        Ui.Windows.Close<PlayerTotalUpgradeUI>();
        Ui.Windows.Close<PlayerTotalEventUpgradeUI>();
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
        bool isMain = !Game.IsEventStage();
        playerPBtn.Show(isMain && Game.PlayerUpgradeAreaOpenArea.Exists(static pad => pad.playerUpgradeArea.Object.ActiveInHierarchy));
        workerPBtn.Show(isMain && Game.IsStaffHired && NearestStaffOffice != null);
        playerTotalUpgradeButton.Show(Game.CheckPlayerTotalUpgradeButtonTime());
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
        playerPBtn ??= new UpgradeButton(Ui.Places.Left.AddHudButton("PlayerUpgradeButton", "IconCook", Ui.PlayerUpgradeUIOpen), SkillTable.Player);
        workerPBtn ??= new UpgradeButton(Ui.Places.Left.AddHudButton("WorkerUpgradeButton", "IconStaff", OpenWorkUpgrade), SkillTable.Workers);
        playerTotalUpgradeButton ??= new UpgradeButton(
            Ui.Places.Left.AddHudButton("PlayerTotalUpgradeButton", "IconUpgrade", OpenTotal), [.. SkillTable.Total, .. SkillTable.Workers]);
        Game.MoneyChange += ShowRedDots;
        ShowButtons();
    }

    void IFeature.LeaveStage() => Game.MoneyChange -= ShowRedDots;

    void ITellsState.TellState(JsonObject state) => state["skills"] = new JsonObject(
        (Game.IsEventStage() ? SkillTable.Total : SkillTable.Player).Concat(SkillTable.Workers)
            .Select(static skill => KeyValuePair.Create(skill.Name, (JsonNode?)skill.Level(Zone.Zone_1))));

    // Between two zones the cook is in none.
    static HRUpgradeArea? StaffOfficeIn(Zone zone) =>
        Game.ZoneHRUpgradeAreaOpenAreas.ElementAtOrDefault((int)zone)?.Find(static pad => pad.hrUpgradeArea.Object.ActiveInHierarchy)?.hrUpgradeArea;
}
