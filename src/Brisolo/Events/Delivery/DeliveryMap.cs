/*
 * Draws the courier's road with its houses and moves the scooter along it. Show stores the number
 * of stops, fills the houses and parks the scooter at the last stop served; RideTo then animates
 * one leg and needs that count, so Show must come first. Both place things through PlaceAt, which
 * turns a stop number into a share of the road.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Delivery;

/// <summary>A little town with a house for each stop along its one road, and the courier on his scooter.</summary>
sealed class DeliveryMap
{
    const float RideSeconds = 1.3f;
    const float RestSeconds = 0.4f;
    const float ScooterSize = 86;
    const float Bumps = 40;             // radians of the scooter's bobbing on one ride

    static readonly Vector2 OverRoad = new(0, 6);
    static readonly Vector2 BesideRoad = new(0, 32);

    readonly ViewList<DeliveryStop> houses;
    readonly UiRect scooter;
    int stopCount;

    internal DeliveryMap(SceneObject parent)
    {
        SceneObject town = parent.AddPicture("Town", "DeliveryTown").Object;
        houses = new(town.AddBox("Houses").Stretch().Object, DeliveryStop.Build);
        scooter = town.AddPicture("Scooter", "IconScooter", ScooterSize).Rect;
    }

    internal void Show(IReadOnlyList<DeliveryRewardData> stops, int stopsDone)
    {
        stopCount = stops.Count;
        houses.Show(stops.Index(), (house, stop) =>
        {
            house.Show(stop.Item, stop.Index, stopsDone, isLast: stop.Index == stopCount - 1);
            // Stop 0 is the start of the road, before any house, so the house with index 0 stands
            // at stop 1.
            house.Object.Get<UiRect>()!.AnchoredPosition = PlaceAt(stop.Index + 1) + BesideRoad;
        });
        PutScooter(stopsDone, hop: 0);
    }

    /// <summary>From the stop before; the first stop is 1.</summary>
    internal async Steps RideTo(int stop)
    {
        soundManager.PlayFX(SoundId.CarHorns);
        for (float share = 0; share < 1; share += Clock.Delta / RideSeconds)
        {
            // The cosine starts and ends the ride gently: a share of 0.25 has covered about 0.15
            // of the leg, 0.5 exactly half. The absolute sine keeps the hop between 0 and 3, never
            // below the road.
            PutScooter(stop - 1 + ((1 - MathF.Cos(MathF.PI * share)) / 2), hop: 3 * MathF.Abs(MathF.Sin(Bumps * share)));
            await Wait.NextFrame;
        }

        // The loop ends without drawing a share of 1, so the scooter is set exactly on the stop
        // here.
        PutScooter(stop, hop: 0);
        soundManager.PlayFXWithTaptic(SoundId.Upgrade);
        houses.Shown.ElementAt(stop - 1).Object.Pulse(RestSeconds);
        await Yielders.WaitForSeconds(RestSeconds);
    }

    /// <summary>
    /// With 5 stops, stop 2 lies at 0.4 of the road and stop 5 at its end.
    /// </summary>
    Vector2 PlaceAt(float stop) => TownPictures.OnRoad(stop / stopCount);

    void PutScooter(float stop, float hop)
    {
        // Compares with a point a hundredth of a stop earlier, so the picture is mirrored wherever
        // the road runs to the left.
        bool looksLeft = PlaceAt(stop).X < PlaceAt(stop - 0.01f).X;
        scooter.AnchoredPosition = PlaceAt(stop) + OverRoad + new Vector2(0, hop);
        scooter.Object.LocalScale = new Vector3(looksLeft ? -1 : 1, 1, 1);
    }
}
