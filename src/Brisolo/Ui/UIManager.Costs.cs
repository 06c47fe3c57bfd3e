namespace Brisolo;

/// <summary>Prices as players read them.</summary>
public sealed partial class UIManager
{
    /// <summary>A line for each kind of thing that is asked for. Prices count notes; players read what these are worth.</summary>
    public static string GetCreateCostText(Dictionary<ItemType, int>? cost)
    {
        int moneyUnit = Singletons.gameManager.CurStageData?.money_unit ?? 0;
        return string.Join('\n', (cost ?? []).Where(part => part.Key != ItemType.EmptyCup).Select(TextOf));

        string TextOf(KeyValuePair<ItemType, int> part) =>
            Common.Helper.GetCountText((float)part.Value * (part.Key == ItemType.Money ? moneyUnit : 1));
    }
}
