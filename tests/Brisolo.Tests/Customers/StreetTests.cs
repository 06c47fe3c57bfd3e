/*
 * Plays stages with the camera at many places and checks that customers do not pop in or out
 * within the picture, stand in cars or overlap for long. The first test runs the game frame by
 * frame and gives each frame to Look, which compares the live customers with those remembered in
 * present and collects texts in faults; nothing is asserted until all places are done. The second
 * test runs no frames of its own: it only moves the camera over points of the floor and looks for
 * the ends of the street. Both judge visibility with IsInPicture.
 */
using Brisolo.Content;
using Brisolo.Tests.Play;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Customers;

/// <summary>Guests come from somewhere and go somewhere, wherever the cook takes the camera.</summary>
public sealed class StreetTests
{
    const int SecondsAtEachPlace = 12;
    const int SecondsBetweenLeavers = 2;
    const float Body = 0.35f;               // metres
    const float Head = 1.6f;
    const float SecondsToPass = 0.7f;

    /// <summary>
    /// One wide and one tall window. A place counts as seen if either of them would show it.
    /// </summary>
    static readonly (int Width, int Height)[] Windows = [(2520, 1080), (720, 1280)];

    readonly Dictionary<Customer, Vector3> present = [];
    /// <summary>
    /// Frames in a row that two guests have been nearer than Body, set back to 0 in a checked frame
    /// that finds them apart. The guest further on in the array comes first in the key.
    /// </summary>
    readonly Dictionary<(Customer, Customer), int> framesInside = [];
    /// <summary>
    /// A set, so the same trouble at the same rounded place is reported once and not for each
    /// frame.
    /// </summary>
    readonly HashSet<string> faults = [];

    public static TheoryData<int> All => [.. StageLayouts.Ids];

    static GameManager Game => Singletons.gameManager;

    static List<Customer> Line => Game.ZoneCounters[0][0].Line.Members;

    [Theory]
    [MemberData(nameof(All))]
    public void Nobody_appears_or_vanishes_in_sight_or_walks_through_a_car_or_inside_another(int stageId)
    {
        EnterStage(stageId);
        BuildEverything();
        StageLayout layout = StageLayouts.Of(stageId);
        foreach (Vector3 place in layout.Stations.Where(static station => station.Kind is "Kiosk" or "TakeOutTable" or "CarPark" or "Counter")
            .Select(static station => station.Floor.Position).Append(layout.GuestExit.Position))
        {
            Navigation.FindNearest(place, 5, out Vector3 floor, Cook.ThisAgent.AreaMask);
            Cook.ThisAgent.Warp(floor);
            GameLoop.RunSeconds(0.5f);
            // Forgets whoever was seen before the cook was moved. Otherwise those who came or went
            // during the half second of settling would be blamed on the first frame here.
            present.Clear();
            for (int second = 0; second < SecondsAtEachPlace; second++)
            {
                // With 12 seconds at each place this happens at seconds 0, 2, 4, 6, 8 and 10, so
                // up to six guests turn back in view of the camera. An empty line is passed over.
                if (second % SecondsBetweenLeavers == 0 && Line is [.., var last])
                    SendHome(last);
                for (int frame = 0; frame < Clock.FramesPerSecond; frame++)
                {
                    GameLoop.RunFrame();
                    Look();
                }
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Wherever_the_cook_goes_the_street_has_an_end_that_he_does_not_see(int stageId)
    {
        EnterStage(stageId);
        StageLayout layout = StageLayouts.Of(stageId);
        Vector3[] ends = [layout.StreetEnd.Position, .. layout.Stations.Where(static station => station.Kind is "Counter" or "Kiosk" or "TakeOutTable").Select(static station => station.Queue[0])];

        Assert.All(layout.Walkable.Concat(layout.ForCook).SelectMany(static floor => floor.Corners.Concat(floor.Spread(200))), place =>
        {
            MyCamera.Instance!.MoveCamera(new Vector3(place.X, 0, place.Z));
            // Asked in two ways: by projecting the point for both windows, and by the camera's own
            // CanShow.
            Assert.DoesNotContain(ends, IsInPicture);
            Assert.DoesNotContain(ends, MyCamera.Instance.CanShow);
        });
    }

    /// <summary>He thinks better of it.</summary>
    static void SendHome(Customer guest)
    {
        guest.movement.StopRoutine("WalkLine");
        guest.LeaveLine();
        guest.movement.Exit(exit: true);
    }

    void Look()
    {
        Customer[] now = [.. Scenes.FindAll<Customer>().Where(static guest => guest.IsLive)];
        // Nobody is remembered on the first look at a place, and then all guests would seem to
        // appear at once.
        if (present.Count > 0)
        {
            Blame("appears", now.Except(present.Keys).Select(static guest => guest.Object.Position));
            // Whoever is gone is judged by the last position remembered for him, which is why
            // positions are stored and not only guests.
            Blame("vanishes", present.Where(guest => !now.Contains(guest.Key)).Select(static guest => guest.Value));
        }

        present.Clear();
        foreach (Customer guest in now)
            present[guest] = guest.Object.Position;
        Car[] cars = [.. Scenes.FindAll<Car>().Where(static car => car.IsLive)];
        faults.UnionWith(
            from guest in now
            where Array.Exists(cars, car => Inspector.IsInCar(guest, car))
            select $"Somebody walks through a car at {Vector3.Round(guest.Object.Position)}.");
        // Only guests who belong to a line and are running are compared; those who stand may be
        // close.
        LookAtPairs([.. now.Where(static guest => guest.Line != null && guest.ThisAnimator.GetBool("Run"))]);
    }

    void Blame(string what, IEnumerable<Vector3> places)
    {
        foreach (Vector3 place in places.Where(IsInPicture))
            faults.Add($"Somebody {what} at {Vector3.Round(place)}, seen from {Vector3.Round(Cook.Object.Position)}.");
    }

    void LookAtPairs(Customer[] coming)
    {
        foreach ((int i, Customer one) in coming.Index())
        {
            // Compares with earlier guests only, so each pair is met once: three guests give (1,
            // 0), (2, 0) and (2, 1).
            foreach (Customer other in coming[..i])
            {
                bool areInside = Vector3.Distance(one.Object.Position, other.Object.Position) < Body;
                // Brief overlaps are allowed, as when two pass each other. At 60 frames a second,
                // for example, 0.7 s is about 42 frames in a row; one frame apart starts the count
                // again.
                int frames = framesInside[(one, other)] = areInside ? framesInside.GetValueOrDefault((one, other)) + 1 : 0;
                if (frames > SecondsToPass * Clock.FramesPerSecond)
                    faults.Add($"Two walk inside each other at {Vector3.Round(one.Object.Position)}.");
            }
        }
    }

    static bool IsInPicture(Vector3 place)
    {
        try
        {
            return Array.Exists(Windows, window =>
            {
                Screen.Resize(window.Width, window.Height);
                Rect picture = Rect.Between(Vector2.Zero, Screen.Size);
                // Tests the point as given and again at head height, since a head may be in the
                // picture while the feet are below its edge.
                return picture.Contains(Singletons.followCamera.ChangeWorldToScreen(place))
                    || picture.Contains(Singletons.followCamera.ChangeWorldToScreen(place with { Y = Head }));
            });
        }
        finally
        {
            // The search stops at the first window that shows the place, so the size has to be put
            // back whichever one was set last, and also when the projection throws.
            Screen.Reset();
        }
    }
}
