/*
 * Draws the film for any given moment: Show works out every position, scale and visibility from
 * the seconds alone, so it keeps no progress and moments may come in any order. The constructor
 * builds the pictures once, and Drop places a single layer by its own clock.
 */
namespace Rv;

/// <summary>A film of three seconds: a burger falls together on a plate, layer by layer, and wakes up delighted.</summary>
sealed class BurgerFilm
{
    const float PlateHeight = 62;           // above the lower edge of the picture
    const float DropHeight = 110;
    const float SecondsPerLayer = 0.27f;
    const float FallSeconds = 0.2f;
    const float SquashSeconds = 0.3f;
    const float WakesAt = 1.95f;            // seconds
    const float JoySeconds = 0.45f;
    const float HopHeight = 26;

    // From the plate upwards, with how much each adds to the height.
    static readonly (string Picture, float Height)[] Layers =
        [("FilmLowerBun", 30), ("FilmSalad", 16), ("FilmPatty", 16), ("FilmCheese", 27), ("FilmTomato", 18), ("FilmUpperBun", 0)];

    static readonly Vector2[] HeartPlaces = [new(-160, 205), new(165, 235), new(205, 160)];

    readonly Image[] layers;
    readonly Image[] hearts;
    readonly SceneObject face;

    public BurgerFilm(SceneObject parent)
    {
        SceneObject kitchen = parent.AddPicture("Film", "FilmKitchen").Object;
        layers = Array.ConvertAll(Layers, layer => kitchen.AddPicture(layer.Picture, layer.Picture));
        // Asleep has to be added before Awake, because Show finds it as the first child. Both hang
        // on the upper bun and so fall and hop with it.
        layers[^1].Object.AddPicture("Asleep", "FilmAsleep");
        face = layers[^1].Object.AddPicture("Awake", "FilmAwake").Object;
        hearts = Array.ConvertAll(HeartPlaces, place => kitchen.AddPicture("Heart", "IconHeart", 58));
        for (int i = 0; i < hearts.Length; i++)
            hearts[i].Rect.Pin(Anchor.Bottom, HeartPlaces[i].X, HeartPlaces[i].Y);
        Array.ForEach(layers, static layer => layer.Rect.Pin(Anchor.Bottom));
    }

    public void Show(float seconds)
    {
        // Zero until 1.95, highest at 2.175 with 26, and back to zero at 2.4. The last layer
        // starts at 1.35, lands at 1.55 and is done squashing at 1.85, so the hop meets a burger
        // at rest.
        float hop = HopHeight * MathF.Sin(MathF.PI * Share(seconds - WakesAt, JoySeconds));
        float height = PlateHeight;
        for (int i = 0; i < layers.Length; i++)
        {
            // Higher layers hop further, the lowest by a sixth and the upper bun by the whole,
            // which pulls the burger apart for a moment.
            Drop(layers[i], seconds - (i * SecondsPerLayer), height + (hop * (i + 1) / layers.Length));
            // Resting heights come to 62, 92, 108, 124, 151 and 169; nothing lies on the last
            // layer, so it adds 0.
            height += Layers[i].Height;
        }

        face.Active = seconds >= WakesAt;
        face.Parent!.Children[0].Active = !face.Active;
        for (int i = 0; i < hearts.Length; i++)
            hearts[i].Object.LocalScale = new Vector3(Easing.At(Ease.OutBack, Share(seconds - WakesAt - (i * FallSeconds / 2), JoySeconds)));
    }

    static void Drop(Image layer, float seconds, float restingHeight)
    {
        float fallen = Share(seconds, FallSeconds);
        // Begins on landing and peaks 0.15 seconds later, when the layer is 1.08 wide and 0.84
        // high.
        float squash = 0.16f * MathF.Sin(MathF.PI * Share(seconds - FallSeconds, SquashSeconds));
        layer.Color = Color.White.WithAlpha(Math.Min(3 * fallen, 1));
        layer.Object.Active = seconds > 0;
        // The square makes the fall speed up: halfway through its time a layer is still 82.5 of
        // the 110 above its place.
        layer.Rect.AnchoredPosition = new Vector2(0, restingHeight + (DropHeight * (1 - (fallen * fallen))));
        layer.Object.LocalScale = new Vector3(1 + (squash / 2), 1 - squash, 1);
    }

    /// <summary>
    /// Held between 0 and 1, so movements stay at their start before their time and at their end
    /// after it.
    /// </summary>
    static float Share(float seconds, float length) => Math.Clamp(seconds / length, 0, 1);
}
