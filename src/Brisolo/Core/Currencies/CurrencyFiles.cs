using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Reads and writes the files of the purses and the jewels, and takes over what older games kept in the preferences instead.</summary>
public sealed class CurrencyFiles : IFeature
{
    const string CurrencySplitKey = "CurrencySplit";

    /// <summary>Which of the shared purses the purses from 3 on begin with, once a switch gives each restaurant its own.</summary>
    static readonly (int From, int To)[] PurseSplit = [(0, 3), (0, 4), (1, 5), (1, 6), (2, 7), (2, 8), (2, 9)];

    readonly OldKeys oldKeys = new();

    bool IFeature.IsVital => true;

    static Purses Purses => gameManager.Wallet.Purses;

    static JewelBox Jewels => gameManager.Jewels.Box;

    static IEnumerable<StageData> AllStageData => gameManager.StageManager.stageData.Concat(gameManager.StageManager.eventStageData);

    /// <summary>Lets everybody read all currencies again, after they were changed without an event. Prizes are counted from here on.</summary>
    public static void TellOfCurrencies()
    {
        gameManager.Wallet.TellOfPrizes();
        gameManager.Jewels.TellOfChange();
    }

    internal void Write()
    {
        FileIOUtil.Save(Purses.FileName, Purses.Text);
        Jewels.Save();
        oldKeys.Forget();
    }

    void IFeature.Load()
    {
        Purses.Load();
        if (Purses.IsEmpty)
        {
            foreach (int purse in AllStageData.Select(row => row.money_index).Distinct())
                Purses[purse] = oldKeys.Take($"Money_{purse}");
        }

        SplitPurses();
        Purses[0] = Math.Max(Purses[0], oldKeys.Take("Money"));
        foreach (int stageId in gameManager.StageManager.eventStageData.Select(row => row.stage_id))
            Purses[stageId] = Math.Max(Purses[stageId], oldKeys.Take($"EventMoney{stageId}"));

        Jewels.Load();
        int oldJewels = oldKeys.Take("Jewel");
        int oldTokens = oldKeys.Take("Token");
        Jewels.Jewel = Jewels.Jewel == 0 ? oldJewels : Jewels.Jewel;
        Jewels.Token = Jewels.Token == 0 ? oldTokens : Jewels.Token;
    }

    static void SplitPurses()
    {
        if (!AllStageData.Any(static row => row.money_index == PurseSplit[0].To))
        {
            Preferences.Delete(CurrencySplitKey);
            return;
        }

        if (Preferences.GetBool(CurrencySplitKey))
            return;

        // Where the switch was set once before, a purse may hold more already: nobody loses that.
        foreach ((int from, int to) in PurseSplit)
            Purses[to] = Math.Max(Purses[to], Purses[from]);
        Preferences.SetBool(CurrencySplitKey, true);
    }
}
