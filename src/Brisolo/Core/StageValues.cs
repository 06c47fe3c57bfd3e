namespace Brisolo;

/// <summary>Something of which each restaurant has its own, such as a boost. It lasts as long as the program runs.</summary>
public sealed class StageValues<T>(Func<T> first)
{
    readonly Dictionary<int, T> values = [];

    public T this[int stageId]
    {
        get => values.TryGetValue(stageId, out T? value) ? value : values[stageId] = first();
        set => values[stageId] = value;
    }

    /// <summary>That of the restaurant that the player is in.</summary>
    public T Current
    {
        get => this[gameManager.StageId];
        set => this[gameManager.StageId] = value;
    }
}
