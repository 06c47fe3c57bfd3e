/*
 * Builds money piles, both for fixed places and, once Define has registered the template, for the
 * pool, so that all get the same setup.
 */
namespace Brisolo.Content;

/// <summary>Builds an empty money pile.</summary>
static class PileBuilder
{
    internal static void Define() => PoolTemplate.Define(SinglePoolType.MoneyArea, static parent => Build(parent!, "MoneyArea", default).Object);

    public static MoneyArea Build(SceneObject parent, string name, Vector3 place, int raw = 4, int col = 2)
    {
        var pile = new SceneObject(name, parent) { LocalPosition = place };
        return pile.Add<MoneyArea>(money => (money.thisTransform, money.raw, money.col) = (pile, raw, col));
    }
}
