namespace Zt;

/// <summary>How the page of the privacy policy looks.</summary>
public sealed class PrivacyConfig : JsonRecord
{
    public string company = "";
    public string title = "隐私政策";
    public string headerBgColor = "#1E90FF";
    public bool isShowHeader = true;
}
