using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// The cook whom the player steers. What he carries is in Player.Stack.cs, what he can do in Player.Skills.cs, what he
/// earns in Player.Purse.cs, what he rides in Player.Rides.cs and how he looks in Player.Looks.cs.
/// </summary>
public sealed partial class Player : Character, ITellsState
{
    const float SecondsBetweenLooks = 0.1f;
    static readonly Vector3 OverHead = new(0, 2.4f, 0);

    /// <summary>Where in the restaurant the cook is; <see cref="Zone.Total"/> between two zones.</summary>
    public Zone Zone { get; set; }

    /// <summary>He stands on a pad: he pays now, and does not sell.</summary>
    public bool isAreaEnter;

    /// <summary>Whoever is only put on a pad, as in a game that goes on where he left it, pays nothing before he has taken a step.</summary>
    public bool HasWalkedHere { get; set; } = true;

    /// <summary>Floats over his head while nothing more fits into his hands.</summary>
    public SceneObject? playerMaxObject;

    protected override void OnWake() => ChangeSkin(skinManager?.SelectedSkinIndex ?? 0);

    protected override void OnEnable() => StartRoutine(WatchHands());

    protected override void OnLateFrame() => playerMaxObject?.Position = Object.Position + OverHead;

    /// <summary>Puts him down somewhere else at once. The camera comes along.</summary>
    public void PutAt(Vector3 place, Vector3? angles = null)
    {
        HasWalkedHere = false;

        // Switched off and on again, his feet forget where they were going.
        ThisAgent.Enabled = false;
        Object.Position = place;
        if (angles is { } facing)
            Object.Angles = facing;
        ThisAgent.Enabled = true;
        followCamera.OrNull()?.MoveCamera();
    }

    async Steps WatchHands()
    {
        while (true)
        {
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
            SetMaxObject();
        }
    }

    void SetMaxObject()
    {
        bool isFull = GetItems.Count >= MaxCount;

        // Cups are no burden: whoever clears a table may take more of them.
        if (!isFull || GetItems[0].itemType != ItemType.EmptyCup)
            playerMaxObject?.Active = isFull;
    }

    void ITellsState.TellState(JsonObject state) => state["player"] = new JsonObject
    {
        ["position"] = GameState.Place(Object.Position),
        ["zone"] = Zone.ToString(),
        ["carried"] = new JsonObject(GetItems
            .CountBy(item => item.itemType)
            .Select(kind => KeyValuePair.Create(kind.Key.ToString(), (JsonNode?)kind.Value))),
        ["capacity"] = MaxCount,
        ["speed"] = GameState.Figure(MoveSpeed),
    };
}
