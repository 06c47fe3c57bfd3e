/*
 * Starts the six timed boosts and counts them down. Each BoostOn method hands its table of
 * multipliers to Boost.Begin, and BoostRefresh takes the frame's time off all six, once per frame.
 * Both reach the boosts through Current, so those of other restaurants stand still.
 */
using System.Collections;

namespace Brisolo;

/// <summary>
/// Boosts that are won for some minutes. Each counts in the restaurant where it was won, and waits while the player is
/// elsewhere.
/// </summary>
public sealed partial class GameManager
{
    /// <summary>
    /// Seconds are added to what is left: with 40 remaining, another 180 make 220.
    /// </summary>
    public void PlayerCapacityBoostOn(float boostTime) => PlayerCapacityBoost.Current.Begin(boostADData.PlayerCapacityBoost, 0, boostTime);

    public void PlayerMoveSpeedBoostOn(float boostTime)
    {
        PlayerMoveSpeedBoost.Current.Begin(boostADData.PlayerMoveSpeedBoost, 0, boostTime);
        SetPlayerMoveSpeedAnimation();
    }

    /// <summary>
    /// A level beyond the table takes its last multiplier: with three entries, level 5 uses the
    /// third. A negative level counts as 0.
    /// </summary>
    public void PlayerPriceUpBoostOn(float boostTime, int level) => PlayerPriceUpBoost.Current.Begin(boostADData.PlayerPriceUpBoost, level, boostTime);

    public void WorkerCapacityBoostOn(float boostTime, int level) => WorkerCapacityBoost.Current.Begin(boostADData.WorkerCapacityBoost, level, boostTime);

    public void WorkerMoveSpeedBoostOn(float boostTime, int level) => WorkerMoveSpeedBoost.Current.Begin(boostADData.WorkerMoveSpeedBoost, level, boostTime);

    /// <summary>Whoever eats just now shows it at once, the others when they begin.</summary>
    public void FoodEatSpeedBoostOn(float boostTime, int level)
    {
        FoodEatSpeedBoost.Current.Begin(boostADData.FoodEatSpeedBoost, level, boostTime);
        foreach (Customer guest in ZoneTables.SelectMany(static zone => zone).SelectMany(static table => table.customerList))
            guest.eatBoostParticle?.Play();
    }

    IEnumerator BoostRefresh()
    {
        yield return Wait.While(() => isLoading);
        while (true)
        {
            PlayerCapacityBoost.Current.RunDown(Clock.SmoothDelta);
            // RunDown is true only in the frame in which the boost ends, when the multiplier is
            // already back at 1, so the animation is not set anew every frame.
            if (PlayerMoveSpeedBoost.Current.RunDown(Clock.SmoothDelta))
                SetPlayerMoveSpeedAnimation();
            PlayerPriceUpBoost.Current.RunDown(Clock.SmoothDelta);
            WorkerCapacityBoost.Current.RunDown(Clock.SmoothDelta);
            WorkerMoveSpeedBoost.Current.RunDown(Clock.SmoothDelta);
            FoodEatSpeedBoost.Current.RunDown(Clock.SmoothDelta);
            yield return null;
        }
    }
}
