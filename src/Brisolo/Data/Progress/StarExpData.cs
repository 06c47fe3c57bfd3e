namespace Vantrel.Statics;

/// <summary>How much star experience a facility brings.</summary>
public sealed class StarExpData : Data
{
    public int type;
    public int exp;
    public int exp_rv;

    public static Dictionary<EStarLevelFacilityType, StarExp> Data { get; } = [];

    static StarExpData() => DataBase.Cleared += Data.Clear;

    public override void ParseJson() => Data[(EStarLevelFacilityType)type] = new StarExp(exp, exp_rv);

    /// <summary>Experience for a plain look, and for one that was won by a video.</summary>
    public sealed record StarExp(int Exp, int ExpRv);
}
