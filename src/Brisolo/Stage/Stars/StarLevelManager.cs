using Vantrel.Statics;

namespace Brisolo;

/// <summary>The stars of a restaurant: whatever is built there adds to them.</summary>
public static class StarLevelManager
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>Adds what a facility brings, more for one in a look that was won by a video.</summary>
    public static void AddExp(EStarLevelFacilityType type, bool isBasic = true)
    {
        if (Game.CurInstanceData is { } record && StarExpData.Data.TryGetValue(type, out StarExpData.StarExp? stars))
            record.stageStarExp += isBasic ? stars.Exp : stars.ExpRv;
    }
}
