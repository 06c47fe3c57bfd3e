namespace Vantrel.Statics;

/// <summary>The piles of applicants that staff is drawn from.</summary>
public enum EDrawPackType
{
    None,
    New,
    Junior,
    Senior,
    Director,
    Total,
}
