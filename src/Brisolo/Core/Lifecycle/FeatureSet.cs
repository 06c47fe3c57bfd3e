using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>The features of one game, and the calls that go to all of them. One that fails does not stop the others.</summary>
public sealed class FeatureSet(IReadOnlyList<object> members)
{
    readonly Dictionary<Type, object> byType = members.ToDictionary(static member => member.GetType());
    readonly IFeature[] features = [.. members.OfType<IFeature>()];
    readonly HashSet<IFeature> notLoaded = [];

    /// <summary>A vital feature could not load, or not enter a stage: what is in memory must not replace the save.</summary>
    public bool HasVitalFailed { get; private set; }

    public T Get<T>()
        where T : class => (T)(byType.GetValueOrDefault(typeof(T))
            ?? throw new InvalidOperationException($"{typeof(T).Name} is not in {nameof(GameFeatures)}, or no game is running."));

    public void Load()
    {
        notLoaded.UnionWith(Call(features, nameof(Load), static feature => feature.Load()));
        HasVitalFailed |= notLoaded.Any(static feature => feature.IsVital);
    }

    public void EnterStage()
    {
        foreach (IFeature feature in features)
        {
            // Noted at once: a feature further down may want to save.
            if (!Call(feature, nameof(EnterStage), static feature => feature.EnterStage()))
                HasVitalFailed |= feature.IsVital;
        }
    }

    public void Run(Component host) => Call(features, nameof(Run), feature => host.StartRoutine(feature.Run(), feature.GetType().Name));

    public void OpenStage() => Call(features, nameof(OpenStage), static feature => feature.OpenStage());

    public void AfterStart() => Call(features, nameof(AfterStart), static feature => feature.AfterStart());

    public void Save() => Call(features.Except(notLoaded), nameof(Save), static feature => feature.Save());

    public void LeaveStage() => Call(Enumerable.Reverse(features), nameof(LeaveStage), static feature => feature.LeaveStage());

    /// <summary>Only plain types: the scripted player finds components by itself.</summary>
    public void TellState(JsonObject state)
    {
        foreach (ITellsState teller in members.Where(static member => member is not Component).OfType<ITellsState>())
            teller.TellState(state);
    }

    /// <summary>Returns those that failed.</summary>
    static List<IFeature> Call(IEnumerable<IFeature> called, string moment, Action<IFeature> call) =>
        [.. called.Where(feature => !Call(feature, moment, call))];

    static bool Call(IFeature feature, string moment, Action<IFeature> call) => Guard.Try(() => call(feature), $"{feature.GetType().Name}.{moment}");
}
