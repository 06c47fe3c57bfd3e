namespace Brisolo;

/// <summary>How far a quest has come.</summary>
public enum EQuestState
{
    Unknown,
    Running,

    /// <summary>Its reward can be claimed.</summary>
    Complete,
    Rewarded,
    Waiting,
}
