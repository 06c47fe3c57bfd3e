namespace Brisolo;

public enum EDistrictAreaState
{
    /// <summary>The restaurant has too few stars.</summary>
    Lock,

    /// <summary>For sale.</summary>
    UnLock,

    /// <summary>Bought.</summary>
    Expand,
}
