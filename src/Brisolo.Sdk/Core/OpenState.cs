namespace Zt;

/// <summary>What became of a web game.</summary>
public enum OpenState
{
    Close,
    Success,
    Fail,
}
