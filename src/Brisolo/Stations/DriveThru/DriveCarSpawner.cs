using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>Decides when the next car comes to a window or to the car park, and which. Cars appear where their line begins.</summary>
public sealed class DriveCarSpawner : Singleton<DriveCarSpawner>, IFeature, ITellsState
{
    /// <summary>Metres from one car in a line to the next.</summary>
    public const float carSize = 3.5f;

    readonly Countdown countdownTimer = new();
    readonly Countdown parkingCountdownTimer = new();
    readonly VipChance driveCarVIPRate = new();
    ParkingCarType prevParkingCarType = ParkingCarType.Total;
    Car? latest;

    static Stage Stage => gameManager.CurStage;

    static float SpawnTime => Stage.carSpawnTime * (IsOpen(Zone.Zone_2) ? Countdown.TimeFactorWithTwoZones : 1);

    public void SpawnStart()
    {
        countdownTimer.Start();
        parkingCountdownTimer.Start();
        driveCarVIPRate.Percent = 0;
    }

    /// <summary>No car comes any more. Those that are here stay.</summary>
    public void SpawnStop()
    {
        countdownTimer.Stop();
        parkingCountdownTimer.Stop();
    }

    /// <summary>Sends a car to the shortest line; null when no window has room.</summary>
    public Car? SpawnCar(CarType carType) => SendToWindow(carType);

    public Car? SpawnCarVIP(CarVIPType carVIPType)
    {
        Car? car = SendToWindow(carVIPType);
        if (car == null || gameManager.VIPCarGuide || uiManager.OpenPopupCount > 0)
            return car;
        gameManager.VIPCarGuide = true;
        if (gameManager.StageId == 0)
            followCamera.Focus(car.Object);
        return car;
    }

    /// <summary>Null while there is no car park.</summary>
    public Car? SpawnParkingCar(ParkingCarType carType)
    {
        if (gameManager.Parking is not { IsLive: true } park)
            return null;
        Car car = Enter(carType, park.Line);
        car.SpawnParking(park);
        return car;
    }

    protected override void OnWake() => Singletons.driveCarSpawner = this;

    void IFeature.OpenStage() => SpawnStart();

    void IFeature.LeaveStage() => SpawnStop();

    // While a line is full, its next car does not come any nearer.
    protected override void OnFrame()
    {
        if (IsOpen(Zone.Zone_1) && ShortestLine() is { } window && countdownTimer.IsDue(SpawnTime, IsClear(window.Line)))
            SpawnNext();
        if (gameManager.Parking is { IsLive: true, isCarMax: false } park
            && parkingCountdownTimer.IsDue(Stage.parkingCustomerSpawnTime, IsClear(park.Line)))
            SpawnParkingCar(NextParkingCarType());
    }

    void SpawnNext()
    {
        if (driveCarVIPRate.Draw(Stage.driveCarVIPType.Count, Stage.driveCarVIPRate))
            SpawnCarVIP(Dice.Pick(Stage.driveCarVIPType));
        else
            SpawnCar(Dice.Pick(Stage.driveCarType));
    }

    Car? SendToWindow<TKind>(TKind kind)
        where TKind : struct, Enum
    {
        if (ShortestLine() is not { } window)
            return null;
        Car car = Enter(kind, window.Line);
        car.Spawn(window, window.Zone);
        return car;
    }

    Car Enter<TKind>(TKind kind, WaitingLine<Car> line)
        where TKind : struct, Enum => latest = objectPoolManager.PopFromPool(kind, line.Path[0]).Get<Car>()!;

    /// <summary>Lines may begin on the same road: no car appears inside the one before it.</summary>
    bool IsClear(WaitingLine<Car> line) => latest is not { IsLive: true } || Vector3.Distance(latest.Object.Position, line.Path[0]) >= carSize;

    ParkingCarType NextParkingCarType()
    {
        ParkingCarType before = prevParkingCarType;
        while (prevParkingCarType == before)
            prevParkingCarType = (ParkingCarType)Dice.Range(0, (int)ParkingCarType.Total);
        return prevParkingCarType;
    }

    static DriveCarCounter? ShortestLine()
    {
        DriveCarCounter? shortest = null;
        foreach (List<DriveCarCounter> zone in gameManager.ZoneDriveCarCounters)
        {
            foreach (DriveCarCounter window in zone)
            {
                if (window is { IsLive: true, isCarMax: false } && (shortest == null || window.carList.Count < shortest.carList.Count))
                    shortest = window;
            }
        }

        return shortest;
    }

    static bool IsOpen(Zone zone) => gameManager.ZoneDriveCarCounters[(int)zone].Exists(static window => window.IsLive);

    void ITellsState.TellState(JsonObject state) => state["cars"] = Scenes.FindAll<Car>().Count;
}
