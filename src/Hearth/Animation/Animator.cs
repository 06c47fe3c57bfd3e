namespace Hearth;

/// <summary>
/// Plays an animation graph for one figure. Parameters, states and events belong to the game and run without a
/// window; only poses are left to whoever draws, see Animator.Sample.cs. Switched off, it forgets everything.
/// </summary>
public sealed partial class Animator : Component
{
    readonly Dictionary<string, float> parameters = [];
    AnimationGraph? graph;
    AnimationState? state;
    AnimationState? oldState;
    double oldTime;
    float fadeSeconds;
    float fadePassed;
    bool hasNews;      // most figures do the same for hundreds of frames: no need to ask each time

    /// <summary>Told the names of a state's events as they come up.</summary>
    public event Action<string>? Event;

    public AnimationGraph? Graph
    {
        get => graph;
        set
        {
            graph = value;
            Begin(value?.First, 0);
        }
    }

    public string StateName => state?.Name ?? "";

    /// <summary>How often the state has been played: 0.5 is the middle, 1 the end, 1.5 the middle of the second time.</summary>
    /// <remarks>A cashier stays in one state for weeks, and a float would be too coarse for a frame within days.</remarks>
    public double NormalizedTime { get; private set; }

    public float Speed { get; set; } = 1;

    public void SetBool(string name, bool value) => SetFloat(name, value ? 1 : 0);

    public void SetFloat(string name, float value)
    {
        if (GetFloat(name) == value)
            return;
        parameters[name] = value;
        hasNews = true;
    }

    public void SetTrigger(string name) => SetFloat(name, 1);

    public bool GetBool(string name) => GetFloat(name) != 0;

    public float GetFloat(string name) =>
        parameters.TryGetValue(name, out float value) ? value : graph?.DefaultOf(name) ?? 0;

    /// <summary>Starts a state from its beginning, at once.</summary>
    public void Play(string stateName) => CrossFade(stateName, 0);

    /// <summary>Starts a state from its beginning and lets the old one melt into it.</summary>
    public void CrossFade(string stateName, float seconds)
    {
        if (graph?.Find(stateName) is { } next)
            Begin(next, seconds);
        else
            Log.Error($"The animator of {Object.Name} has no state {stateName}.");
    }

    /// <summary>Takes up what has been set at once, for a thing that nobody may see as it was before.</summary>
    public void Refresh()
    {
        if (state == null)
            return;
        FollowChanges();
        state.Act?.Invoke(Object, state.SecondsAt(NormalizedTime));
    }

    protected override void OnFrame()
    {
        if (state == null)
            return;
        if (hasNews || graph!.IsLeftInTime(state))
            FollowChanges();
        MoveOn();
    }

    protected override void OnDisable()
    {
        parameters.Clear();
        Begin(graph?.First, 0);
    }

    void Begin(AnimationState? next, float fade)
    {
        (oldState, oldTime) = (fade > 0 ? state : null, NormalizedTime);
        (fadeSeconds, fadePassed) = (fade, 0);
        state = next;
        NormalizedTime = 0;
        hasNews = true;
    }

    void FollowChanges()
    {
        hasNews = false;
        for (int i = 0; i < graph!.Changes.Count; i++)
        {
            AnimationChange change = graph.Changes[i];
            if (!change.IsOpen(this, state!) || graph.Find(change.To) is not { } next)
                continue;
            foreach (Condition condition in change.When)
            {
                if (graph.IsTrigger(condition.Parameter))
                    parameters[condition.Parameter] = 0;
            }

            if (next != state)
                Begin(next, change.FadeSeconds);
            return;
        }
    }

    void MoveOn()
    {
        AnimationState playing = state!;
        fadePassed += Clock.Delta;
        if (fadePassed >= fadeSeconds)
            oldState = null;
        else
            oldTime += StepOf(oldState!);

        double before = NormalizedTime;
        NormalizedTime += StepOf(playing);
        if (playing.Loops || before < 1)
            playing.Act?.Invoke(Object, playing.SecondsAt(NormalizedTime));
        foreach ((float at, string name) in playing.Events)
        {
            if (playing.Passes(at, before, before + StepOf(playing)))
                Event?.Invoke(name);
        }
    }

    /// <summary>What part of a state this frame is long.</summary>
    float StepOf(AnimationState moving)
    {
        float speed = moving.SpeedParameter is { } parameter ? Speed * GetFloat(parameter) : Speed;
        return Clock.Delta * speed / moving.Seconds;
    }
}
