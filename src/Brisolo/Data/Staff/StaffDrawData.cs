namespace Vantrel.Statics;

/// <summary>Price and limits of one way to draw. The row's id is its <see cref="EDrawType"/>.</summary>
public sealed class StaffDrawData : Data
{
    public int cool_time;
    public int cost_type;
    public int cost_value;
    public int draw_limit;
    public int draw_type;
    public int draw_value;
    public int sub_cool_time;

    static StaffDrawData() => DataBase.Cleared += Data.Clear;

    public static Dictionary<EDrawType, StaffDrawData> Data { get; } = [];

    public override void ParseJson() => Data.Add((EDrawType)id, this);
}
