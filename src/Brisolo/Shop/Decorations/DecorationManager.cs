using Vantrel.Statics;

namespace Brisolo;

/// <summary>What makes a restaurant beautiful, and what that is good for.</summary>
public sealed class DecorationManager : Singleton<DecorationManager>
{
    readonly Dictionary<EDecorationAbilityType, float> stats = [];

    public Action? ChangeDecorationEvent { get; set; }

    /// <summary>What the restaurant's decorations add to an ability.</summary>
    public float ApplyDecorationStats(EDecorationAbilityType abilityType) => stats.GetValueOrDefault(abilityType);

    protected override void OnWake() => Singletons.decorationManager = this;
}
