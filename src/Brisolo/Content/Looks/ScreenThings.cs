namespace Brisolo.Content;

/// <summary>What comes out of the pools to fly over the screen.</summary>
static class ScreenThings
{
    const float StarSize = 60;
    const int StarsAtHand = 10;

    internal static void Define() => PoolTemplate.Define(
        UIEffectType.Star,
        parent =>
        {
            var star = new SceneObject("Star", parent);
            Image image = star.Add<Image>();
            (image.Picture, image.CatchesPresses) = (Pictures.Get("IconStar"), false);
            image.Rect.Sized(StarSize, StarSize);
            return star;
        },
        StarsAtHand);
}
