using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>The cook whom the player steers.</summary>
public sealed class Player : Character, ITellsState
{
    const float SpeedWithoutTable = 3;      // metres a second
    const int CapacityWithoutTable = 2;

    /// <summary>The feet: they keep the cook on the floor and out of the walls.</summary>
    public NavAgent ThisAgent { get; set; } = null!;

    /// <summary>Where in the restaurant the cook is; <see cref="Zone.Total"/> between two zones.</summary>
    public Zone Zone { get; set; }

    /// <summary>What the cook carries, the lowest thing first.</summary>
    public List<Item> GetItems { get; } = new(50);

    /// <summary>The carried things sway, since the cook walks.</summary>
    public bool isStackItemsMove;

    /// <summary>The cook rides instead of walking.</summary>
    public bool onSegway;

    public float MoveSpeed => Numbers?.MoveSpeed[0] ?? SpeedWithoutTable;

    /// <summary>How many things the cook can carry.</summary>
    public int MaxCount => Numbers?.MaxCount[0] ?? CapacityWithoutTable;

    static PlayerData? Numbers => Singletons.gameManager.CurStage.PlayerData;

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
    }

    void ITellsState.TellState(JsonObject state) => state["player"] = new JsonObject
    {
        ["position"] = GameState.Place(Object.Position),
        ["zone"] = Zone.ToString(),
        ["carried"] = new JsonObject(GetItems.CountBy(item => item.itemType).Select(kind => KeyValuePair.Create(kind.Key.ToString(), (JsonNode?)kind.Value))),
        ["capacity"] = MaxCount,
        ["speed"] = GameState.Figure(MoveSpeed),
    };
}
