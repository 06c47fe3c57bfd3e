namespace Game.Staff;

/// <summary>How far the show has come.</summary>
public enum EDirectionStep
{
    /// <summary>The folder is presented.</summary>
    First,

    /// <summary>It waits for a tap.</summary>
    Second,

    /// <summary>The staff walks in.</summary>
    Third,

    Resume,
}
