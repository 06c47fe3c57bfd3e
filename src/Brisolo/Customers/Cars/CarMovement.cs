namespace Brisolo;

/// <summary>A car's visit from the street and back. How it gets from one point to the next is in CarMovement.Steering.cs.</summary>
public sealed partial class CarMovement : Component
{
    const float SecondsBetweenLooks = 0.2f;     // for a free space
    const float SecondsToMakeWay = 1;           // for the car that leaves it
    const int PointsToExit = 2;                 // of a way out: back into the aisle, then along it
    const int PercentWhoGrumble = 35;
    const float SecondsToGrumble = 2;

    public Car car = null!;

    /// <summary>The car may leave. The window says so when it is paid, the car park when it has sent the car away.</summary>
    public bool outPathStart;

    /// <summary>It has come to the front of its line.</summary>
    public bool inPathEnd { get; private set; }

    /// <summary>It drives to the space that it has claimed.</summary>
    public bool parkingStart { get; private set; }

    /// <summary>It has reached that space.</summary>
    public bool parkingEnd { get; private set; }

    /// <summary>It stands behind another car.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>Drives off from the entry of the car's line.</summary>
    public void WaveStart()
    {
        inPathEnd = outPathStart = parkingStart = parkingEnd = IsWaiting = false;
        wavepointIndex = 0;
        secondsForGuests = secondsForCars = 0;
        Vector3[] way = car.Line!.Path;
        Object.Rotation = heading = Turns.LookAlong(way[1] - way[0]);
        StartRoutine(car.targetParking is { } park ? VisitCarPark(park) : VisitWindow(car.targetCounter!));
        StartRoutine(WaitBalloon());
    }

    async Steps VisitWindow(DriveCarCounter window)
    {
        while (!MoveUp(window.Line))
            await Wait.NextFrame;
        inPathEnd = true;
        car.FoodOrderSet();
        while (!outPathStart)
            await Wait.NextFrame;
        car.LeaveLine();
        while (!Follow(window.driveOutPath))
            await Wait.NextFrame;
        EndOutPath();
    }

    async Steps VisitCarPark(Parking park)
    {
        while (!MoveUp(park.Line))
            await Wait.NextFrame;
        inPathEnd = true;
        await ParkingEnableCheck(park);
        await DriveThrough(park.Aisle, WayOfSpace(park.parkingPath), pointsInAisle: int.MaxValue);
        (parkingStart, parkingEnd) = (false, true);
        park.UseParking(car, car.parkingIndex);
        while (!outPathStart)
            await Wait.NextFrame;
        await DriveThrough(park.Aisle, WayOfSpace(park.driveOutPath), PointsToExit);
        EndOutPath();
    }

    /// <summary>Waits for its turn, and drives a way that begins in the aisle.</summary>
    async Steps DriveThrough(Claim aisle, Vector3[] way, int pointsInAisle)
    {
        using Claim.Presence turn = aisle.Begin(car);
        while (aisle.AtWork[0] != car || HasToWait(way, joinsTraffic: false))
            await Wait.NextFrame;
        car.LeaveLine();
        while (HasToWait(way, joinsTraffic: wavepointIndex >= pointsInAisle) || !Follow(way))
        {
            if (wavepointIndex >= pointsInAisle && Object.Position != way[wavepointIndex])
                turn.Dispose();
            await Wait.NextFrame;
        }
    }

    async Steps ParkingEnableCheck(Parking park)
    {
        int space = park.UseableIndex();
        bool wasFull = space < 0;
        for (; space < 0; space = park.UseableIndex())
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        if (wasFull)
            await Yielders.WaitForSeconds(SecondsToMakeWay);
        (car.parkingIndex, park.Points[space].Visitor, parkingStart) = (space, car, true);
    }

    async Steps WaitBalloon()
    {
        while (!inPathEnd)
        {
            await Yielders.WaitForSeconds(Dice.Range(1, 4));
            if (IsWaiting && Dice.Range(0, 100) < PercentWhoGrumble)
                Dice.Pick(car.waitBalloon).Play();
            await Yielders.WaitForSeconds(SecondsToGrumble);
            Array.ForEach(car.waitBalloon, static balloon => balloon.Stop());
            await Yielders.WaitForSeconds(Dice.Range(1, 3));
        }
    }

    Vector3[] WayOfSpace(Vector3[][] ways) => ways[Math.Min(car.parkingIndex, ways.Length - 1)];

    void EndOutPath()
    {
        car.StopParticle();
        car.GoHome();
    }
}
