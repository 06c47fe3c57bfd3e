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
            int trained = Game.IsEventStage()
                ? PlayerTotalUpgradeDatas.GetPlayerUpgradeCapacity(Game.PlayerTotalMaxCountLevel)
                : At(Skills.MaxCount, Game.PlayerMaxCountLevel);
            float boosted = Game.CurPlayerCapacityBoost * trained * Game.SubscritionCapacityDouble * Game.SegwayCapacityDouble;
            return (int)MathF.Ceiling(boosted) + (int)OutfitAdds(ESkinAbilityType.PlayerCapUp);
        }
    }

    /// <summary>Metres a second.</summary>
    public float MoveSpeed
    {
        get
        {
            // With "AB_SPEEDUP" his levels of speed do not count.
            bool isFrozen = Game.ABSpeedUpgrade != 0;
            float trained = Game.IsEventStage()
                ? PlayerTotalUpgradeDatas.GetPlayerUpgradeSpeed(isFrozen ? 0 : Game.PlayerTotalMoveSpeedLevel)
                : At(Skills.MoveSpeed, isFrozen ? 0 : Game.PlayerMoveSpeedLevel);
            float boosted = trained * Game.CurPlayerMoveSpeedBoost * Game.SubscritionMoveSpeedDouble * Game.SegwayMoveSpeedDouble;
            float outfit = OutfitAdds(ESkinAbilityType.PlayerSpeedUp);
            return Math.Min(boosted + (isFrozen ? (int)outfit : outfit), Game.IsEventStage() ? TopSpeedOnEvents : TopSpeed);
        }
    }

    /// <summary>What guests pay more for each item, in notes.</summary>
    public int PriceUp => Game.IsEventStage()
        ? PlayerTotalUpgradeDatas.GetPlayerUpgradePrice(Game.PlayerTotalPriceUpLevel)
        : At(Skills.PriceUp, Game.PlayerPriceUpLevel);

    static PlayerData Skills => Game.CurStage.PlayerData ?? Untrained;

    static T At<T>(T[] levels, int level) => levels[Math.Min(level, levels.Length - 1)];

    static float OutfitAdds(ESkinAbilityType ability) => Singletons.skinManager.OrNull()?.BonusOf(ability) ?? 0;
}
