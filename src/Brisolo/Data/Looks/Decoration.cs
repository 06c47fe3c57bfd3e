/*
 * Holds one decoration row with three ability slots, and files it under its stage as it is parsed,
 * until DataBase is cleared.
 */
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A decoration for a stage, and the ability that it gives.</summary>
public sealed class Decoration : Data
{
    public int decoration_id;
    public int stage;
    public int ability_type_01;
    public float ability_value_01;
    public int ability_type_02;
    public float ability_value_02;
    public int ability_type_03;
    public float ability_value_03;

    public static Dictionary<int, List<Decoration>> ByStage { get; } = [];

    static Decoration() => DataBase.Cleared += ByStage.Clear;

    public bool HasAbility => (ability_type_01 | ability_type_02 | ability_type_03) != 0;

    /// <summary>
    /// The first slot with the type wins; slots are not summed. With types 1, 2, 0 and values 0.5,
    /// 3, 0, StaffMore (2) gives 3.
    /// </summary>
    public float ValueOf(EDecorationAbilityType type) =>
        (int)type == ability_type_01 ? ability_value_01
        : (int)type == ability_type_02 ? ability_value_02
        : (int)type == ability_type_03 ? ability_value_03
        : 0;

    public override void ParseJson() => ByStage.GetOrNew(stage).Add(this);
}
