using Brisolo.Shop;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What skins add, and which can be paid for. Either the worn skin counts or all owned ones do, never both.</summary>
public sealed partial class SkinManager
{
    const int AllOwnedMode = 2;         // of the publisher's switch

    readonly float[] ownedTotals = new float[Enum.GetValues<ESkinAbilityType>().Length];
    Skin? _currentSkin;

    public static bool CountsAllOwned => gameManager.ABSkinRoom == AllOwnedMode;

    /// <summary>Whether the player could pay for a skin that he lacks. Videos do not count.</summary>
    public bool HasAnyPurchaseSkin
    {
        get
        {
            foreach (Skin skin in Skin.Data)
            {
                if (CanAfford(skin) && !HasSkin(skin.id) && !IsForSubscribers(skin))
                    return true;
            }

            return false;
        }
    }

    public static bool IsForSubscribers(Skin skin) => skin.vip && VIPPackSubscriptionHelper.IsSold;

    /// <summary>What a skin is good for in this game.</summary>
    public static IReadOnlyDictionary<ESkinAbilityType, float> AbilitiesOf(Skin skin) => CountsAllOwned ? skin.UnlockAbilityData : skin.AbilityData;

    /// <summary>All that skins add to an ability.</summary>
    public float BonusOf(ESkinAbilityType abilityType) => ApplySkinStats(abilityType) + UnlockAbility(abilityType);

    /// <summary>What the worn skin adds.</summary>
    public float ApplySkinStats(ESkinAbilityType abilityType) => CountsAllOwned ? 0 : _currentSkin?.AbilityData.GetValueOrDefault(abilityType) ?? 0;

    /// <summary>What the owned skins add together.</summary>
    public float UnlockAbility(ESkinAbilityType abilityType) => ownedTotals[(int)abilityType];

    public void AbilityCheck()
    {
        Array.Clear(ownedTotals);
        foreach (Skin skin in Skin.Data.Where(skin => CountsAllOwned && HasSkin(skin.id)))
        {
            foreach ((ESkinAbilityType type, float value) in skin.UnlockAbilityData.Where(static ability => Enum.IsDefined(ability.Key)))
                ownedTotals[(int)type] += value;
        }
    }

    static bool CanAfford(Skin skin) => skin.CostType switch
    {
        ECurrencyType.Money => gameManager.MaxMainMoney >= skin.cost_value,
        ECurrencyType.Jewel => gameManager.Jewel >= skin.cost_value,
        ECurrencyType.Token => gameManager.Token >= skin.cost_value,
        _ => false,
    };
}
