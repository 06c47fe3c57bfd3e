/*
 * Registers one pool template for each pair of car kind and model name, and gives it a delegate
 * that builds the car. Define makes the pairs by position; Build, run through the delegate, puts
 * the mesh, movement, smoke, seat and mood balloons on one object and tells the car its kind.
 * Nothing but their order ties kinds to names, so the two must change together.
 */
namespace Brisolo.Content;

/// <summary>The cars of our customers, as the pools make them.</summary>
static class Vehicles
{
    static readonly Vector3 Exhaust = new(-0.4f, 0.25f, -1.4f);
    static readonly Vector3 Seat = new(0, 1, 0);
    static readonly Vector3 OverRoof = new(0, 1.7f, 0);

    // The models, in the order of their kinds.
    static readonly string[] Buyers = ["Car1", "Car2", "Car3", "Car4", "Car6", "Taxi", "Van", "Pickup"];
    static readonly string[] Vips = ["CarVip", "CarVipBlack"];
    static readonly string[] Parkers = ["Car5", "Car2", "Car6", "Pickup", "Car3"];

    /// <summary>
    /// Each name serves for the child object and for its effect. waitBalloon keeps this order:
    /// AngryEffect at index 0, TalkDish at 1.
    /// </summary>
    static readonly string[] Moods = ["AngryEffect", "TalkDish"];

    internal static void Define()
    {
        Define<CarType, CarNormal>(Buyers, static (car, kind) => car.carType = kind);
        Define<CarVIPType, CarVIP>(Vips, static (car, kind) => car.carType = kind);
        Define<ParkingCarType, CarParking>(Parkers, static (car, kind) => car.carType = kind);
    }

    static void Define<TKind, TCar>(string[] models, Action<TCar, TKind> tellKind)
        where TKind : struct, Enum
        where TCar : Car, new()
    {
        // Zip stops at the shorter list, so a kind without a model gets no template, and no error
        // tells of it.
        foreach ((TKind kind, string model) in Enum.GetValues<TKind>().Zip(models))
            PoolTemplate.Define(kind, parent => Build<TCar>(model, parent, car => tellKind(car, kind)));
    }

    static SceneObject Build<TCar>(string model, SceneObject? parent, Action<TCar> tellKind)
        where TCar : Car, new()
    {
        var body = new SceneObject(typeof(TCar).Name, parent);
        body.Add<ModelView>(view => view.Mesh = Models.Get(model));
        body.Add<Bystander>(car => car.Radius = 1);
        body.Add<TCar>(car =>
        {
            tellKind(car);
            car.movement = body.Add<CarMovement>(movement => movement.car = car);
            car.smoke = body.Add<ParticleBalloon>(smoke => (smoke._type, smoke._position) = (ParticleType.CarSmokeEffect, Exhaust));
            car.Hands = new Sink(new SceneObject("Seat", body) { LocalPosition = Seat });
            car.waitBalloon = [.. Moods.Select(mood => Effects.AddTo(new SceneObject(mood, body) { LocalPosition = OverRoof }, mood)!)];
        });
        return body;
    }
}
