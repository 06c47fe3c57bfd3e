using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>Counts how a stage is played.</summary>
public static class AnalyticsForStageData
{
    /// <summary>Seconds since the game was started.</summary>
    public static float PlayTime => (float)Clock.Now;

    /// <summary>Counts what was sold in the restaurant that the player is in.</summary>
    public static void AddSellFoodCount(ItemType type, int amount)
    {
        if (Singletons.gameManager.CurInstanceData?.sellFoodCount is { } sold)
            sold[type] = sold.GetValueOrDefault(type) + amount;
    }

    public static void AddSellPackageCount(int amount)
    {
        if (Singletons.gameManager.CurInstanceData is { } record)
            record.sellPackageCount += amount;
    }

    /// <summary>Counts a video that was watched to the end.</summary>
    public static void SetShowRewardAdCount(EPlacement placement)
    {
        string key = $"{(Singletons.gameManager.IsEventStage() ? "Event_" : "")}{placement}_Count";
        Preferences.SetInt(key, Preferences.GetInt(key) + 1);
    }
}
