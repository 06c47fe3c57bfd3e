namespace Vantrel.Statics;

/// <summary>A link in the chain of quests. Its id is its place, from 0.</summary>
public sealed class RollingQuestList : Data
{
    /// <summary>The id of a row in <see cref="RollingQuestData"/>.</summary>
    public int quest_type;

    public static Dictionary<int, int> Data { get; } = [];

    static RollingQuestList() => DataBase.Cleared += Data.Clear;

    public override void ParseJson() => Data[id] = quest_type;
}
