/*
 * Watches cars, drive-in windows and package tables. LookAtCars asks SpeedOf once for each car and
 * keeps the answer, because that call replaces the remembered place and a second one would give 0.
 * NoteBoxes adds to the owners that LookAtItems has just cleared, and LookAtClaimsOnBoxes does the
 * part of LookAtClaims that concerns boxes. AreBoxesWaiting feeds the check for idle workers.
 */
using Worker_State;

namespace Brisolo.Tests.Play;

/// <summary>Cars keep their distance, get on, and order what their balloon says. Boxes are watched like food.</summary>
sealed partial class Inspector
{
    const float CarWidth = 1.5f;        // metres
    const float LongestStop = 1;        // seconds, with a free road ahead

    static readonly Vector3 HalfCar = new(0.65f, 2, 1.1f);

    static IEnumerable<DriveCarCounter> Windows => Game.ZoneDriveCarCounters.SelectMany(static zone => zone).Where(static window => window.IsLive);

    static IEnumerable<PackageTable> PackageTables => Game.ZonePackageTables.SelectMany(static zone => zone).Where(static table => table.IsLive);

    /// <summary>
    /// Work waits when a post needs a worker and its claim is free. With ABWorker at 0 it also
    /// waits when output lies unclaimed on a table while some window's stack of that kind is empty;
    /// a window without such a stack does not match the pattern.
    /// </summary>
    static bool AreBoxesWaiting =>
        Windows.Select(static window => window.Post)
            .Concat(PackageTables.Select(static table => table.Post)).Any(static post => post.NeedsWorker && IsFree(post.Claim))
        || (Game.ABWorker == 0 && PackageTables.Any(static table =>
            table.Output.Count > 0 && IsFree(table.Output.Claim) && Windows.Any(window => window.StackOf(table.itemType) is { Count: 0 })));

    /// <summary>Whether somebody's middle is within a car's body.</summary>
    public static bool IsInCar(Customer guest, Car car)
    {
        // The test runs in the car's own axes, so it holds however the car is turned. Clamp moves
        // a place outside the box: a sideways 0.7 becomes 0.65, is no longer equal, and counts as
        // outside.
        Vector3 place = car.Object.ToLocal(guest.Object.Position);
        return Vector3.Clamp(place, -HalfCar, HalfCar) == place;
    }

    void LookAtCars(List<Car> cars, List<Customer> guests)
    {
        foreach (Car car in cars)
        {
            bool stands = SpeedOf(car) == 0;
            if (cars.Find(other => other != car && Vector3.Distance(other.Object.Position, car.Object.Position) < CarWidth) is { } other)
                Blame(car, $"drives through {other.Object.Name}", after: 0.3f);
            if (!car.movement.inPathEnd && car.Line?.Members.Contains(car) != true)
                Blame(car, "is in no line");
            // Null means no line, -1 not in it, and 0 the front; a car at 1 or farther back may be
            // waiting behind another.
            if (stands && !car.IsParking && !car.HasAnyFoodOrder && car.Line?.Members.IndexOf(car) is null or <= 0)
                Blame(car, "stands about", LongestStop);
            if (stands && car.movement.parkingEnd && guests.Find(guest => IsInCar(guest, car)) is { } walker)
                Blame(walker, $"walks through {car.Object.Name}, which is parked");
        }

        foreach (DriveCarCounter window in Windows)
            LookAtWindow(window);
    }

    void LookAtWindow(DriveCarCounter window)
    {
        if (window.carList.Exists(static car => !car.IsLive))
            Blame(window, "waits for a car that is gone");
        // Without a front car this is empty, and so is the other text when no label is live, so an
        // idle window passes.
        string wanted = string.Join('+', window.Line.Front?.FoodOrder.Values.ToArray() ?? []);
        string shown = string.Join('+', Balloons.Object.Find($"CarBalloon{(int)window.Zone + 1}")!.GetAllInChildren<Label>()
            .Where(static label => label.IsLive).Select(static label => label.Text));
        if (shown != wanted)
            Blame(window, $"is asked for [{wanted}], and the balloon shows [{shown}]");
    }

    void NoteBoxes()
    {
        foreach (PackageTable table in PackageTables)
        {
            Note(table, table.StorageIngredients.Values.Append(table.Output).SelectMany(static stack => stack.Items));
            // OfType drops nulls, so an empty place on the tray is not noted.
            Note(table, table.Tray.TempItem.Append(table.Tray.coffeeTray).OfType<Item>());
        }

        foreach (DriveCarCounter window in Windows)
            Note(window, window.Boxes.Items);
    }

    void LookAtClaimsOnBoxes()
    {
        foreach (PackageTable table in PackageTables)
        {
            LookAtClaim<ManPost>(table, table.Post.Claim);
            LookAtClaim<PickupPackages>(table, table.Output.Claim);
            foreach (FoodStack stack in table.StorageIngredients.Values)
                LookAtClaim<DeliveryCoffee>(table, stack.Claim);
        }

        foreach (DriveCarCounter window in Windows)
        {
            LookAtClaim<ManPost>(window, window.Post.Claim);
            LookAtClaim<DeliveryCoffee>(window, window.Boxes.Claim);
        }
    }
}
