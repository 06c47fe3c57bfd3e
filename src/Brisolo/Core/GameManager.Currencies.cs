using Vantrel.Statics;

namespace Brisolo;

/// <summary>The files of the purses and the jewels, and what older games kept in the preferences instead.</summary>
public sealed partial class GameManager
{
    const string CurrencySplitKey = "CurrencySplit";

    /// <summary>Which of the shared purses the purses from 3 on begin with, once a switch gives each restaurant its own.</summary>
    static readonly (int From, int To)[] PurseSplit = [(0, 3), (0, 4), (1, 5), (1, 6), (2, 7), (2, 8), (2, 9)];

    IEnumerable<StageData> AllStageData => _stageManager.stageData.Concat(_stageManager.eventStageData);

    /// <summary>Keeps what was earned or spent. The restaurant is saved along with it, so that nothing is paid and not had.</summary>
    public void SaveMoneyFile() => SaveInstanceData();

    /// <summary>Lets everybody read the purses again, after something came in without a word.</summary>
    public void TellOfCurrencies()
    {
        MoneyChange?.Invoke();
        JewelChange?.Invoke();
        TokenChange?.Invoke();
    }

    public bool SaveJewelTokenFile() => maySave && jewels.Save();

    void LoadCurrencies()
    {
        purses.Load();
        areCurrenciesNew = purses.IsEmpty;
        if (purses.IsEmpty)
        {
            foreach (int purse in AllStageData.Select(row => row.money_index).Distinct())
                purses[purse] = oldKeys.Take($"Money_{purse}");
        }

        SplitPurses();
        purses[0] = Math.Max(purses[0], oldKeys.Take("Money"));
        foreach (int stageId in _stageManager.eventStageData.Select(row => row.stage_id))
            purses[stageId] = Math.Max(purses[stageId], oldKeys.Take($"EventMoney{stageId}"));

        _ticket = Preferences.GetInt(TicketKey);
        areCurrenciesNew |= !jewels.Load();
        int oldJewels = oldKeys.Take("Jewel");
        int oldTokens = oldKeys.Take("Token");
        jewels.Jewel = jewels.Jewel == 0 ? oldJewels : jewels.Jewel;
        jewels.Token = jewels.Token == 0 ? oldTokens : jewels.Token;
    }

    void SplitPurses()
    {
        bool isSplit = AllStageData.Any(row => row.money_index == PurseSplit[0].To);
        if (!isSplit)
            Preferences.Delete(CurrencySplitKey);
        if (Preferences.GetBool(CurrencySplitKey))
            return;
        foreach ((int from, int to) in PurseSplit)
        {
            if (purses.Has(from) && !purses.Has(to))
                purses[to] = purses[from];
        }

        if (isSplit)
            Preferences.SetBool(CurrencySplitKey, true);
    }
}
