namespace Vantrel.Statics;

/// <summary>The price of a place in a restaurant for somebody who was drawn.</summary>
public sealed class StaffSlotData : Data
{
    public int cost_type;
    public int cost_value;

    static StaffSlotData() => DataBase.Cleared += Data.Clear;

    public static Dictionary<int, (ECurrencyType Type, int Value)> Data { get; } = [];

    public override void ParseJson() => Data.Add(id, ((ECurrencyType)cost_type, cost_value));
}
