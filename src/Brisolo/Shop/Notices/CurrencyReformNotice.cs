namespace Brisolo.Shop;

/// <summary>Only who had the fourth restaurant before purses were split needs to be told, and only at his first start since.</summary>
public sealed class CurrencyReformNotice : IFeature
{
    internal const string ToldKey = "CurrencyReformPopup";
    internal const int FirstStageWithOwnPurse = 3;

    bool isDue;

    void IFeature.Load()
    {
        isDue = !Preferences.GetBool(ToldKey) && StageManager.IsOpened(FirstStageWithOwnPurse);
        Preferences.SetBool(ToldKey, true);
    }

    void IFeature.AfterStart()
    {
        if (isDue)
            uiManager.OpenCurrencyReformPopup();
    }
}
