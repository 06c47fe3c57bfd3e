namespace Zt;

/// <summary>What happens to the advert at the start of the program.</summary>
public enum CoolSplash
{
    Show,
    Error,
    Close,
    Loading,
    OpenSuccess,
    OpenFail,
}
