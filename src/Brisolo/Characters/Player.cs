using System.Text.Json.Nodes;
using Brisolo.Content;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>The cook whom the player steers.</summary>
public sealed class Player : Character, ITellsState
{
    const float SpeedWithoutTable = 3;      // metres a second
    const int CapacityWithoutTable = 2;

    static readonly PersonLook[] Outfits = [Wardrobe.Cook];

    /// <summary>The feet: they keep the cook on the floor and out of the walls.</summary>
    public NavAgent ThisAgent { get; set; } = null!;

    /// <summary>Where in the restaurant the cook is; <see cref="Zone.Total"/> between two zones.</summary>
    public Zone Zone { get; set; }

    /// <summary>Dust that flies up where the cook runs.</summary>
    public ParticleSystem? FootFx { get; set; }

    public ParticleSystem? ClothChangeFx { get; set; }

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
        ThisAnimator = People.Add(ModelTransform!, Outfits[Math.Clamp(skinIndex, 0, Outfits.Length - 1)]);
        if (isPlayDoorOpenFx)
            ClothChangeFx?.Play();
    }

    protected override void OnWake() => ChangeSkin(0);

    void ITellsState.TellState(JsonObject state) => state["player"] = new JsonObject
    {
        ["position"] = GameState.Place(Object.Position),
        ["zone"] = Zone.ToString(),
        ["carried"] = new JsonObject(GetItems.CountBy(item => item.itemType).Select(kind => KeyValuePair.Create(kind.Key.ToString(), (JsonNode?)kind.Value))),
        ["capacity"] = MaxCount,
        ["speed"] = GameState.Figure(MoveSpeed),
    };
}
