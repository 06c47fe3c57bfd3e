/*
 * Moves the cook through the restaurants by held keys and along short paths, and looks for places
 * where he gets stuck or steps on something he should not. Finish builds a restaurant up, stops
 * new guests and waits until the cook is free; the door test starts from an unfinished one
 * instead. Hold feeds a key to the game and tells whether the cook got where he should. Keys work
 * relative to the camera, so directions are worked out from its angle each time.
 */
using Brisolo.Content;
using Brisolo.OnBoarding;
using static Brisolo.Singletons;

namespace Brisolo.Tests.Play;

/// <summary>Finished restaurants under the feet of somebody who holds a key down and looks where he gets to.</summary>
public sealed class HeldKeysTests
{
    public static TheoryData<int> All => [.. StageLayouts.Ids];

    /// <summary>
    /// Leaves out the ids from the event stages upwards.
    /// </summary>
    public static TheoryData<int> OnLand => [.. StageLayouts.Ids.Where(static id => id < StageManager.EVENT_STAGE_START_ID)];

    static Player Cook => Restaurant.Cook;

    [Theory]
    [MemberData(nameof(All))]
    public void Each_of_the_four_keys_leads_past_every_table(int stageId)
    {
        const float Before = 2;         // metres from the middle of the table
        const float Behind = 0.9f;
        Finish(stageId);

        var faults = new List<string>();
        foreach (Table table in gameManager.ZoneTables.SelectMany(static zone => zone))
        {
            // Degrees to the right of where the camera looks: W leads away from it, D to its
            // right.
            foreach ((Key key, float turn) in new[] { (Key.W, 0f), (Key.D, 90f), (Key.S, 180f), (Key.A, 270f) })
            {
                Vector3 ahead = Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(0, Camera.Main!.Object.Angles.Y + turn, 0));
                // Four lanes for each key, because a table's corner can hold him up when its
                // middle does not.
                foreach (float beside in new[] { -0.5f, -0.1f, 0, 0.3f })
                {
                    // The cross product points to the right of the way: walking along +Z, 0.3
                    // shifts the lane by 0.3 m towards +X.
                    Vector3 line = table.Object.Position + (Vector3.Cross(Vector3.UnitY, ahead) * beside);
                    // A lane counts only if there is floor 2 m before and 2 m behind the table;
                    // otherwise a wall would be blamed on the table.
                    if (!IsFloor(line - (ahead * Before)) || !IsFloor(line + (ahead * Before)))
                        continue;
                    Cook.ThisAgent.Warp(line - (ahead * Before));
                    // The dot product is how far he has come along the way, counted from the
                    // table's middle. Faults are collected, so one run names every lane that
                    // fails.
                    if (!Hold(key, seconds: 2.5f, () => Vector3.Dot(Cook.Object.Position - line, ahead) > Behind))
                        faults.Add($"{key} gets stuck at {table.Object.Name}, {beside} m beside its middle.");
                }
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Also for somebody who held another one during the film, in which nobody steers.</summary>
    [Theory]
    [MemberData(nameof(OnLand))]
    public void Once_the_door_is_open_the_key_that_points_to_the_first_table_leads_through_it(int stageId)
    {
        const float Inside = -0.6f;     // metres
        Restaurant.EnterStage(stageId);
        gameManager.SkipTutorialsCheat();
        DoorCreateArea pad = gameManager.ZoneDoorCreateAreas[0][0];
        // Plenty of money, so that standing on the pad pays for the door and starts the film.
        gameManager.Money = 1000 * gameManager.MoneyUnit;
        Cook.ThisAgent.Warp(pad.Object.ToWorld(new Vector3(0.7f, 0, 0.7f)));
        Restaurant.RunUntil(static () => CafeOpening.isOnBoarding);
        // Held down before and during the film and let go only afterwards: a key that stayed stuck
        // would spoil the walk below.
        Input.FeedKey(Key.S, isDown: true);
        Restaurant.RunUntil(static () => !CafeOpening.isOnBoarding, seconds: 20);
        Input.FeedKey(Key.S, isDown: false);

        Vector3 way = gameManager.CurStage.Object.FindDeep("Table1Pad")!.Position - Cook.Object.Position;
        // Turning the way back by the camera's angle gives it as seen on the screen: X to the
        // right, Z upwards.
        Vector3 seen = Vector3.Transform(way, Turns.FromAngles(0, -Camera.Main!.Object.Angles.Y, 0));
        // The longer part decides: (3, 0, -1) gives D, and (1, 0, -2) gives S.
        Key key = Math.Abs(seen.X) > Math.Abs(seen.Z) ? (seen.X > 0 ? Key.D : Key.A) : seen.Z > 0 ? Key.W : Key.S;

        // Measured in the door's own space, where inside lies at negative Z, so it holds however
        // the door is turned.
        Assert.True(Hold(key, seconds: 1, () => pad.door.ToLocal(Cook.Object.Position).Z < Inside), $"{key} leads to {Cook.Object.Position}.");
    }

    /// <summary>Their screens open for whoever steps on the mat, and some cover everything.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void The_short_way_between_two_stations_leads_over_no_mat_of_an_office(int stageId)
    {
        const float Stride = 0.4f;      // metres in a frame: shorter than any mat
        Finish(stageId);

        List<Office> offices = gameManager.CurStage.Object.GetAllInChildren<Office>();
        // One place for each station with a live spot for the player: the middle of that spot,
        // moved to the nearest floor within 2 m.
        Vector3[] places =
        [
            .. gameManager.CurStage.Object.Find("Stations")!.Children.Select(static station => station.GetInChildren<PlayerSpot>()).OfType<PlayerSpot>()
                .Select(static spot => spot.Object.Get<BoxVolume>()!).Where(static floor => floor.IsLive)
                .Select(static floor => Navigation.FindNearest(floor.Object.ToWorld(floor.Center), 2, out Vector3 place) ? place : default),
        ];
        var corners = new List<Vector3>();
        foreach ((int i, Vector3 from) in places.Index())
        {
            // Each pair is walked in one direction only: 4 places give 3 + 2 + 1 = 6 paths.
            foreach (Vector3 to in places.Skip(i + 1))
            {
                Assert.True(Navigation.FindPath(from, to, corners));
                // Pairs each corner with the next, which gives the straight legs of the path.
                foreach ((Vector3 start, Vector3 end) in corners.Zip(corners.Skip(1)))
                {
                    // A leg of 1 m is tried at 0, 0.4 and 0.8 m; its end is the start of the next
                    // leg. A leg without length gives no step, so no zero vector is normalized.
                    for (float way = 0; way < Vector3.Distance(start, end); way += Stride)
                    {
                        Cook.ThisAgent.Warp(start + (Vector3.Normalize(end - start) * way));
                        // An office notices its visitor only when a frame has run after the warp.
                        GameLoop.RunFrame();
                        Assert.False(
                            offices.Exists(static office => office.HasVisitor),
                            $"He steps on a mat at {Cook.Object.Position}, between {from} and {to}.");
                    }
                }
            }
        }
    }

    static void Finish(int stageId)
    {
        Restaurant.EnterStage(stageId);
        gameManager.SkipTutorialsCheat();
        Restaurant.BuildEverything();
        customerSpawner.SpawnStop();
        Restaurant.RunUntil(static () => PlayerSpot.IsPlayerFree, seconds: 60);
    }

    /// <summary>
    /// A tolerance of 1 cm: the place itself has to be floor, not just something near it.
    /// </summary>
    static bool IsFloor(Vector3 place) => Navigation.FindNearest(place, 0.01f, out _);

    /// <summary>
    /// Holds a key until something has happened; false when it does not. Only the time counts in which he runs: news may
    /// hold him up.
    /// </summary>
    static bool Hold(Key key, float seconds, Func<bool> holds)
    {
        const float LongestNews = 20;
        Input.FeedKey(key, isDown: true);
        // Two limits: the seconds of running, and 20 seconds by the clock in case he never gets to
        // run.
        for (double end = Clock.Now + LongestNews; seconds > 0 && Clock.Now < end && !holds();)
        {
            uiManager.Windows.Top?.Close();
            GameLoop.RunFrame();
            // Frames in which the animator does not show him running are free, so a window that
            // stops him does not use up his time.
            seconds -= Cook.ThisAnimator!.GetBool("Run") ? Clock.FrameSeconds : 0;
        }

        // The key is let go even after a failure, or it would steer him in the next try. The
        // answer is then asked for once more, after that last frame.
        Input.FeedKey(key, isDown: false);
        GameLoop.RunFrame();
        return holds();
    }
}
