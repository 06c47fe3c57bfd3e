/*
 * Lays out the rewards of one PopupData in a grid and, on closing, sends currency icons flying
 * from their cells. Build has to come before Fill, which sizes the grid it made, and OnClose works
 * from the cells that Fill showed. No amount is paid here: RewardHelper adds the rewards to the
 * balances, and this window only shows them.
 */
using Brisolo.Game.Helper;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Shows up to five things that the player was just given. When it closes, the currencies among them fly to their boxes.</summary>
public sealed class GetRewardPopup : Window
{
    const int MostCells = 5;
    const int MostIcons = 15;

    GridLayout _gridLayout = null!;
    ViewList<RewardCell> cells = null!;
    Label names = null!;
    bool isMaxMoney;

    /// <summary>
    /// Types and amounts are paired by position, and pairing ends with the shorter array. The first
    /// five pairs are taken before unknown types are dropped, so a dropped one is not replaced by
    /// the sixth.
    /// </summary>
    public void Fill(PopupData entry)
    {
        (ERewardType Type, int Value)[] rewards =
            [.. entry.rewardType.Zip(entry.rewardValue).Take(MostCells).Where(static reward => reward.First != ERewardType.Unknown)];
        (float size, float spacing) = LayoutOf(rewards.Length);
        (_gridLayout.CellSize, _gridLayout.Spacing) = (new Vector2(size), new Vector2(spacing, 0));
        // Spacing is zero or negative, so its opposite is the overlap. With three rewards cells
        // overlap by 40; each card then draws in by (40 + 12) / 2 = 26 per side, which leaves 12
        // between neighbours.
        cells.Show(rewards, (cell, reward) => cell.Show(reward.Type, reward.Value, overlap: -spacing, entry.isMaxMoney));
        // Only boosts have names. Empty ones are dropped so that no separator stands alone, and
        // with none left the line is hidden.
        names.Text = string.Join("、", rewards.Select(static reward => RewardHelper.NameOf(reward.Type)).Where(static name => name.Length > 0));
        names.Object.Active = names.Text.Length > 0;
        // Kept for OnClose, which has to choose between the two money purses after the entry is
        // gone.
        isMaxMoney = entry.isMaxMoney;
    }

    public void GetRewardPopupClose() => Close();

    public override void FillWithSample() => Fill(new PopupData(
        ERewardPopupType.Reward, [ERewardType.Money, ERewardType.Jewel, ERewardType.PlayerSpeedBuff], [2500, 5, 3], isForceOpen: false, isMaxMoney: false));

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.CONGRATULATION.Locale(), "RibbonRed", hasCross: false);
        Frame!.AddCelebration();
        SceneObject grid = body.AddGrid("Rewards", 0, 0);
        _gridLayout = grid.Get<GridLayout>()!;
        _gridLayout.Columns = MostCells;
        cells = new(grid, RewardCell.Build);
        names = body.AddParagraph("Boosts", "");
        CloseButton = body.AddButton("CloseButton", ButtonColor.Green, LocaleKey.Get.Locale()).OnClick(GetRewardPopupClose);
    }

    protected override void OnClose()
    {
        foreach (RewardCell cell in cells.Shown)
        {
            // Boosts and outfits yield a null effector, which the pattern rejects, so nothing
            // flies for them. Jewels and tokens send one icon each up to 15, so 40 jewels send 15;
            // money goes by steps, and 2500 sends 10.
            if (FlightOf(cell.Type, cell.Value) is ({ } effector, int icons))
                Common.Helper.CurrencyEffectorPlay(effector, icons, spreadPoint: cell.Object);
        }

        // Outside the loop, so it sounds once however many cells there are.
        soundManager.PlayFX(SoundId.GetMoney);

        // Whoever gave it may have kept it from the purses on the screen until now.
        gameManager.TellOfCurrencies();
    }

    /// <summary>The more there are, the smaller and the closer together.</summary>
    static (float Size, float Spacing) LayoutOf(int count) => count switch
    {
        3 => (230, -40),
        4 => (175, -30),
        5 => (140, -30),
        _ => (256, 0),
    };

    (CustomeCurrencyEffector? Effector, int Icons) FlightOf(ERewardType type, int value) => type switch
    {
        ERewardType.Token => (uiManager.TokenEffector, Math.Min(value, MostIcons)),
        ERewardType.Jewel => (uiManager.JewelEffector, Math.Min(value, MostIcons)),
        ERewardType.Money => (isMaxMoney ? uiManager.MaxMoneyEffector : uiManager.MoneyEffector, value < 1000 ? 5 : value < 5000 ? 10 : MostIcons),
        _ => default,
    };
}
