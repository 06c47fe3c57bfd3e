namespace Zt;

/// <summary>The publisher's settings for one game.</summary>
public sealed class GameConfig : JsonRecord
{
    public string pellum_ad_flag = "";
    public string config = "";
    public string cash = "";
    public string late_config = "";
    public string level_config = "";
}
