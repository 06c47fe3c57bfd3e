namespace Zt.Extend;

/// <summary>The SDK's countdowns in whole seconds. The core manager ticks them.</summary>
public static class TimerTask
{
    static readonly List<Task> taskList = [];

    static TimerTask() => Java.Connected += taskList.Clear;

    public static void AddTask(int golableTime, Action<int>? endFunc, string target, int rTimes) =>
        AddTask(new Task(golableTime, endFunc, target, rTimes));

    public static void AddTask(Task task) => taskList.Add(task);

    public static void RemoveTask(Task task) => RemoveAt(taskList.LastIndexOf(task));

    /// <summary>Removes only the newest task of that owner.</summary>
    public static void RemoveTaskByTarget(string target) => RemoveAt(taskList.FindLastIndex(task => task.GetTarget() == target));

    public static bool HaveTargetTask(string target) => taskList.Exists(task => task.GetTarget() == target);

    /// <summary>One second has passed.</summary>
    public static void InitTimer()
    {
        if (taskList.Count == 0)
            return;

        // Over a copy, since a task that fires may remove others.
        foreach (Task task in Enumerable.Reverse(taskList).ToArray().Where(taskList.Contains))
            HeartBeat(task);
    }

    static void HeartBeat(Task task)
    {
        task.HeartBeat();
        if (!task.IsEnd())
            return;
        if (task.IsRepeat())
        {
            task.Repeat();
        }
        else if (!task.IsRecycle())
        {
            RemoveTask(task);
            return;
        }

        task.Recycle();
        task.CallEndFunc();
    }

    static void RemoveAt(int index)
    {
        if (index >= 0)
            taskList.RemoveAt(index);
    }
}
