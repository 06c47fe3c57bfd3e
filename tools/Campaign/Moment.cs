namespace Campaign;

/// <summary>One second of a stay: the money that came into the purse, and how the restaurant stood.</summary>
readonly record struct Moment(long Earned, int Progress, int Tables, int TablesTaken);
