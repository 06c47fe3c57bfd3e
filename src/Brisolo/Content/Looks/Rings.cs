/*
 * Registers a pool template for each kind of gauge, all built by one method that varies only the
 * colour and the icon. Each ring is a world canvas with a ground, the ring and an icon, and its
 * ObjectGauge is given the canvas and the ring to work with.
 */
namespace Brisolo.Content;

/// <summary>The rings over people and things that take their time, each with a picture of what is going on.</summary>
static class Rings
{
    const float Size = 92;
    const float IconSize = 52;

    internal static void Define()
    {
        Define(ObjectGaugeType.Trouble_Call, Inks.Coral, "IconMobile");
        Define(ObjectGaugeType.Trouble_Sleep, Inks.Blue, "IconSleep");
        Define(ObjectGaugeType.Restroom, Inks.Green, "IconToilet");
        Define(ObjectGaugeType.SelfDrink, Inks.Yellow, "IconDrink");
        Define(ObjectGaugeType.Parking, Inks.Green, "IconCar");
        Define(ObjectGaugeType.Enforcement, Inks.Coral, "IconParkingTicket");
    }

    static void Define(ObjectGaugeType kind, Color color, string icon) => PoolTemplate.Define(kind, parent =>
    {
        SceneObject place = parent!.AddWorldCanvas(kind.ToString(), default, rank: LabelRank.Mark);
        // At 92 - 8 = 84 pixels the ground ends 4 short of the ring's outer edge all round, so no
        // paper colour shows outside it.
        place.AddPicture("Ground", "Round", Size - 8).Color = Inks.Paper;
        Image ring = place.AddRing("Ring", color, Size);
        place.AddPicture("Icon", icon, IconSize);
        place.Add<ObjectGauge>(gauge => (gauge.gaugeObject, gauge.gauge) = (place, ring));
        return place;
    });
}
