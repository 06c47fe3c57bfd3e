/*
 * Brings guests to the two self-service stations, at most one per station and call. Each channel
 * keeps its own countdown, so neither station delays the other.
 */
namespace Brisolo;

/// <summary>The kiosk and the take-out table each have customers of their own, who come at their own pace.</summary>
public sealed partial class CustomerSpawner
{
    readonly Channel kiosk = new();
    readonly Channel takeOutTable = new();

    void SpawnForSelfService()
    {
        SpawnFor(gameManager.Kiosk, kiosk, Stage.kioskCustomerSpawnTime, Stage.maxKioskCustomerCount);
        SpawnFor(gameManager.TakeOutTable, takeOutTable, Stage.takeOutTableCustomerSpawnTime, Stage.maxTakeOutTableCustomerCount);
    }

    static void SpawnFor(SelfServiceStation? station, Channel channel, float seconds, int mostInLine)
    {
        // IsDue must come last: asking it runs the countdown and, when due, restarts it. While the
        // station isn't live or offers no line, time stands still and no guest is lost.
        if (station is not { IsLive: true } || station.ShortestLine(mostInLine) is not { } line || !channel.IsDue(seconds))
            return;
        if (channel.DrawVip())
            ShowFirstVip(Spawn(Dice.Pick(Stage.customerVIPType), line));
        else
            Spawn(Dice.Pick(Stage.customerType), line);
    }

    static CounterCustomer Spawn<TKind>(TKind kind, SelfServiceLine line)
        where TKind : struct, Enum
    {
        CounterCustomer guest = objectPoolManager.PopFromPool(kind, PlaceToAppear(line.Guests)).Get<CounterCustomer>()!;
        // Joins the line, then starts walking from where he was placed.
        guest.Spawn(line);
        return guest;
    }
}
