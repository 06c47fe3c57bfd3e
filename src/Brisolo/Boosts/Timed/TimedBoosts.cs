using System.Collections;
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// Boosts that are won for some minutes. Each counts in the restaurant where it was won, and waits while the player is
/// elsewhere.
/// </summary>
public sealed class TimedBoosts : IFeature, ITellsState
{
    public float BoostTime => 180;                          // seconds, from pads on the floor

    public float UIBoostTime => 300;                        // seconds, from offers on the screen

    public float SegwayExperienceTime => 180;               // seconds of a free ride

    public BoostADData boostADData { get; } = new();

    public StageValues<Boost> PlayerCapacityBoost { get; } = new(() => new Boost());

    public StageValues<Boost> PlayerMoveSpeedBoost { get; } = new(() => new Boost());

    public StageValues<Boost> PlayerPriceUpBoost { get; } = new(() => new Boost());

    public StageValues<Boost> WorkerCapacityBoost { get; } = new(() => new Boost());

    public StageValues<Boost> WorkerMoveSpeedBoost { get; } = new(() => new Boost());

    /// <summary>Customers need this share of the usual time to eat.</summary>
    public StageValues<Boost> FoodEatSpeedBoost { get; } = new(() => new Boost());

    /// <summary>What the player rides while a boost makes him faster; -1 for nothing.</summary>
    public StageValues<int> SelectedPlayerMoveSpeedBoostItem { get; } = new(() => -1);

    static GameManager Game => Singletons.gameManager;

    public void PlayerCapacityBoostOn(float boostTime) => PlayerCapacityBoost.Current.Begin(boostADData.PlayerCapacityBoost, 0, boostTime);

    public void PlayerMoveSpeedBoostOn(float boostTime)
    {
        PlayerMoveSpeedBoost.Current.Begin(boostADData.PlayerMoveSpeedBoost, 0, boostTime);
        Game.SetPlayerMoveSpeedAnimation();
    }

    public void PlayerPriceUpBoostOn(float boostTime, int level) => PlayerPriceUpBoost.Current.Begin(boostADData.PlayerPriceUpBoost, level, boostTime);

    public void WorkerCapacityBoostOn(float boostTime, int level) => WorkerCapacityBoost.Current.Begin(boostADData.WorkerCapacityBoost, level, boostTime);

    public void WorkerMoveSpeedBoostOn(float boostTime, int level) => WorkerMoveSpeedBoost.Current.Begin(boostADData.WorkerMoveSpeedBoost, level, boostTime);

    /// <summary>Whoever eats just now shows it at once, the others when they begin.</summary>
    public void FoodEatSpeedBoostOn(float boostTime, int level)
    {
        FoodEatSpeedBoost.Current.Begin(boostADData.FoodEatSpeedBoost, level, boostTime);
        foreach (Customer customer in Game.ZoneTables.SelectMany(static zone => zone).SelectMany(static table => table.customerList))
            customer.eatBoostParticle?.Play();
    }

    IEnumerator IFeature.Run() => BoostRefresh();

    void ITellsState.TellState(JsonObject state)
    {
        (string Name, StageValues<Boost> Boost)[] all =
        [
            ("PlayerCapacity", PlayerCapacityBoost), ("PlayerMoveSpeed", PlayerMoveSpeedBoost), ("PlayerPriceUp", PlayerPriceUpBoost),
            ("WorkerCapacity", WorkerCapacityBoost), ("WorkerMoveSpeed", WorkerMoveSpeedBoost), ("FoodEatSpeed", FoodEatSpeedBoost),
        ];
        state["boosts"] = new JsonObject(all
            .Where(static kind => kind.Boost.Current.Timer > 0)
            .Select(static kind => KeyValuePair.Create(kind.Name, (JsonNode?)GameState.Figure(kind.Boost.Current.Timer))));
    }

    IEnumerator BoostRefresh()
    {
        yield return Wait.While(() => Game.isLoading);
        while (true)
        {
            PlayerCapacityBoost.Current.RunDown(Clock.SmoothDelta);
            if (PlayerMoveSpeedBoost.Current.RunDown(Clock.SmoothDelta))
                Game.SetPlayerMoveSpeedAnimation();
            PlayerPriceUpBoost.Current.RunDown(Clock.SmoothDelta);
            WorkerCapacityBoost.Current.RunDown(Clock.SmoothDelta);
            WorkerMoveSpeedBoost.Current.RunDown(Clock.SmoothDelta);
            FoodEatSpeedBoost.Current.RunDown(Clock.SmoothDelta);
            yield return null;
        }
    }
}
