namespace Brisolo;

/// <summary>Where the cook changes clothes: stepping on its mat opens the skin screen, once for each visit.</summary>
public sealed class SkinRoom : Office
{
    public override void OpenUI() => uiManager.SkinShopOpen(isForceOpen: false);

    /// <summary>The cook can't walk away while the skin screen is open.</summary>
    public override void CloseUI()
    {
    }
}
