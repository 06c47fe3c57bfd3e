/*
 * Registers the pool templates for flying stars and for list rows. The star is put together here,
 * while each row comes from its own view's Build method, of which the pool gets the Object.
 */
namespace Brisolo.Content;

/// <summary>What comes out of the pools onto the screen: stars that fly, and the rows of lists.</summary>
static class ScreenThings
{
    const float StarSize = 60;
    const int StarsAtHand = 10;

    internal static void Define()
    {
        DefineStar();
        // Both quest rows come from the same Build; only the flag tells them apart.
        PoolTemplate.Define(UIPrefab.QuestFormView, static parent => EventStageQuestFormView.Build(parent!, isForSkin: false).Object);
        PoolTemplate.Define(UIPrefab.QuestFormViewForSkin, static parent => EventStageQuestFormView.Build(parent!, isForSkin: true).Object);
        PoolTemplate.Define(UIPrefab.PhoneOrderFormView, static parent => PhoneOrderFormView.Build(parent!).Object);
    }

    static void DefineStar() => PoolTemplate.Define(
        UIEffectType.Star,
        parent =>
        {
            var star = new SceneObject("Star", parent);
            // Presses are switched off so that a star crossing a button doesn't take the player's
            // tap.
            Image image = star.Add<Image>();
            (image.Picture, image.CatchesPresses) = (Pictures.Get("IconStar"), false);
            image.Rect.Sized(StarSize, StarSize);
            return star;
        },
        StarsAtHand);
}
