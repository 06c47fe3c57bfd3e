namespace Brisolo;

/// <summary>Which label of the restaurant lies over which, where they meet.</summary>
public enum LabelRank
{
    /// <summary>"MAX" and the rings over those who take their time: half of one says as much.</summary>
    Mark = -1,

    /// <summary>Orders, prices and amounts.</summary>
    Usual,

    Arrow,

    /// <summary>What the cook has just earned. It is gone in a second.</summary>
    Gain,
}
