using Vantrel.Statics;

namespace Brisolo;

/// <summary>The first two restaurants can be decorated with a pack from the store. That also raises their prices and brings a worker.</summary>
public sealed class DecorationManager : Singleton<DecorationManager>, IFeature
{
    const int StagesWithPack = 2;

    Decoration? _currentDecoration;

    public event Action? ChangeDecorationEvent;

    public static bool IsPackOwned(int stageId) => stageId < StagesWithPack && Preferences.GetBool(KeyOf(stageId));

    public static Decoration? GetDecorationData(int decorationId) =>
        Decoration.ByStage.Values.SelectMany(static rows => rows).FirstOrDefault(row => row.decoration_id == decorationId);

    public void GrantPack(int stageId)
    {
        Preferences.SetBool(KeyOf(stageId), true);
        ChangeDecoration();
    }

    /// <summary>Looks anew whether this restaurant is decorated.</summary>
    public void ChangeDecoration()
    {
        bool isOwned = IsPackOwned(gameManager.StageId);
        gameManager.CurStage.stageDecoObject?.Active = isOwned;
        _currentDecoration = isOwned ? GetDecorationData(gameManager.StageId + 1) : null;
        ChangeDecorationEvent?.Invoke();
    }

    /// <summary>What the restaurant's decoration adds to an ability.</summary>
    public float ApplyDecorationStats(EDecorationAbilityType abilityType) =>
        _currentDecoration is { } decoration && decoration.stage == gameManager.StageId + 1 ? decoration.ValueOf(abilityType) : 0;

    void IFeature.EnterStage() => ChangeDecoration();

    protected override void OnWake() => Singletons.decorationManager = this;

    static string KeyOf(int stageId) => $"StagePack{stageId + 1}_owned";
}
