namespace Brisolo.Content;

/// <summary>What makes a counter or a package table grow on an event: a wing of bamboo for the second food, and another for the third.</summary>
static class StallWings
{
    const float Length = 0.9f;              // metres that each wing adds towards −x
    const int Steps = 3;

    static readonly Color[] Tops = [Palette.LightWood, Palette.White, Palette.Gold];        // by grade
    static readonly Action<Shape>[] Wares = [Refreshments.Pineapple, Refreshments.ShavedIce, Refreshments.Coconut];

    /// <param name="body">The station's size without wings, up to its top.</param>
    /// <param name="grades">Its model of each grade: the wings come and go with it.</param>
    internal static void AddTo(AppearanceChanger station, Vector3 body, SceneObject[] grades, StorageZone storage, MoneyArea? pile = null)
    {
        station.GO_ModelStep = [.. Enumerable.Range(0, Steps).Select(step => grades.Select((model, grade) => AddStep(model, body, step, grade)).ToArray())];
        station.StepLength = Length;
        station._storageCollider = storage.Object.Get<BoxVolume>();
        station._moneyTransform = pile?.Object;
        for (int wing = 1; wing < Steps; wing++)
            station._foodParents[wing].LocalPosition = new Vector3(MiddleOf(wing, body), body.Y, 0);
    }

    static float MiddleOf(int wing, Vector3 body) => (-body.X / 2) - ((wing - 0.5f) * Length);

    static SceneObject AddStep(SceneObject model, Vector3 body, int step, int grade)
    {
        var thing = new SceneObject($"Step{step + 1}", model, active: step == 0);
        thing.Add<ModelView>(view => view.Mesh = Models.Draw(shape =>
        {
            for (int wing = 1; wing <= step; wing++)
                shape.At(new(MiddleOf(wing, body), 0, 0), place => Wing(place, body, Tops[grade], wing == 1 ? Palette.Teal : Island.Hibiscus));
            shape.At(new((-body.X / 2) - (step * Length) + 0.08f, body.Y, (body.Z / 2) - 0.08f), corner => Sign(corner, step));
        }));
        return thing;
    }

    static void Wing(Shape shape, Vector3 body, Color top, Color band) => shape
        .Around(4, side => side.At(new(0, 0, (Length / 2) - 0.1f), wall => Bamboo.Canes(wall, 5, Length - 0.04f, body.Y - 0.09f)))
        .Paint(band).Box(new(0, 0.22f, 0), new(Length, 0.1f, Length + 0.02f))
        .Paint(Bamboo.Thatch).Around(4, side => side
            .Row(5, new(0.18f, 0, 0), tuft => tuft.Cone(new(0, body.Y - 0.34f, (Length / 2) - 0.03f), 0.04f, 0.11f, 0.26f, 0)))
        .Paint(top).Box(new(0, body.Y - 0.09f, 0), new(Length + 0.04f, 0.09f, body.Z + 0.1f));

    /// <summary>The newest food on a pole, at the end of the last wing.</summary>
    static void Sign(Shape shape, int step) => shape
        .Paint(Bamboo.Cane).Cylinder(default, 0.04f, 0.5f, 0).Paint(Island.Hibiscus).Cylinder(new(0, 0.48f, 0), 0.16f, 0.04f, 0)
        .At(new(0, 0.52f, 0), ware => ware.Scale(new(0.9f), Wares[step]));
}
