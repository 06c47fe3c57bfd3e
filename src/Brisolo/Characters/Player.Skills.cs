using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// What the cook can do. His levels give it, boosts and rides multiply it, his outfit adds to it. All of it is counted
/// anew whenever somebody asks.
/// </summary>
public sealed partial class Player
{
    const float TopSpeed = 15;              // metres a second
    const float TopSpeedOnEvents = 12.5f;

    static readonly PlayerData Untrained = new(stageId: 0);

    /// <summary>How many things fit into his hands.</summary>
    public override int MaxCount
    {
        get
        {
            int trained = gameManager.IsEventStage()
                ? PlayerTotalUpgradeDatas.GetPlayerUpgradeCapacity(gameManager.PlayerTotalMaxCountLevel)
                : At(Skills.MaxCount, gameManager.PlayerMaxCountLevel);
            float boosted = gameManager.CurPlayerCapacityBoost * trained * gameManager.SubscritionCapacityDouble * gameManager.SegwayCapacityDouble;
            return (int)MathF.Ceiling(boosted) + (int)OutfitAdds(ESkinAbilityType.PlayerCapUp);
        }
    }

    /// <summary>Metres a second.</summary>
    public float MoveSpeed
    {
        get
        {
            // With "AB_SPEEDUP" his levels of speed do not count.
            bool isFrozen = gameManager.ABSpeedUpgrade != 0;
            float trained = gameManager.IsEventStage()
                ? PlayerTotalUpgradeDatas.GetPlayerUpgradeSpeed(isFrozen ? 0 : gameManager.PlayerTotalMoveSpeedLevel)
                : At(Skills.MoveSpeed, isFrozen ? 0 : gameManager.PlayerMoveSpeedLevel);
            float boosted = trained * gameManager.CurPlayerMoveSpeedBoost * gameManager.SubscritionMoveSpeedDouble * gameManager.SegwayMoveSpeedDouble;
            float outfit = OutfitAdds(ESkinAbilityType.PlayerSpeedUp);
            return Math.Min(boosted + (isFrozen ? (int)outfit : outfit), gameManager.IsEventStage() ? TopSpeedOnEvents : TopSpeed);
        }
    }

    /// <summary>What customers pay more for each item, in notes.</summary>
    public int PriceUp => gameManager.IsEventStage()
        ? PlayerTotalUpgradeDatas.GetPlayerUpgradePrice(gameManager.PlayerTotalPriceUpLevel)
        : At(Skills.PriceUp, gameManager.PlayerPriceUpLevel);

    static PlayerData Skills => gameManager.CurStage.PlayerData ?? Untrained;

    static T At<T>(T[] levels, int level) => levels[Math.Min(level, levels.Length - 1)];

    static float OutfitAdds(ESkinAbilityType ability) => skinManager.OrNull()?.BonusOf(ability) ?? 0;
}
