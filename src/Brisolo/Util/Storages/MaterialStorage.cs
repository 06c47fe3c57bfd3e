using Brisolo.Content;

namespace Brisolo;

/// <summary>Finds what a purse's notes are printed on. Models and icons are drawn once in each look.</summary>
public static class MaterialStorage
{
    public static MoneyLook? Get(MaterialId id) => MoneyLook.All.ElementAtOrDefault((int)id);

    /// <summary><see cref="MaterialId.Total"/> for what is no purse.</summary>
    public static MaterialId IdOf(int moneyIndex) => moneyIndex switch
    {
        >= StageManager.EVENT_STAGE_START_ID => MaterialId.Money_1000,
        >= 0 and <= (int)MaterialId.Money_9 => (MaterialId)moneyIndex,
        _ => MaterialId.Total,
    };
}
