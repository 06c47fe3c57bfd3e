/*
 * Plays the journey from one restaurant to the next as a single sequence: the vehicle pops up,
 * travels while the camera follows, shrinks away, and then the caller's action runs before the
 * camera zooms out. Put places the vehicle for any share of the way and is used for the start and
 * for each frame.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>The journey to a new restaurant: by car when it shares the purse of the last one, otherwise by plane.</summary>
sealed class MapTravel(MapWorld world, WorldMapControl camera)
{
    const float WORLDMAP_PLYER_MOVETIME = 2.5f;     // seconds, however far it is
    const float StepSeconds = 0.5f;
    const float CheerSeconds = 1.2f;
    const float Zoom = 0.75f;
    const float FlightHeight = 5;                   // metres
    const float Ahead = 0.01f;                      // share of the way that a vehicle looks ahead

    internal async Steps WorldMapCarMove(int stageIndex, Action arrived)
    {
        // The journey starts at stageIndex and ends one stage further. If only one of the two has
        // stage data, the purses count as different and it flies.
        bool flies = gameManager.GetStageData(stageIndex)?.money_index != gameManager.GetStageData(stageIndex + 1)?.money_index;
        SceneObject vehicle = flies ? world.Airplane : world.Car;
        Put(vehicle, stageIndex, 0, flies);
        camera.FollowTargetStart(vehicle, StepSeconds, Zoom);
        vehicle.Active = true;
        // The end of an earlier journey left the vehicle shrunk to 0.01.
        vehicle.LocalScale = Vector3.One;
        vehicle.PopUp(StepSeconds);
        await Yielders.WaitForSeconds(StepSeconds);

        if (!flies)
            soundManager.PlayFX(SoundId.CarHorns);
        for (float passed = 0; passed < WORLDMAP_PLYER_MOVETIME; passed += Clock.Delta)
        {
            Put(vehicle, stageIndex, MapGlide.Smooth(passed / WORLDMAP_PLYER_MOVETIME), flies);
            await Wait.NextFrame;
        }

        vehicle.TweenScale(0.01f, StepSeconds).Ease(Ease.InBack);
        camera.FollowTargetEndZoom(MapPlan.PlaceOf(stageIndex + 1), StepSeconds, Zoom);
        await Yielders.WaitForSeconds(StepSeconds);

        // The vehicle is gone before the caller reveals the restaurant.
        Stop();
        arrived();
        await Yielders.WaitForSeconds(CheerSeconds);
        camera.WorldMapZoomOut(StepSeconds);
    }

    internal void Stop() => world.Car.Active = world.Airplane.Active = false;

    static void Put(SceneObject vehicle, int from, float share, bool flies)
    {
        vehicle.LocalPosition = At(share);
        vehicle.LocalRotation = Turns.LookAlong(At(share + Ahead) - At(share));

        // The squared sine lets the plane leave and land level: 0 metres at both ends, 2.5 at a
        // quarter of the way and 5 in the middle.
        Vector3 At(float part) => MapPlan.OnWay(from, part) + new Vector3(0, flies ? FlightHeight * MathF.Pow(MathF.Sin(MathF.PI * part), 2) : 0, 0);
    }
}
