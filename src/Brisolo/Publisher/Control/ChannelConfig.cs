using Zt.Extend;

namespace Rv;

/// <summary>What the channel file says for one shop that sells the game. A missing key keeps its default.</summary>
public sealed class ChannelConfig : JsonRecord
{
    /// <summary>"def" serves every channel that has no entry of its own.</summary>
    public string channel = "";
    public bool oppoHutui = true;
    public bool moregame;
    public bool skipBanner;
    public bool skipLoadmsg;
    public bool skipAd;
    public bool skipPlaqueAd;
    public bool tool;

    /// <summary>Seconds between online rewards. A phone asks the publisher's server; the stand-in answers with this.</summary>
    public string zdcp = "";

    /// <summary>The service that tells where a player is, and its key. The shipped game names none.</summary>
    public string locationUrl = "";
    public string locationKey = "";

    /// <summary>The service that answers with the two letters of his country.</summary>
    public string countryUrl = "";
}
