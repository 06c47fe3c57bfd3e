using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// Puts things on the screen, one named object for each: <c>hud.AddPanel("MoneyBox", "Pill").Rect.Pin(Anchor.TopRight, 20, 20).Sized(190, 56)</c>.
/// </summary>
public static class Kit
{
    /// <summary>The id of tweens that belong to the screen: they play on when the player leaves for another restaurant.</summary>
    public const string TweenId = "UITween";

    const float RaysSize = 2200;
    const float SecondsForRound = 24;       // of the rays

    /// <summary>A canvas over the whole window.</summary>
    public static SceneObject AddScreen(string name, int order = 0, SceneObject? parent = null)
    {
        var screen = new SceneObject(name, parent);
        screen.Add<Canvas>(canvas => canvas.Order = order);
        return screen;
    }

    /// <summary>An empty rectangle that holds others.</summary>
    public static UiRect AddBox(this SceneObject parent, string name) => new SceneObject(name, parent).Add<UiRect>();

    /// <summary>A picture at its own size, or as large as is said. Presses go through it.</summary>
    public static Image AddPicture(this SceneObject parent, string name, string picture, float size = 0)
    {
        Image image = new SceneObject(name, parent).Add<Image>();
        image.Picture = Pictures.Get(picture);
        image.CatchesPresses = false;
        image.KeepsShape = true;
        image.TakePictureSize();
        if (size > 0)
            image.Rect.Sized(size, size);
        return image;
    }

    /// <summary>A ground for other things, stretched in slices.</summary>
    public static Image AddPanel(this SceneObject parent, string name, string picture = "Panel")
    {
        Image image = new SceneObject(name, parent).Add<Image>();
        image.Picture = Pictures.Get(picture);
        image.Kind = ImageKind.Sliced;
        return image;
    }

    /// <summary>A plain colour over all of the parent. Nothing behind it can be pressed.</summary>
    public static Image AddGround(this SceneObject parent, string name, Color color)
    {
        Image ground = new SceneObject(name, parent).Add<Image>();
        ground.Color = color;
        ground.Rect.Stretch();
        return ground;
    }

    /// <summary>A square for a photo to lie on: many models are white, and would be lost on a card.</summary>
    public static SceneObject AddPlate(this SceneObject parent, string name, float size, Color? color = null)
    {
        Image plate = parent.AddPanel(name, "Plate");
        plate.Color = color ?? Inks.Sky;
        return plate.Rect.Sized(size, size).Object;
    }

    /// <summary>A picture again and again over all of the parent. Presses go through it.</summary>
    public static Image AddWallpaper(this SceneObject parent, string picture, Color color)
    {
        Image pattern = parent.AddGround("Pattern", color);
        (pattern.Picture, pattern.Kind, pattern.CatchesPresses) = (Pictures.Get(picture), ImageKind.Tiled, false);
        return pattern;
    }

    /// <summary>A light with rays that turn about the middle of the parent, for good news. It is violet: yellow turns muddy on the dim.</summary>
    public static SceneObject AddRays(this SceneObject parent)
    {
        Image light = parent.AddPicture("Light", "Glow", RaysSize);
        light.Color = Inks.Limelight;
        Image rays = light.Object.AddPicture("Rays", "Rays", RaysSize);
        rays.Color = Color.Mix(Inks.Pink, Color.White, 0.6f);
        rays.Object.Spin(SecondsForRound);
        return light.Object;
    }

    /// <summary>Turns round and round, also while the game stands still.</summary>
    public static void Spin(this SceneObject thing, float secondsForRound) =>
        thing.TweenSpin(new Vector3(0, 0, 360), secondsForRound).Ease(Ease.Linear).Loop().RealTime().Id(TweenId);

    /// <summary>Swells once and comes back to its size.</summary>
    public static void Pulse(this SceneObject thing, float seconds)
    {
        Tweens.Kill(thing);
        thing.LocalScale = Vector3.One;
        thing.PunchScale(new Vector3(0.25f), seconds, swings: 1).Id(TweenId);
    }

    /// <summary>A picture again and again from one side of the parent to the other, that far from its top or bottom.</summary>
    public static Image AddStrip(this SceneObject parent, string name, string picture, Anchor edge, float distance = 0)
    {
        Image image = parent.AddPanel(name, picture);
        image.Kind = ImageKind.Tiled;
        image.Rect.Band(edge, distance, image.Picture?.Height ?? 0);
        return image;
    }

    /// <summary>A text in ink. It stands in the middle of its rectangle, which fills the parent.</summary>
    public static Label AddText(this SceneObject parent, string name, string text, float size = 28)
    {
        Label label = new SceneObject(name, parent).Add<Label>();
        (label.Text, label.Size, label.Color) = (text, size, Inks.Ink);
        label.Rect.Stretch();
        return label;
    }

    /// <summary>A title on a ribbon, which is its parent.</summary>
    public static Label AddRibbon(this SceneObject parent, string title, string ribbon)
    {
        Label text = parent.AddPanel("Ribbon", ribbon).Rect.Sized(440, 94).Object.AddText("Title", title, 40).Rimmed(Inks.Ink.WithAlpha(0.55f));
        text.Shrinks = true;
        text.Rect.Stretch(50, 0, 50, 16);
        return text;
    }

    /// <summary>A rim around the letters, for texts that lie on colours or on the world.</summary>
    public static Label Rimmed(this Label label, Color rim, float width = 3)
    {
        (label.Color, label.OutlineColor, label.OutlineWidth) = (Color.White, rim, width);
        return label;
    }

    /// <summary>Shows letters that end early with empty places, as timers do.</summary>
    public static void WriteTimer(this Label label, ReadOnlySpan<char> timer)
    {
        int end = timer.IndexOf('\0');
        label.Write(end < 0 ? timer : timer[..end]);
    }

    /// <summary>Minutes as "2d 02h 00m", or "1h 30m" on the last day.</summary>
    public static void WriteDays(this Label label, float minutes)
    {
        Span<char> timer = stackalloc char[TimerTexts.RoomForDays];
        TimerTexts.WriteDays(timer, minutes);
        label.WriteTimer(timer);
    }
}
