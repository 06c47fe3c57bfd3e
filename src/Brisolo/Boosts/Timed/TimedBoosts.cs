using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// Boosts that are won for some minutes. Each counts in the restaurant where it was won, and waits while the player is
/// elsewhere. None of them is saved.
/// </summary>
public sealed class TimedBoosts : IFeature, ITellsState
{
    public const int NoRide = -1;

    readonly Dictionary<string, StageValues<Boost>> boosts =
        BoostKind.All.ToDictionary(static kind => kind.Name, static _ => new StageValues<Boost>(() => new Boost()));

    /// <summary>A boost has run out in the restaurant that the player is in.</summary>
    public event Action<BoostKind>? Ended;

    public float BoostTime => 180;                          // seconds, from gifts on the floor

    public float UIBoostTime => 300;                        // seconds, from offers on the screen

    public BoostADData boostADData { get; } = new();

    /// <summary>What the player rides while a boost makes him faster.</summary>
    public StageValues<int> SelectedPlayerMoveSpeedBoostItem { get; } = new(() => NoRide);

    public StageValues<Boost> Of(BoostKind kind) => boosts[kind.Name];

    /// <summary>Starts any boost at its first level.</summary>
    public void Give(BoostKind kind, float boostTime)
    {
        if (kind == BoostKind.PlayerMoveSpeed)
            PlayerMoveSpeedBoostOn(boostTime, kind: 0);
        else if (kind == BoostKind.PlayerCapacity)
            PlayerCapacityBoostOn(boostTime);
        else
            Begin(kind, boostTime);
    }

    public void PlayerCapacityBoostOn(float boostTime) => Wear(BoostKind.PlayerCapacity, boostTime);

    /// <summary>Whoever rides already keeps his ride, and only gains time.</summary>
    public void PlayerMoveSpeedBoostOn(float boostTime, int kind)
    {
        int ride = BoostKind.PlayerMoveSpeed.Current.IsRunning ? SelectedPlayerMoveSpeedBoostItem.Current : kind;
        SelectedPlayerMoveSpeedBoostItem.Current = Math.Max(ride, 0);
        Wear(BoostKind.PlayerMoveSpeed, boostTime);
    }

    /// <summary>Workers look at their boosts every frame, and dress themselves.</summary>
    public void Begin(BoostKind kind, float boostTime, int level = 0)
    {
        kind.Current.Begin(kind.Table(boostADData), level, boostTime);
        if (kind.IsForWorkers)
            gameManager.CurStage.WorkersAtWork.ForEach(static worker => worker.Pop());
        if (kind == BoostKind.FoodEatSpeed)
            FireUpEaters();
    }

    Steps IFeature.Run() => BoostRefresh();

    void ITellsState.TellState(JsonObject state) => state["boosts"] = new JsonObject(BoostKind.All
        .Where(static kind => kind.Current.IsRunning)
        .Select(static kind => KeyValuePair.Create(kind.Name, (JsonNode?)GameState.Figure(kind.Current.Timer))));

    /// <summary>Whoever eats just now shows it at once, the others when they begin.</summary>
    static void FireUpEaters()
    {
        foreach (Customer customer in gameManager.ZoneTables.SelectMany(static zone => zone).SelectMany(static table => table.customerList))
            customer.eatBoostParticle?.Play();
    }

    void Wear(BoostKind kind, float boostTime)
    {
        Begin(kind, boostTime);
        kind.Current.IsWorn = true;
        Player player = gameManager.CurStage.Player;
        player.PutOnProps();
        if (!player.onSegway)
            player.Pop();
    }

    async Steps BoostRefresh()
    {
        await Wait.While(static () => gameManager.isLoading);
        while (true)
        {
            if (!gameManager.StageChangeWait)
                Array.ForEach(BoostKind.All, static kind => gameManager.Boosts.RunDown(kind));
            await Wait.NextFrame;
        }
    }

    void RunDown(BoostKind kind)
    {
        bool wasWorn = kind.Current.IsWorn;
        if (!kind.Current.RunDown(Clock.SmoothDelta))
            return;
        if (kind == BoostKind.PlayerMoveSpeed)
            SelectedPlayerMoveSpeedBoostItem.Current = NoRide;
        gameManager.CurStage.Player.PutOnProps();
        if (wasWorn)
            gameManager.CurStage.Player.Pop();
        Ended?.Invoke(kind);
    }
}
