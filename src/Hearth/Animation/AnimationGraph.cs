namespace Hearth;

/// <summary>What a kind of figure can do, and what makes it change from one thing to another. Written once, shared by all of the kind.</summary>
public sealed class AnimationGraph
{
    readonly Dictionary<string, AnimationState> states = [];
    readonly Dictionary<string, float> defaults = [];
    readonly HashSet<string> triggers = [];
    readonly HashSet<string> leftInTime = [];
    readonly List<AnimationChange> changes = [];
    readonly List<(string Parameter, Clip Clip)> overlays = [];

    /// <summary>Where every figure begins: the state that was added first.</summary>
    public AnimationState? First { get; private set; }

    public IReadOnlyList<AnimationChange> Changes => changes;

    /// <summary>Clips laid over the state, each as strongly as its parameter says, from 0 to 1.</summary>
    public IReadOnlyList<(string Parameter, Clip Clip)> Overlays => overlays;

    public AnimationGraph Add(AnimationState state)
    {
        states[state.Name] = state;
        First ??= state;
        return this;
    }

    public AnimationGraph Change(string? from, string to, float fadeSeconds, params Condition[] when) =>
        Add(new AnimationChange(from, to, fadeSeconds, when));

    public AnimationGraph Add(AnimationChange change)
    {
        changes.Add(change);
        if (change is { From: { } from, After: > 0 })
            leftInTime.Add(from);
        return this;
    }

    public AnimationGraph Overlay(string parameter, Clip clip)
    {
        overlays.Add((parameter, clip));
        return this;
    }

    /// <summary>A number that is not 0 until somebody sets it.</summary>
    public AnimationGraph Number(string parameter, float value)
    {
        defaults[parameter] = value;
        return this;
    }

    /// <summary>A parameter that goes off by itself once it has changed the state.</summary>
    public AnimationGraph Trigger(string parameter)
    {
        triggers.Add(parameter);
        return this;
    }

    public AnimationState? Find(string name) => states.GetValueOrDefault(name);

    internal float DefaultOf(string parameter) => defaults.GetValueOrDefault(parameter);

    /// <summary>Whether a state may be left without any parameter changing, just because it has gone on long enough.</summary>
    internal bool IsLeftInTime(AnimationState state) => leftInTime.Contains(state.Name);

    internal bool IsTrigger(string parameter) => triggers.Contains(parameter);
}
