namespace Vantrel.Util;

/// <summary>
/// Gives jobs one step in every frame, whatever they await, for code that has no component of its own. Each job is a
/// routine of one object that outlives scenes, and is known by a key that no other job ever gets.
/// </summary>
public sealed class UpdateService : Component
{
    static UpdateService? instance;
    static int lastKey;

    readonly Dictionary<int, (Steps Job, Action<int>? Callback)> jobs = [];

    static UpdateService Instance => instance = instance.OrNull() ?? Make();

    /// <summary>The first step runs at once. The callback gets the key when the job ends by itself. Adding a job again keeps its key.</summary>
    public static int AddJob(Steps job, Action<int>? callback = null)
    {
        if (job == Steps.None)
            throw new ArgumentException("UpdateService : job is null");
        UpdateService service = Instance;
        int known = service.jobs.FirstOrDefault(entry => entry.Value.Job == job).Key;
        int key = known != 0 ? known : ++lastKey;
        bool goesOn = job.Advance() != null;
        service.jobs[key] = (job, callback);
        if (!goesOn)
            service.Finish(key);
        else if (known == 0)
            service.StartRoutine(service.Advance(key, job));
        return key;
    }

    public static bool ContainsJob(int key) => instance.Exists() && instance.jobs.ContainsKey(key);

    /// <summary>The job is given up in the next frame, and its callback is not called.</summary>
    public static bool RemoveJob(int key) => instance.Exists() && instance.jobs.Remove(key);

    /// <summary>The room to reserve for that many jobs.</summary>
    public static int GetOptimalCapacity(int count) => PoolBase<object>.GetOptimalCapacity(count);

    static UpdateService Make()
    {
        var host = new SceneObject(nameof(UpdateService));
        host.KeepAcrossScenes();
        return host.Add<UpdateService>();
    }

    async Steps Advance(int key, Steps job)
    {
        try
        {
            do
                await Wait.NextFrame;
            while (jobs.ContainsKey(key) && job.Advance() != null);
            Finish(key);
        }
        finally
        {
            // A job that throws is logged like any routine, and forgotten here.
            jobs.Remove(key);
            job.End();
        }
    }

    void Finish(int key)
    {
        if (jobs.Remove(key, out (Steps Job, Action<int>? Callback) ended))
            ended.Callback?.Invoke(key);
    }
}
