/*
 * Assembles a cooking machine as a hidden object with an obstacle for its body, a floor volume for
 * the cook, a look and a food board. The CoffeeMachine is added last, because its setup links to
 * the look and the board made before it.
 */
namespace Brisolo.Content;

/// <summary>Puts up a machine that cooks. The finished food piles up on its board; the cook stands before it to take some.</summary>
static class MachineBuilder
{
    static readonly Vector3 Body = new(2.2f, 1, 1.3f);
    static readonly Vector3 Board = new(0.62f, 0.94f, 0.05f);
    static readonly Vector3 Plate = new(-0.4f, 1, 0);
    /// <summary>
    /// With FrontReach this covers z from 0.65 to 1.55, so it starts just where the body ends, at
    /// half of 1.3.
    /// </summary>
    static readonly Vector3 Front = new(0.5f, 0.5f, 1.1f);
    static readonly Vector3 FrontReach = new(2, 1, 0.9f);

    public static CoffeeMachine Build(SceneObject parent, string name, MovingLook[] looks)
    {
        var thing = new SceneObject(name, parent, active: false);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, Body.Y / 2, 0), Body));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (Front, FrontReach));
        SceneObject look = AppearLook.AddTo(thing);
        var food = new SceneObject("Food", thing) { LocalPosition = Board };
        return thing.Add<CoffeeMachine>(machine =>
        {
            machine.thisTransform = thing;
            machine.CoffeeTransform = food;
            machine.gradeObjects = StationLooks.Machine(look, looks);
            // The first look decides about the smoke, so looks must not be empty. Without an
            // effect there, _smoke stays unset.
            if (looks[0].Effect is { } effect)
                machine._smoke = Effects.AddTo(new SceneObject(effect, thing) { LocalPosition = Plate }, effect);
            machine._maxObject = FullMarker.AddTo(food, default);
        });
    }
}
