/*
 * Writes the table of objects and, in two versions each, the price and ability tables that its
 * rows point to by number. Static fields first gather the prices of all restaurants and reduce
 * them to distinct groups; Objects looks up the numbers for each object, and CostsAndAbilities
 * writes rows under the same numbers. Both sides derive a number from a position in CostGroups,
 * Stations.All or Skills.All, so reordering one of these lists renumbers its groups on both sides.
 */
using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>Everything that can be built and improved, in all restaurants: keys, prices, abilities.</summary>
public static class StageObjectTables
{
    const int FirstAbilityGroup = 10;    // groups count in tens: the grades of one kind share their ten
    const double SecondBalanceShare = 0.85;     // of each price: a brisker game, with the same groups and abilities

    /// <summary>
    /// Has to stand above CostGroups: static fields are set in the order of the text, and
    /// CostGroups reads this one while it is being built.
    /// </summary>
    static readonly Dictionary<int, Dictionary<string, int[]>> PricesByStage = Stages.Ids.ToDictionary(id => id, Prices.In);

    /// <summary>Objects of one name that cost the same units in several restaurants share a group.</summary>
    static readonly List<(string Name, int[] Prices)> CostGroups =
    [
        .. Stages.Ids
            .SelectMany(stageId => StageObjectKeys.NamesIn(stageId).Select(name => (Name: name, Prices: PricesByStage[stageId][name])))
            .DistinctBy(group => $"{group.Name} {string.Join(' ', group.Prices)}"),
    ];

    public static Table Objects()
    {
        var table = new Table(
            nameof(StageObjectData),
            ("key", "Stage_, the restaurant's number and the object"),
            ("cost_group_id", "its prices in StageObjectCostData"),
            ("cost_group_2_id", "each column is followed by that of the second balance"),
            ("ability_group_level0_id", "its abilities in StageObjectAbilityData: new"),
            ("ability_group_2_level0_id", ""),
            ("ability_group_level1_id", "after the first upgrade"),
            ("ability_group_2_level1_id", ""),
            ("ability_group_level2_id", "after the second"),
            ("ability_group_2_level2_id", ""));
        foreach (int stageId in Stages.Ids)
        {
            foreach (string name in StageObjectKeys.NamesIn(stageId))
            {
                int first = AbilityGroupOf(name);
                // Stations get three groups in a row, entries of Skills.All one, and the rest
                // none. A counter is second in Stations.All, so it starts at 20 and gets 20, 21
                // and 22.
                int grades = Stations.KindOf(name) != null ? Stations.Grades : first > 0 ? 1 : 0;
                int[] groups = [CostGroupOf(stageId, name), .. Enumerable.Range(first, grades)];
                // Each number is written twice because both balances number their groups alike. A
                // station fills the key and eight cells; other objects end sooner and leave the
                // later columns unfilled.
                table.Add([StageObjectKeys.Of(stageId, name), .. groups.SelectMany(static group => new object[] { group, group })]);
            }
        }

        return table;
    }

    public static Table[] CostsAndAbilities() =>
    [
        Costs(nameof(StageObjectCostData), share: 1),
        Costs(nameof(StageObjectCostData2), SecondBalanceShare),
        Abilities(nameof(StageObjectAbilityData)),
        Abilities(nameof(StageObjectAbilityData2)),
    ];

    static Table Costs(string tableName, double share)
    {
        var table = new Table(
            tableName,
            ("group_id", "the objects of this name"),
            ("level", "0 builds it, each further one improves it"),
            ("type_1", "1 is money"),
            ("value_1", "in money units"),
            ("note", "the name"));
        foreach ((int index, (string name, int[] prices)) in CostGroups.Index())
        {
            // Names that pass this test keep their full value in the second balance; the others
            // shrink. Rounding up turns 15 into 13, from 12.75, and keeps a positive price from
            // falling to 0.
            bool isEarned = name == "StartMoney" || name.EndsWith("_Price", StringComparison.Ordinal);
            for (int level = 0; level < prices.Length; level++)
                table.Add(index + 1, level, (int)ECurrencyType.Money, isEarned ? prices[level] : (int)Math.Ceiling(share * prices[level]), name);
        }

        return table;
    }

    /// <summary>
    /// The name is all that differs between the two calls; the rows are the same.
    /// </summary>
    static Table Abilities(string tableName)
    {
        var table = new Table(
            tableName,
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
            for (int grade = 0; grade < Stations.Grades; grade++)
            {
                // The first ability decides how many looks there are, so a second one needs at
                // least as many values at that grade, or the index runs past its end.
                for (int look = 0; look < kind.Abilities[0].Grades[grade].Length; look++)
                {
                    // The cells run type, value, type, value, and the note column sits between the
                    // pairs, hence the split after two. The coffee machine's middle grade in its
                    // last look gives group 11, look 2, a delay of 0.9, the name, then a stack of
                    // 16.
                    IEnumerable<object> cells = kind.Abilities.SelectMany(ability => new object[] { (int)ability.Ability, ability.Grades[grade][look] });
                    table.Add([GroupAt(i) + grade, look, .. cells.Take(2), kind.Names[0], .. cells.Skip(2)]);
                }
            }
        }

        // Skills take the tens after the stations: with five kinds of station, the first skill
        // gets group 60. The level goes where stations have the look, so one group covers a whole
        // skill.
        for (int i = 0; i < Skills.All.Length; i++)
        {
            (string name, EAbilityType ability, float[] values) = Skills.All[i];
            for (int level = 0; level < values.Length; level++)
                table.Add(GroupAt(Stations.All.Length + i), level, (int)ability, values[level], name);
        }

        return table;
    }

    /// <summary>
    /// Arrays compare by reference, so the prices are compared one by one. The match exists because
    /// CostGroups was made from the same names and restaurants, and the added 1 agrees with the
    /// numbering in Costs.
    /// </summary>
    static int CostGroupOf(int stageId, string name) =>
        CostGroups.FindIndex(group => group.Name == name && group.Prices.SequenceEqual(PricesByStage[stageId][name])) + 1;

    /// <summary>
    /// 0 stands for no abilities and cannot be mistaken for a group, as GroupAt starts at 10.
    /// </summary>
    static int AbilityGroupOf(string name)
    {
        if (Stations.KindOf(name) is { } kind)
            return GroupAt(Array.IndexOf(Stations.All, kind));
        int skill = Array.FindIndex(Skills.All, skill => skill.Name == name);
        return skill < 0 ? 0 : GroupAt(Stations.All.Length + skill);
    }

    static int GroupAt(int kind) => FirstAbilityGroup * (kind + 1);
}
