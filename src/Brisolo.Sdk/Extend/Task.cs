namespace Zt.Extend;

/// <summary>Something to do every <paramref name="golableTime"/> whole seconds, <paramref name="rTimes"/> times; -1 for ever.</summary>
/// <param name="endFunc">Is told how many firings are still to come.</param>
/// <param name="target">Who owns the task.</param>
public sealed class Task(int golableTime, Action<int>? endFunc, string target, int rTimes)
{
    readonly bool isRecycle = rTimes == -1;
    int firingsLeft = rTimes;
    int cTime;
    bool pauseFlag;

    public string GetTarget() => target;

    public bool IsRecycle() => isRecycle;

    public bool IsEnd() => cTime >= golableTime;

    public bool IsRepeat() => firingsLeft > 0;

    public void Pause() => pauseFlag = true;

    public void Resume() => pauseFlag = false;

    public void Repeat() => firingsLeft--;

    public void Recycle() => cTime = 0;

    public void HeartBeat() => cTime += pauseFlag ? 0 : 1;

    public void CallEndFunc() => endFunc?.Invoke(firingsLeft);
}
