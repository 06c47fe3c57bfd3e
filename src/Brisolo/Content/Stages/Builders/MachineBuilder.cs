namespace Brisolo.Content;

/// <summary>
/// A machine that cooks. The finished food piles up on its board; the cook takes it at the front, and wherever else he
/// touches the machine.
/// </summary>
sealed class MachineBuilder : StationBuilder
{
    static readonly Vector3 Body = new(2.2f, 1, 1.3f);
    static readonly Vector3 Board = new(0.62f, 0.94f, 0.05f);
    static readonly Vector3 Plate = new(-0.4f, 1, 0);
    static readonly Vector3 Front = new(0, 0, 1);
    static readonly Vector3 FrontReach = new(2.2f, 1, 0.7f);
    static readonly Vector3 AroundBody = new(2.3f, 1, 1.3f);
    static readonly Vector3 Aside = new(-2.35f, 0, 0.9f);
    static readonly Vector3 FarFromBoard = new(-1, -0.8f, 0);

    public override StationPlaces PlacesOf(StationPlan plan) => new(2.4f, 1.6f)
    {
        UpgradePad = plan.UpgradePad?.Position ?? Aside,
        LookButton = FarFromBoard,
    };

    public override void Build(Site site) => site.AddSlot<CoffeeMachineNode>(slot =>
    {
        slot.coffeeMachineData = new CoffeeMachineData(site.Key) { UpgradeSprite = [Gains("IconSpeed", "IconCapacity")] };
        slot.coffeeMachine = AddMachine(slot.Object, site.Name, site.Plan.Looks ?? GrillLook.Machine, site.Layout.Theme);
        slot.createObject = slot.coffeeMachine.Object;
        slot.MachineType = FoodOf(site);
    });

    /// <summary>The first zone's machines make the first foods of the menu, one each; all of the second zone make the fourth.</summary>
    static EFoodType FoodOf(Site site) => site.Zone == Zone.Zone_1 ? EFoodType.Type1 + (site.Layout.NumberInZone(site.Plan) - 1) : EFoodType.Type4;

    static CoffeeMachine AddMachine(SceneObject parent, string name, MachineLook kind, Theme theme)
    {
        SceneObject thing = PostBuilder.AddStation(parent, name, Body, Front, out SceneObject look, FrontReach);
        thing.Add<BoxVolume>(sides => (sides.Center, sides.Size) = (new Vector3(0, AroundBody.Y / 2, 0), AroundBody));
        var food = new SceneObject("Food", thing) { LocalPosition = Board };
        return thing.Add<CoffeeMachine>(machine =>
        {
            machine.thisTransform = thing;
            machine.CoffeeTransform = food;
            machine.gradeObjects = kind.AddTo(look, theme);
            if (kind.Effect is { } effect)
                machine._smoke = Effects.AddTo(new SceneObject(effect, thing) { LocalPosition = Plate }, effect);
            machine._maxObject = FullMarker.AddTo(food, default);
        });
    }
}
