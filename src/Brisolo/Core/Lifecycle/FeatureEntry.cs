namespace Brisolo;

/// <summary>A line of <see cref="GameFeatures"/>: how a feature is made with each game, and how its static state is reset.</summary>
sealed record FeatureEntry(Func<object?>? Make, Action? Reset)
{
    /// <summary>A plain type.</summary>
    internal static FeatureEntry Plain<T>()
        where T : IFeature, new() => new(static () => new T(), T.Reset);

    /// <summary>A component on a scene object of its own name. If it is an <see cref="IFeature"/>, it is called like any other.</summary>
    internal static FeatureEntry InScene<T>(Action? reset = null)
        where T : Component, new() => new(static () => new SceneObject(typeof(T).Name).Add<T>(), reset);

    /// <summary>Scene objects that need no calls.</summary>
    internal static FeatureEntry Objects(Action build) => new(
        () =>
        {
            build();
            return null;
        },
        null);

    /// <summary>A static class that only needs a reset. One that needs more gets a small <see cref="IFeature"/> beside it.</summary>
    internal static FeatureEntry Static(Action reset) => new(null, reset);
}
