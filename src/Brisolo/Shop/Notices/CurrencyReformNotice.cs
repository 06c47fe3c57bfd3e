namespace Brisolo.Shop;

/// <summary>Only who had the fourth restaurant before purses were split needs to be told, and only at his first start since.</summary>
public sealed class CurrencyReformNotice : IFeature
{
    const string ToldKey = "CurrencyReformPopup";
    const int FirstStageWithOwnPurse = 3;

    bool isDue;

    void IFeature.Load() => isDue = !Preferences.GetBool(ToldKey) && StageManager.IsOpened(FirstStageWithOwnPurse);

    void IFeature.AfterStart()
    {
        Preferences.SetBool(ToldKey, true);
        if (isDue)
            Singletons.uiManager.OpenCurrencyReformPopup();
    }
}
