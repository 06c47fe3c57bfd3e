/*
 * Keeps each row that is parsed, and a StaffInst built from it, in two tables under the same id.
 * Both are emptied together when DataBase.Cleared is raised.
 */
using Game.Staff;

namespace Vantrel.Statics;

/// <summary>Somebody who can be drawn. His id is also that of his look.</summary>
public sealed class StaffData : Data
{
    public int capacity;
    public int grade_type;
    public int income;
    public string name = "";
    public int open_stage_id;
    public float speed;
    public int stage_id;

    static StaffData() => DataBase.Cleared += static () =>
    {
        Data.Clear();
        Insts.Clear();
    };

    public static Dictionary<int, StaffData> Data { get; } = [];

    public static Dictionary<int, StaffInst> Insts { get; } = [];

    public override void ParseJson()
    {
        // Add throws on an id that is already there, before a second StaffInst is made.
        Data.Add(id, this);
        Insts.Add(id, new StaffInst(this));
    }
}
