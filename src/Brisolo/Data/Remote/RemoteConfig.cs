using System.Collections.Immutable;

namespace Vantrel.Statics;

/// <summary>
/// A switch that can be turned without a new build. A switch without a row reads as an empty text, and whoever
/// asks takes its own default. The keys are in RemoteConfig.Keys.cs.
/// </summary>
public sealed partial class RemoteConfig : Data
{
    public string value = "";

    /// <summary>Switches that this run was started with. They go before the rows.</summary>
    internal static ImmutableDictionary<string, string> Overrides { get; set; } = [];
}
