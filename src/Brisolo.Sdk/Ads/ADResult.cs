namespace Zt;

/// <summary>How an advert ended.</summary>
public enum ADResult
{
    NotReady = -1,
    Success,
    Failed,
}
