using System.Collections;
using System.Globalization;
using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>
/// Money and things fly onto the pad unit by unit. What has left the player's hands is paid, even if he walks on; what
/// he pays for appears when the last unit has landed.
/// </summary>
public abstract partial class PaidArea
{
    const float SecondsBetweenFlights = 0.05f;
    const float FlightSeconds = 0.2f;
    const float FillSeconds = 0.1f;

    const float LandingWidth = 0.65f;       // metres around the middle of the plate
    const float TurnBetweenLandings = 137.5f;

    double lastFlight;
    float landingAngle;

    static long MoneyUnit => Game.CurStageData?.money_unit ?? 0;

    /// <summary>The last unit has landed. What must not be lost happens now: the game is saved right after.</summary>
    protected virtual void OnPaid()
    {
    }

    /// <summary>The gauge is full: now the player sees what he has paid for.</summary>
    protected abstract void OnFilled();

    IEnumerator Create()
    {
        int owed = Owed;
        int notesOwed = curCost.GetValueOrDefault(ItemType.Money);
        PayPace pace = PayPace.For(owed, Price.Sum(part => Affordable(part.itemType)));
        var beat = new Beat(pace.Seconds);
        try
        {
            foreach (CostItem part in Price)
            {
                while (Affordable(part.itemType) > 0)
                {
                    Pay(part.itemType, pace.Batch, owed);
                    while (!beat.IsDue())
                        yield return null;
                }
            }
        }
        finally
        {
            // Also when the player walks on, which cuts the payment off.
            EndVisit(hasPaid: Owed < owed, (notesOwed - curCost.GetValueOrDefault(ItemType.Money)) * MoneyUnit);
        }
    }

    /// <summary>Of the missing units of a kind, those that the player has. A started note counts.</summary>
    int Affordable(ItemType kind) =>
        Math.Min(curCost.GetValueOrDefault(kind), kind == ItemType.Money ? Game.MoneyCount : Game.CurStage.Player.CountOf(kind));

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

    /// <summary>Takes the money out of the purse, and a note into the air if anybody is to see it.</summary>
    static Item? TakeMoney(int units, bool isSeen)
    {
        Game.Money -= units * MoneyUnit;
        if (!isSeen)
            return null;
        Item note = Singletons.objectPoolManager.PopFromPool(ItemType.Money).Get<Item>()!;
        note.LetGo();
        note.Object.Position = Game.CurStage.Player.Object.Position + Vector3.UnitY;
        return note;
    }

    static Item TakeThing(ItemType kind)
    {
        Player player = Game.CurStage.Player;
        Item thing = player.TopOf(kind)!;
        player.RemoveItemReposition(thing);
        return thing;
    }

    void Fly(Item thing, int left, float pitch)
    {
        lastFlight = Clock.Now;
        Singletons.soundManager.PlayFX(thing.itemType == ItemType.Money ? SoundId.GaugeMoneyFill : SoundId.GaugeFill, pitch);
        Taptic.Light();
        float filled = SlideFor(left);
        thing.Object.Rotation = Quaternion.Identity;
        thing.Parabola(NextLanding(), FlightSeconds, ItemRun.ArcHeight, () => Land(thing, filled, isLast: left == 0));
    }

    /// <summary>All over the plate: a player who stands in its middle wants to see his money, too.</summary>
    Vector3 NextLanding()
    {
        landingAngle += TurnBetweenLandings;
        return thisTransform.Position + Vector3.Transform(new Vector3(0, 0, LandingWidth), Turns.FromAngles(0, landingAngle, 0));
    }

    void Land(Item thing, float filled, bool isLast)
    {
        thing.PutAway();
        ShowPriceText();
        Tween filling = slide.TweenScaleY(filled, FillSeconds);
        if (!isLast)
            return;
        OnPaid();
        FinishGuideStep();
        Game.SaveInstanceData();
        filling.OnDone(OnFilled);
    }

    void EndVisit(bool hasPaid, long spent)
    {
        if (spent > 0 && Rules.Report.Length > 0)
            AnalyticsHelper.Transaction(string.Format(CultureInfo.InvariantCulture, Rules.Report, Game.StageId), spent);
        if (Owed == 0)
            return;
        Game.SaveInstanceData();
        Game.CheckCallMoneyADObject(hasPaid, 100 * curCost.GetValueOrDefault(ItemType.Money) / MaxCreateCost);
    }
}
