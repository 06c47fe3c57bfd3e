namespace Vantrel.Statics;

/// <summary>
/// What a stage object can do. A station has a group for each grade, and in it a row for each look; players and
/// workers have one group with a row for each level.
/// </summary>
public class StageObjectAbilityData : Data, IGroupRow
{
    public int group_id;
    public int type;
    public int food_type;
    public int type_1;
    public float value_1;
    public int type_2;
    public float value_2;
    public int type_3;
    public float value_3;

    public IReadOnlyList<UpgradableAbilityInfo> Abilities { get; private set; } = [];

    public EFoodType FoodType { get; private set; }

    int IGroupRow.Group => group_id;

    int IGroupRow.Place => type;

    public override void ParseJson()
    {
        Abilities =
        [
            .. new UpgradableAbilityInfo[] { new((EAbilityType)type_1, value_1), new((EAbilityType)type_2, value_2), new((EAbilityType)type_3, value_3) }
                .Where(ability => Enum.IsDefined(ability.AbilityType)),
        ];
        if (Enum.IsDefined((EFoodType)food_type))
            FoodType = (EFoodType)food_type;
        RowGroups.Add(this);
    }
}
