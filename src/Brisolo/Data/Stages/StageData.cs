namespace Vantrel.Statics;

/// <summary>One restaurant: what is on its menu, what its money is worth, and which rows price its food.</summary>
public sealed class StageData : Data, IStageObject
{
    const char KeySeparator = '&';

    public int stage_id;
    public string stage_name = "";
    public bool event_stage;
    public int camera_angle;
    public int money_index;
    public int money_unit;
    public int food_type_1;
    public int food_type_2;
    public int food_type_3;
    public int food_type_4;
    public int food_type_5;
    public int food_type_6;
    public string zone_item_price_data_key = "";
    public string zone_package_price_data_key = "";
    public float offline_reward;
    public int offline_reward_plus;
    public string offline_reward_plus_key = "";
    public int offline_reward_plus_max;
    public int offline_reward_plus_step;
    public int offline_reward_price_start;
    public int offline_reward_price_step;

    readonly StageObjectData?[] foodRows = new StageObjectData?[(int)Zone.Total];
    readonly StageObjectData?[] packageRows = new StageObjectData?[(int)Zone.Total];
    readonly CostItem[][] foodPrices = [[], []];
    readonly CostItem[][] packagePrices = [[], []];

    /// <summary>The menu by slot, from 0 to 5.</summary>
    public Dictionary<int, EFoodType> FoodType { get; } = [];

    public StageObjectData OfflineRewardPlusCost => field ??= StageObjectData.Find(offline_reward_plus_key);

    // The restaurant itself has no level to pay for.
    StageObjectData? IStageObject.StageObjectData => null;

    public override void ParseJson()
    {
        if (RemoteConfig.AB_MONEY.RemoteConfigAsInt() == 0)
            money_index = SharedPurse(money_index);

        int[] menu = [food_type_1, food_type_2, food_type_3, food_type_4, food_type_5, food_type_6];
        for (int slot = 0; slot < menu.Length; slot++)
            FoodType[slot] = (EFoodType)menu[slot];
    }

    public void Init()
    {
        for (int zone = 0; zone < foodPrices.Length; zone++)
        {
            DataParseHelper.TryParseCostItem(ZoneUpgradableObjectData(zone), out foodPrices[zone]);
            DataParseHelper.TryParseCostItem(ZonePackagePriceData(zone), out packagePrices[zone]);
        }
    }

    public StageObjectData ZoneUpgradableObjectData(int zone) => foodRows[zone] ??= FindForZone(zone_item_price_data_key, zone);

    public StageObjectData ZoneUpgradableObjectData(Zone zone) => ZoneUpgradableObjectData((int)zone);

    public StageObjectData ZonePackagePriceData(int zone) => packageRows[zone] ??= FindForZone(zone_package_price_data_key, zone);

    public StageObjectData ZonePackagePriceData(Zone zone) => ZonePackagePriceData((int)zone);

    /// <summary>What a customer pays for one item, at index 0.</summary>
    public CostItem GetCoffeeCostItem(int index, int zone) => foodPrices[zone].ElementAtOrDefault(index);

    public CostItem GetCoffeeCostItem(int index, Zone zone) => GetCoffeeCostItem(index, (int)zone);

    /// <summary>What a driver pays for one package, at index 0.</summary>
    public CostItem GetPackageCostItem(int index, int zone) => packagePrices[zone].ElementAtOrDefault(index);

    public CostItem GetPackageCostItem(int index, Zone zone) => GetPackageCostItem(index, (int)zone);

    /// <summary>The row for a zone, out of a list of keys. A single key counts for both zones.</summary>
    static StageObjectData FindForZone(string keys, int zone)
    {
        string[] zoneKeys = keys.Split(KeySeparator);
        return StageObjectData.Find(zoneKeys[Math.Min(zone, zoneKeys.Length - 1)]);
    }

    // Several restaurants share a purse, unless a switch gives each its own.
    static int SharedPurse(int purse) => purse switch
    {
        3 or 4 => 0,
        5 or 6 => 1,
        7 or 8 or 9 => 2,
        _ => purse,
    };
}
