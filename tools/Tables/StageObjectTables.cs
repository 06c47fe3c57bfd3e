using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>Everything that can be built and improved, in all restaurants: keys, prices, abilities.</summary>
public static class StageObjectTables
{
    const int DriverPays = 4;            // times the price of one item for a package
    const double SecondZonePays = 1.6;   // times the price of the first zone
    const int FirstAbilityGroup = 10;    // groups count in tens: the grades of one kind share their ten

    /// <summary>Objects with the same name cost the same units everywhere: the money unit makes the difference.</summary>
    static readonly string[] Names = [.. Stages.Ids.SelectMany(StageObjectKeys.NamesIn).Distinct()];

    public static Table Objects()
    {
        var table = new Table(
            nameof(StageObjectData),
            ("key", "Stage_, the restaurant's number and the object"),
            ("cost_group_id", "its prices in StageObjectCostData"),
            ("ability_group_level0_id", "its abilities in StageObjectAbilityData: new"),
            ("ability_group_level1_id", "after the first upgrade"),
            ("ability_group_level2_id", "after the second"));
        foreach (int stageId in Stages.Ids)
        {
            foreach (string name in StageObjectKeys.NamesIn(stageId))
            {
                int first = AbilityGroupOf(name);
                int grades = Stations.KindOf(name) != null ? 3 : first > 0 ? 1 : 0;
                table.Add([StageObjectKeys.Of(stageId, name), CostGroupOf(name), .. Enumerable.Range(first, grades).Cast<object>()]);
            }
        }

        return table;
    }

    public static Table Costs()
    {
        var table = new Table(
            nameof(StageObjectCostData),
            ("group_id", "the objects of this name"),
            ("level", "0 builds it, each further one improves it"),
            ("type_1", "1 is money"),
            ("value_1", "in money units"),
            ("note", "the name"));
        Dictionary<string, int[]> prices = Prices();
        foreach (string name in Names)
        {
            for (int level = 0; level < prices[name].Length; level++)
                table.Add(CostGroupOf(name), level, (int)ECurrencyType.Money, prices[name][level], name);
        }

        return table;
    }

    public static Table Abilities()
    {
        var table = new Table(
            nameof(StageObjectAbilityData),
            ("group_id", "what it belongs to"),
            ("type", "stations: the look; people: the level"),
            ("type_1", "10 seconds, 20 percent on the price, 21 money on the price, 30 items held, 40 metres a second"),
            ("value_1", ""),
            ("note", "the name"),
            ("type_2", "a second ability, if there is one"),
            ("value_2", ""));
        for (int i = 0; i < Stations.All.Length; i++)
        {
            Stations.Kind kind = Stations.All[i];
            for (int grade = 0; grade < 3; grade++)
            {
                for (int look = 0; look < kind.Abilities[0].Grades[grade].Length; look++)
                {
                    IEnumerable<object> cells = kind.Abilities.SelectMany(ability => new object[] { (int)ability.Ability, ability.Grades[grade][look] });
                    table.Add([GroupAt(i) + grade, look, .. cells.Take(2), kind.Names[0], .. cells.Skip(2)]);
                }
            }
        }

        for (int i = 0; i < Skills.All.Length; i++)
        {
            (string name, EAbilityType ability, float[] values) = Skills.All[i];
            for (int level = 0; level < values.Length; level++)
                table.Add(GroupAt(Stations.All.Length + i), level, (int)ability, values[level], name);
        }

        return table;
    }

    static int CostGroupOf(string name) => Array.IndexOf(Names, name) + 1;

    static int AbilityGroupOf(string name)
    {
        if (Stations.KindOf(name) is { } kind)
            return GroupAt(Array.IndexOf(Stations.All, kind));
        int skill = Array.FindIndex(Skills.All, skill => skill.Name == name);
        return skill < 0 ? 0 : GroupAt(Stations.All.Length + skill);
    }

    static int GroupAt(int kind) => FirstAbilityGroup * (kind + 1);

    static Dictionary<string, int[]> Prices()
    {
        Dictionary<string, int[]> prices = Story.Prices().ToDictionary(wish => wish.Key, wish => wish.Value.Values.ToArray());
        foreach ((string name, int[] levels) in Skills.Prices())
            prices[name] = levels;
        prices["StartMoney"] = [Story.Opening.Sum(build => build.Price)];
        prices["Burger_Price"] = [Curve.FoodPrice];
        prices["BurgerPackage_Price"] = [Curve.FoodPrice * DriverPays];
        prices["Expand_Burger_Price"] = [(int)(Curve.FoodPrice * SecondZonePays)];
        prices["Expand_BurgerPackage_Price"] = [(int)(Curve.FoodPrice * SecondZonePays) * DriverPays];
        prices["OfflinePlus"] = [Curve.Price(0)];
        return prices;
    }
}
