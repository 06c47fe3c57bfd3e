/*
 * Sets up a bar of drink tanks and adds its pad to the stage's selfDrinkArea. The pad's callback
 * makes the room, gives it a SelfDrink with money pile and queue, lets AddTap fit out each tank,
 * and returns the room. Tank, drink and cups hang from the room's look, but the refill points are
 * added to the SelfDrink.
 */
namespace Brisolo.Content;

/// <summary>The bar where customers draw their own drinks, from three tanks. The cook refills a tank from where they stand.</summary>
sealed class DrinkBarBuilder : StationBuilder
{
    const int DrinksPerTank = 3;
    const float Stand = 1.05f;              // metres before the bar's middle
    const float LineFront = 2.4f;
    const float BalloonSize = 64;           // canvas pixels
    const float TagLetters = 17;

    public override StationPlaces PlacesOf(StationPlan plan) => new(4, 1.2f) { Pile = new(-2.4f, 1.9f) };

    public override void Build(Site site) => site.Stage.selfDrinkArea = [.. site.Stage.selfDrinkArea, site.AddPad<SelfDrinkArea>(pad =>
    {
        SceneObject thing = RoomBuilder.Single(pad.Object, site);
        SelfDrink bar = pad.selfDrink = thing.Add<SelfDrink>(drinks => drinks.moneyArea = site.AddPile(thing));
        bar.Line.Path = ServicePointBuilder.LineBefore(site.Plan, LineFront);
        for (int tank = 0; tank < DrinkBars.Tanks; tank++)
            AddTap(bar, AppearLook.Of(thing)!.Object, tank);
        return thing;
    })];

    static void AddTap(SelfDrink bar, SceneObject look, int tank)
    {
        Vector3 place = DrinkBars.PlaceOf(tank);
        // Both points share the tank's X. The first lies on the floor, Stand before the bar's
        // middle; the second stays at the tank, 1.8 up.
        bar.AddPoint<SelfDrinkRefill>("Tap", new Vector3(place.X, 0, Stand), place with { Y = 1.8f }, "IconDrink", tap =>
        {
            tap.fixture = new SceneObject("Tank", look) { LocalPosition = place };
            tap.drinkSlide = Models.AddTo(tap.fixture, DrinkBars.DrinkOf(tank));
            tap.refillCups = [.. Enumerable.Range(0, DrinksPerTank).Select(cup => AddCup(tap.fixture, cup))];
            tap.drinkSlideText = tap.fixture.AddWorldCanvas("Tag", new Vector3(0, -0.2f, 0.2f)).AddText("Left", "", TagLetters).Rimmed(Palette.Navy, 3);
            tap.kioskBalloon = new HeadBalloon(tap.Object, "Thirst", BalloonSize, BalloonSize, "IconJuice");
        });
    }

    static SceneObject AddCup(SceneObject tank, int number)
    {
        SceneObject cup = Models.AddTo(tank, "BarCup");
        // The cups form a row from front to back: numbers 0, 1 and 2 get Z 0.4, 0.16 and -0.08. Y
        // is counted from the tank's own origin, hence the step down by TankFoot.
        cup.LocalPosition = new Vector3(-0.48f, -DrinkBars.TankFoot, 0.4f - (0.24f * number));
        return cup;
    }
}
