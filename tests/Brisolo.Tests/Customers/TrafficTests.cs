/*
 * Plays a stage with a car park for 90 seconds and asserts that cars, sampled every fifth frame,
 * keep more than 1.6 m between their positions.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests;

public class TrafficTests
{
    /// <summary>Those for the window and those for the car park share the street.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    public void Cars_do_not_drive_through_each_other(int stageId)
    {
        const float Room = 1.6f;            // metres between their middles, as in neighbouring lanes
        EnterStage(stageId);
        BuildFirst(count: 1000);
        Singletons.gameManager.StaffCheat();
        float nearest = float.MaxValue;
        for (int second = 0; second < 90; second++)
        {
            Singletons.uiManager.Windows.Top?.Close();
            // The cook changes his place every three seconds: seconds 0 to 2 give point 0, 3 to 5
            // point 1, 6 to 8 point 2, and second 9 point 0 again.
            StandAt(Singletons.gameManager.Parking!.Points[second / 3 % 3]);
            for (int frame = 0; frame < Clock.FramesPerSecond; frame += 5)
            {
                RunFrames(5);
                Vector3[] cars = [.. Scenes.FindAll<Car>().Select(car => car.Object.Position)];
                // Appending the old minimum keeps it as a candidate and spares Min an empty
                // sequence when fewer than two cars are there.
                nearest = Math.Min(nearest, cars.SelectMany((car, i) => cars.Take(i).Select(other => Vector3.Distance(car, other))).Append(nearest).Min());
            }
        }

        Assert.True(nearest > Room, $"Two cars came as near as {nearest} m.");
    }
}
