namespace Brisolo;

/// <summary>A shop as seen from the street: awning, counter, dishes, and the cook behind them. It is as wide as the window.</summary>
static class ShopFront
{
    internal const float CounterHeight = 230;

    // From the middle outwards: a wide window shows a longer counter, with more on it.
    static readonly (string Icon, float X, float Size)[] Dishes =
    [
        ("IconBurger", -274, 132), ("IconBurger", -176, 104), ("IconFries", 190, 122), ("IconDrink", 290, 132),
        ("IconCake", -450, 130), ("IconShake", -580, 136), ("IconDonut", -720, 110), ("IconCoffee", -860, 120),
        ("IconHotdog", 450, 120), ("IconIcecream", 590, 140), ("IconPackage", 740, 136), ("IconJuice", 880, 130),
    ];

    /// <summary>Gives back the sky, the one thing that lies behind all else.</summary>
    internal static UiRect Build(SceneObject screen)
    {
        UiRect sky = BuildBackground(screen);
        BuildCounter(screen);
        return sky;
    }

    static UiRect BuildBackground(SceneObject screen)
    {
        Image sky = screen.AddPanel("Background", "Dusk");
        sky.Kind = ImageKind.Simple;
        Image rays = screen.AddPicture("Rays", "Rays", 1700);
        rays.Color = Color.White.WithAlpha(0.5f);
        rays.Object.TweenSpin(new Vector3(0, 0, -360), 90).Ease(Ease.Linear).Loop();
        screen.AddStrip("Awning", "Awning", Anchor.Top);
        return sky.Rect.Stretch();
    }

    static void BuildCounter(SceneObject screen)
    {
        Image cook = screen.AddPicture("Cook", "IconCook", 210);
        cook.Rect.Pin(Anchor.Bottom, 0, CounterHeight - 36);
        cook.Object.TweenLocalPositionY(cook.Object.LocalPosition.Y + 9, 0.7f).Ease(Ease.InOutSine).Loop(-1, LoopKind.BackAndForth);
        screen.AddStrip("CounterFront", "CounterFront", Anchor.Bottom);
        screen.AddStrip("CounterTop", "CounterTop", Anchor.Bottom, CounterHeight - 40);
        foreach ((string icon, float x, float size) in Dishes)
            screen.AddPicture(icon, icon, size).Rect.Pin(Anchor.Bottom, x, CounterHeight - 24);
    }
}
