namespace Brisolo;

/// <summary>The market that this build is made for, whatever language the device speaks.</summary>
public sealed class AppInfomation : Singleton<AppInfomation>
{
    public CountryCode countryCode => CountryCode.USA;

    public int countryIndex => (int)countryCode;

    protected override void OnWake() => Singletons.appInfomation = this;
}
