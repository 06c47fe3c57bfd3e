namespace Brisolo.Tests.Stations;

/// <summary>The first restaurant's packing table and window, for tests.</summary>
static class DriveThru
{
    public static PackageTable Table => Singletons.gameManager.ZonePackageTables[0][0];

    public static DriveCarCounter Window => Singletons.gameManager.ZoneDriveCarCounters[0][0];

    public static DriveCarSpawner Spawner => DriveCarSpawner.Instance!;

    /// <summary>Both stand, and nobody comes but for the test. From grade 1 on they have their own staff.</summary>
    public static void Build(int tableGrade = 0, int windowGrade = 0)
    {
        Spawner.SpawnStop();
        Singletons.customerSpawner.SpawnStop();
        GuideManager.Instance!.GuideIndex = GuideIndex.Clean_Toilet;
        foreach ((Node slot, int grade) in Singletons.gameManager.ZoneNodes[0].Zip([0, 0, -1, tableGrade, windowGrade]).Skip(3))
        {
            slot.Object.Active = true;
            slot.SetGrade(grade);
        }

        Restaurant.RunFrames(2);
    }

    /// <summary>Sends a car, and lets time pass until it has ordered.</summary>
    public static Car PullUp(bool isVip = false)
    {
        Car car = (isVip ? Spawner.SpawnCarVIP(CarVIPType.CarVIP01) : Spawner.SpawnCar(CarType.Car01))!;
        Restaurant.RunUntil(() => car.HasAnyFoodOrder, seconds: 15);
        return car;
    }
}
