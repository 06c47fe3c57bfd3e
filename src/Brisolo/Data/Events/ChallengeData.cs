namespace Vantrel.Statics;

/// <summary>A race for sales against four ghosts. The game ships no such table; of several rows the last would count.</summary>
public sealed class ChallengeData : Data
{
    public int interval;
    public int duration;
    public float ghost1_sale_interval, ghost2_sale_interval, ghost3_sale_interval, ghost4_sale_interval;
    public int ghost1_sale_min_value, ghost2_sale_min_value, ghost3_sale_min_value, ghost4_sale_min_value;
    public int ghost1_sale_max_value, ghost2_sale_max_value, ghost3_sale_max_value, ghost4_sale_max_value;

    public static Challenge? Data { get; private set; }

    static ChallengeData() => DataBase.Cleared += static () => Data = null;

    public override void ParseJson() => Data = new Challenge(
        interval,
        duration,
        [ghost1_sale_interval, ghost2_sale_interval, ghost3_sale_interval, ghost4_sale_interval],
        [ghost1_sale_min_value, ghost2_sale_min_value, ghost3_sale_min_value, ghost4_sale_min_value],
        [ghost1_sale_max_value, ghost2_sale_max_value, ghost3_sale_max_value, ghost4_sale_max_value]);

    /// <summary>The lists have an entry for each ghost: how often it sells, and how much at least and at most.</summary>
    public sealed record Challenge(
        int Interval, int Duration, IReadOnlyList<float> GhostInterval, IReadOnlyList<int> GhostMinValue, IReadOnlyList<int> GhostMaxValue);
}
