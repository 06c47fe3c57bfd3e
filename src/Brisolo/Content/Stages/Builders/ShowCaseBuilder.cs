/*
 * Builds a showcase as a child of a wing object. The wing carries the ShowCaseWing and the money
 * pile, while the child carries the ShowCase itself with its dishes and sell board. The display is
 * made first, because the wing needs a reference to it.
 */
namespace Brisolo.Content;

/// <summary>A showcase that carries on the line of a counter. It has no pad; the cook sells from behind it.</summary>
sealed class ShowCaseBuilder : StationBuilder
{
    static readonly Vector3 Body = new(1.5f, Stations.ShowCaseShelf, 0.9f);
    static readonly Vector3 SellPoint = new(0, 0, -1.35f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z) { Pile = new(0.3f, 1.2f) };

    public override void Build(Site site)
    {
        SceneObject wing = site.AddRoot(site.Name + "Wing");
        // AddRoot leaves a root switched off unless the plan stands from the start. This overrides
        // that, so the wing is on in either case.
        wing.Active = true;
        SceneObject thing = PostBuilder.AddStation(wing, site.Name, Body, SellPoint, out SceneObject look);
        Models.AddTo(look, "ShowCase", theme: site.Layout.Theme);
        ShowCase display = thing.Add<ShowCase>(made =>
        {
            made.Stack.Place = new SceneObject("Dishes", thing) { LocalPosition = new Vector3(0, Body.Y, 0) };
            made.sellBoardAnimator = PostBuilder.AddBoard(thing, site.Name + "SellPoint", SellPoint).Animator;
            made.moneyArea = site.AddPile(wing);
        });
        wing.Add<ShowCaseWing>(made => made.Display = display);
        site.InZone.showCases.Add(display);
    }
}
