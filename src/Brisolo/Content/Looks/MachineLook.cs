namespace Brisolo.Content;

/// <summary>A kind of machine: its models, the joints that the moving parts of all of them hang on, and what sets those going.</summary>
sealed record MachineLook(LookBook Models, Rig Rig, AnimationGraph Graph)
{
    /// <summary>What rises from it while it works.</summary>
    public string? Effect { get; init; }

    /// <summary>It stands still until "On" is set, and then works in rounds of <paramref name="round"/> seconds.</summary>
    public static AnimationGraph WorkWhileOn(float round, Clip work) => new AnimationGraph()
        .Add(new AnimationState("Off", 1))
        .Add(new AnimationState("On", round, work))
        .Change("Off", "On", 0.2f, Condition.On("On"))
        .Change("On", "Off", 0.3f, Condition.Off("On"));

    public SceneObject[] AddTo(SceneObject station, Theme theme) => Models.AddTo(station, theme, Rig, Graph);
}
