namespace Brisolo;

/// <summary>Follows the links in the text that asks for consent. Whoever connects a service enters the addresses of its pages.</summary>
public sealed class BrightDataTMPLink : TMProHyperLink
{
    public const string PublicWebData = nameof(PublicWebData);

    public string brightData = "";
    public string privacyPolicy = "";
    public string eula = "";
    public string learnMore = "";

    public Action? AskedForDetails { get; set; }

    protected override void Follow(string link)
    {
        string address = link switch
        {
            "BrightData" => brightData,
            "PrivacyPolicy" => privacyPolicy,
            "EULA" => eula,
            "LearnMore" => learnMore,
            _ => "",
        };
        if (address.Length > 0)
            base.Follow(address);
        else if (link == PublicWebData)
            AskedForDetails?.Invoke();
    }
}
