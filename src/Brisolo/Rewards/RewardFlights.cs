namespace Brisolo;

/// <summary>Icons that fly from a card or a button to their purse. They only show what has been paid already.</summary>
static class RewardFlights
{
    internal static void Jewels(int icons, SceneObject from) => Common.Helper.CurrencyEffectorPlay(uiManager.JewelEffector, icons, spreadPoint: from);

    internal static void Tokens(int icons, SceneObject from) => Common.Helper.CurrencyEffectorPlay(uiManager.TokenEffector, icons, spreadPoint: from);

    /// <summary>To the purse of the newest restaurant.</summary>
    internal static void Money(int icons, SceneObject from)
    {
        if (icons == 0)
            return;
        Common.Helper.CurrencyEffectorPlay(uiManager.MaxMoneyEffector, icons, spreadPoint: from);
        soundManager.PlayFX(SoundId.GetMoney);
    }
}
