namespace Zt.Extend;

/// <summary>Callbacks that wait in line under an action. Each answer goes to the oldest.</summary>
sealed class AnswerQueues
{
    readonly Dictionary<string, Queue<Action<bool, string>?>> waiting = [];

    public void Add(string action, Action<bool, string>? callback)
    {
        waiting.TryAdd(action, []);
        waiting[action].Enqueue(callback);
    }

    public void Answer(string action, bool isSuccess, string info)
    {
        if (waiting.TryGetValue(action, out Queue<Action<bool, string>?>? line) && line.TryDequeue(out Action<bool, string>? oldest))
            oldest?.Invoke(isSuccess, info);
    }
}
