using System.Globalization;
using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>
/// Takes money and items unit by unit. A unit counts as paid when it leaves the player, even if he walks on. Its flight
/// and the landing of the last one are in PaidArea.Flights.cs.
/// </summary>
public abstract partial class PaidArea
{
    const float SecondsBetweenFlights = 0.05f;

    double lastFlight;

    /// <summary>A payment runs here during which the guide keeps out of sight.</summary>
    public bool HidesGuide { get; private set; }

    /// <summary>The share of the money still owed. A small one may bring a money gift onto the floor.</summary>
    protected virtual float PercentLeft => 100 * curCost.GetValueOrDefault(ItemType.Money) / MaxCreateCost;

    static long MoneyUnit => gameManager.MoneyUnit;

    async Steps Create()
    {
        int owed = Owed;
        int notesOwed = curCost.GetValueOrDefault(ItemType.Money);
        PayPace pace = PayPace.For(owed, Price.Sum(part => Affordable(part.itemType)));
        var beat = new Beat(pace.Seconds);
        try
        {
            HideGuide(Rules.HidesGuideWhilePaying);
            foreach (CostItem part in Price)
            {
                while (Affordable(part.itemType) > 0)
                {
                    Pay(part.itemType, pace.Batch, owed);
                    while (!beat.IsDue())
                        await Wait.NextFrame;
                }
            }
        }
        finally
        {
            HidesGuide = false;

            // Also when the player walks on, which cuts the payment off; but not when the whole game ends.
            if (gameManager.Exists())
                EndVisit(hasPaid: Owed < owed, (notesOwed - curCost.GetValueOrDefault(ItemType.Money)) * MoneyUnit);
        }
    }

    void HideGuide(bool isWanted)
    {
        HidesGuide = isWanted && GuideManager.Instance?.Target == Object;
        if (HidesGuide)
            gameManager.GuideInActiveEvent?.Invoke();
    }

    /// <summary>Of the missing units of a kind, those that the player has. A started note counts.</summary>
    int Affordable(ItemType kind) =>
        Math.Min(curCost.GetValueOrDefault(kind), kind == ItemType.Money ? gameManager.MoneyCount : gameManager.CurStage.Player.CountOf(kind));

    void Pay(ItemType kind, int batch, int owedAtFirst)
    {
        int units = kind == ItemType.Money ? Math.Min(batch, Affordable(kind)) : 1;
        curCost[kind] -= units;
        int left = Owed;
        if (left == 0)
            StarLevelManager.AddExp(Rules.Stars, isBasic: true, levelup: false);

        bool isSeen = left < Rules.AllFlyBelow || Clock.Now > lastFlight + SecondsBetweenFlights;
        Item? thing = kind == ItemType.Money ? TakeMoney(units, isSeen) : TakeThing(kind);
        if (isSeen)
            Fly(thing!, left, pitch: 1 + ((owedAtFirst - left) / (float)owedAtFirst));
        else
            thing?.PutAway();
    }

    /// <summary>Takes the money out of the purse; returns a note to fly if this unit is shown.</summary>
    static Item? TakeMoney(int units, bool isSeen)
    {
        gameManager.Money -= units * MoneyUnit;
        if (!isSeen)
            return null;
        Item note = objectPoolManager.PopFromPool(ItemType.Money).Get<Item>()!;
        note.LetGo();
        note.Object.Position = gameManager.CurStage.Player.Object.Position + Vector3.UnitY;
        return note;
    }

    static Item TakeThing(ItemType kind)
    {
        Player player = gameManager.CurStage.Player;
        Item thing = player.TopOf(kind)!;
        player.RemoveItemReposition(thing);
        return thing;
    }

    void EndVisit(bool hasPaid, long spent)
    {
        if (spent > 0 && Rules.Report.Length > 0)
            AnalyticsHelper.Transaction(string.Format(CultureInfo.InvariantCulture, Rules.Report, gameManager.StageId), spent);
        if (Owed == 0)
            return;
        gameManager.SaveInstanceData();
        gameManager.CheckCallMoneyADObject(hasPaid, PercentLeft);
    }
}
