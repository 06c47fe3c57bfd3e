using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>The cook whom the player steers.</summary>
public sealed class Player : Character, ITellsState
{
    const float FirstSpeed = 4;     // metres a second, before any upgrade

    /// <summary>The feet: they keep the cook on the floor and out of the walls.</summary>
    public NavAgent ThisAgent { get; set; } = null!;

    /// <summary>What the cook carries, the lowest thing first.</summary>
    public List<Item> GetItems { get; } = new(50);

    /// <summary>The carried things sway, since the cook walks.</summary>
    public bool isStackItemsMove;

    /// <summary>The cook rides instead of walking.</summary>
    public bool onSegway;

    public float MoveSpeed => FirstSpeed;

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
    }

    void ITellsState.TellState(JsonObject state) => state["player"] = new JsonObject
    {
        ["position"] = GameState.Place(Object.Position),
        ["carried"] = new JsonObject(GetItems.CountBy(item => item.itemType).Select(kind => KeyValuePair.Create(kind.Key.ToString(), (JsonNode?)kind.Value))),
        ["speed"] = GameState.Figure(MoveSpeed),
    };
}
