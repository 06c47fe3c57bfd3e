using Brisolo.UI;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// A customer holds things up. The player ends it by standing still beside him for a moment, and is paid for that; left
/// alone it ends after a minute.
/// </summary>
public abstract class Trouble : Component
{
    public const float TroublePlayerCheckDistance = 1.5f;   // metres

    const float TroublePlayerCheckTime = 2;                 // seconds
    const float TroubleAutoEndTime = 60;
    const float SecondsPerKnock = 0.25f;
    const float StillStick = 0.01f;                         // squared
    const int RewardOrder = 1;                              // pays what the first present of the day does

    TroubleSign? sign;

    public bool IsRunning { get; private set; }

    protected static TroubleManager Manager => troubleManager;

    protected Customer Guest => field ??= Object.Get<Customer>()!;

    protected abstract TroubleKind Kind { get; }

    /// <summary>The zone whose timer brought it about.</summary>
    protected int ZoneIndex { get; private set; }

    /// <summary>Whether the player has been shown such a trouble before.</summary>
    protected abstract bool IsKnown { get; set; }

    bool IsPlayerNear => Singletons.Joystick.Direction.LengthSquared() <= StillStick
        && Vector3.Distance(gameManager.CurStage.Player.Object.Position, Object.Position) < TroublePlayerCheckDistance;

    internal Trouble Begin(int zone)
    {
        (IsRunning, ZoneIndex) = (true, zone);
        HoldUp();
        Act(isInTrouble: true);
        sign = new TroubleSign(Kind.Gauge, Object.Position);
        StartRoutine(Last());
        if (!IsKnown)
            followCamera.Focus(Object);
        IsKnown = true;
        return this;
    }

    /// <summary>Blocks the line, or the table.</summary>
    protected abstract void HoldUp();

    /// <summary>Frees what was blocked, and starts the zone's time anew.</summary>
    protected abstract void LetGo();

    /// <summary>Shows the customer in his trouble, or coming out of it.</summary>
    protected abstract void Act(bool isInTrouble);

    protected virtual void CarryOn()
    {
    }

    protected override void OnDisable()
    {
        if (!IsRunning)
            return;
        StopShowing();
        End();
    }

    async Steps Last()
    {
        float stood = 0;
        var knocks = new Beat(SecondsPerKnock);
        for (float passed = 0; stood < TroublePlayerCheckTime && (passed < TroubleAutoEndTime || stood > 0); passed += Clock.Delta)
        {
            stood = IsPlayerNear ? stood + Clock.Delta : 0;
            sign!.Show(stood / TroublePlayerCheckTime);
            if (stood > 0 && knocks.IsDue())
                Taptic.Light();
            await Wait.NextFrame;
        }

        StopShowing();
        await Yielders.WaitForSeconds(Kind.SecondsToEnd);
        if (stood > 0)
            Reward();
        Taptic.Light();
        End();
        CarryOn();
    }

    void Reward()
    {
        int amount = gameManager.Wallet.WhatFits(
            gameManager.CurMoneyIndex, TimeRewardAmountByStage.GetRewardAmount(RewardOrder, gameManager.OpendedLastStage));
        gameManager.AddMoneyWithSave(amount, showEffect: true);
        AnalyticsHelper.Transaction(Kind.Transaction, moneyGainAmount: amount);
        GetCurrencyUIManager.ShowCurrencyUI(amount, ECurrencyType.Money);
        RollingQuestEventTrigger.EventOccurred(Kind.Quest, 1);
        Common.Helper.ParticlePlay(ParticleType.CoinEffect, Object.Position + Vector3.UnitY);
    }

    void StopShowing()
    {
        Act(isInTrouble: false);
        sign?.PutAway();
        sign = null;
    }

    void End()
    {
        IsRunning = false;
        LetGo();
    }
}
