/*
 * Takes the streamer from the counter's line to a table of her own, where she orders and finally
 * eats. Talking leads to CheckChair, whose routine looks for an empty table until there is one,
 * claims it and sends her there; EatReady then places the order. A remembered streamer skips all
 * this: TakePlace seats her at once. Both ways meet in TakeWhole, and LayHeaps needs the table it
 * has claimed.
 */
namespace Brisolo;

/// <summary>
/// The streamer. She lines up like everybody, has a word at the counter and takes a whole table. Whatever has been heaped
/// on it when her order ends, she eats before her viewers.
/// </summary>
public sealed class TableCustomer : PhoneOrderCustomer
{
    const float STREAMER_TALK_TIME = 1;         // seconds
    /// <summary>
    /// Also about the longest time an empty table can go unnoticed by her.
    /// </summary>
    const float SecondsBetweenLooks = 0.1f;

    public ParticleSystem PS_Talk { get; set; } = null!;

    public ParticleSystem PS_Like { get; set; } = null!;

    public ParticleSystem PS_UnLike { get; set; } = null!;

    /// <summary>The sign over her head, until her order takes its place.</summary>
    public SceneObject GO_live { get; set; } = null!;

    public override ECustomerType Type => ECustomerType.Table;

    public override OrderCustomerType Kind => OrderCustomerType.TableCustomer;

    protected override DirectionCharacterType Role => DirectionCharacterType.Streamer;

    static OrderBalloonManager Balloons => orderBalloonManager;

    public override void Spawn(Counter target)
    {
        GO_live.Active = true;
        SetTargetCounter(target);
        movement.WaveStart();
    }

    public override void TalkToCounter() => StartRoutine(PlayTalkAnimation());

    public override void CheckChair() => StartRoutine(LookForTable());

    public override void EatReady()
    {
        GO_live.Active = false;
        PlaceOrder();
    }

    public override void SuccessAction()
    {
        base.SuccessAction();
        PS_Like.Play();
    }

    public override void FailAction() => PS_UnLike.Play();

    /// <summary>
    /// She eats after a failed order too; isHappy only passes the outcome on.
    /// </summary>
    public override void EndOrder(bool isHappy)
    {
        base.EndOrder(isHappy);
        Eat(isHappy);
    }

    protected override FoodStack[] LayHeaps() => TargetTable!.LayFeast(FoodOrder);

    protected override TempDataManager.CustomerData Remember()
    {
        // The table is remembered as zone and index, which TakePlace looks up again. It must stand
        // in one of the zones, since a result of -1 cannot index ZoneTables.
        int zone = Array.FindIndex(gameManager.ZoneTables, tables => tables.Contains(TargetTable!));
        return base.Remember() with { TableZone = zone, TableIndex = gameManager.ZoneTables[zone].IndexOf(TargetTable!), ChairIndex = chairIndex };
    }

    protected override void TakePlace(TempDataManager.CustomerData record)
    {
        GO_live.Active = false;
        // A TableIndex outside the zone's list gives null, and she gets the first table of the
        // first zone instead.
        TakeWhole(gameManager.ZoneTables[record.TableZone].ElementAtOrDefault(record.TableIndex) ?? gameManager.ZoneTables[0][0], record.ChairIndex);
        Sit();
    }

    protected override void OnDisable()
    {
        // Only the front of the line may take the balloon down here, as it belongs to the zone and
        // not to her.
        if (Line?.Front == this && Balloons.Exists())
            Balloons.InActiveNoSeatBalloon(ZoneIndex);
        if (chairIndex >= 0 && TargetTable.Exists())
            TargetTable.EndFeast();
        base.OnDisable();
    }

    async Steps PlayTalkAnimation()
    {
        PS_Talk.Play();
        await Yielders.WaitForSeconds(STREAMER_TALK_TIME);
        PS_Talk.Stop();
        CheckChair();
    }

    async Steps LookForTable()
    {
        Table? table;
        while ((table = FreeChairs.FindEmptyTable(ZoneIndex)) == null)
        {
            Balloons.ActiveNoSeatBalloon(Object.Position, ZoneIndex);
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }

        Balloons.InActiveNoSeatBalloon(ZoneIndex);
        TakeWhole(table, Dice.Range(0, table.chairs.Length));
        movement.MoveToTable();
    }

    /// <summary>
    /// She sits on one chair, but the flag is set on all: at a table for four, four chairs count as
    /// taken. The loop goes by reference so that the flags land in the table's own array.
    /// </summary>
    void TakeWhole(Table table, int chair)
    {
        TakeUpAChair(table, chair);
        foreach (ref Chair other in table.chairs.AsSpan())
            other.isCustomer = true;
    }
}
