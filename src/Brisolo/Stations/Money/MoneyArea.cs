namespace Brisolo;

/// <summary>The notes that guests leave somewhere, until the player sweeps them up.</summary>
public sealed class MoneyArea : Area
{
    /// <summary>What lies here from the start.</summary>
    public int moneyCount = 10;

    /// <summary>Everything that lies here, in notes of the restaurant, whether it is shown or not.</summary>
    public int MoneyCountForData { get; private set; }

    /// <summary>Under which name the money is counted in the statistics.</summary>
    public string TransactionSystemName { get; set; } = "Start_Money";

    public void AddMoneyCount(int _count)
    {
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetMoneyCount(int count) => MoneyCountForData = count;
}
