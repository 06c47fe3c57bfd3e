namespace Rv;

/// <summary>Carries the routines of all tasks, and knows which are under way.</summary>
public sealed class TaskManager : SingletonComponent<TaskManager>
{
    readonly List<Task> tasks = [];
    uint nextTaskId;

    /// <summary>For a look at what runs.</summary>
    public IReadOnlyList<Task> taskInfos => tasks;

    public static Task StartTask(Steps? routine, Action<Task>? onCompleted = null) => Task.Start(routine, onCompleted);

    public static Task CreateTask(Steps? routine, Action<Task>? onCompleted, bool autoStart) => Task.Create(routine, onCompleted, autoStart);

    public void AddTask(Task task)
    {
        if (!tasks.Contains(task))
            tasks.Add(task);
    }

    internal uint NextTaskId() => ++nextTaskId;

    protected override void OnFrame() => tasks.RemoveAll(static task => task.IsCompleted || task.IsStoped);
}
