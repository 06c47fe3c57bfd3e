/*
 * Registers one pool template for each kind of garbage, which builds an object with the kind's
 * model and tells its Garbage component which kind it is.
 */
namespace Brisolo.Content;

/// <summary>The mess that customers leave on a table, as the pools make it.</summary>
static class Leftovers
{
    const int AtHand = 2;

    internal static void Define()
    {
        // Total is the end mark, not a kind. Models count from 1, so kind 0 uses "Garbage1".
        for (GarbageType kind = 0; kind < GarbageType.Total; kind++)
            Define(kind, $"Garbage{(int)kind + 1}");
    }

    static void Define(GarbageType kind, string model) => PoolTemplate.Define(
        kind,
        parent =>
        {
            var thing = new SceneObject(kind.ToString(), parent);
            thing.Add<ModelView>(view => view.Mesh = Models.Get(model));
            thing.Add<Garbage>(garbage => garbage.garbageType = kind);
            return thing;
        },
        AtHand);
}
