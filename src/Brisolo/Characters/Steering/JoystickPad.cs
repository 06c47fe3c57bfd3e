namespace Brisolo;

/// <summary>Puts the joystick on the screen: it takes every press that nothing else wants.</summary>
static class JoystickPad
{
    const int BelowEverything = -100;
    const float PadSize = 176;
    const float KnobSize = 92;
    static readonly Vector2 Home = new(0, 170);     // above the middle of the lower edge

    static readonly Picture Pad = new(176, 176, pen => pen
        .Circle(88, 88, 84).Fill("#FFFFFF38").Stroke("#FFFFFF70", 5));

    static readonly Picture Knob = new(92, 92, pen => pen
        .Circle(46, 46, 40).Shadow(3, 5, "#20304040").Gradient("#FFFFFFF0", "#E9EEF4F0"));

    internal static void Build()
    {
        var canvas = new SceneObject("JoystickCanvas");
        canvas.Add<Canvas>(all => all.Order = BelowEverything);

        var joystick = new SceneObject("Joystick", canvas, active: false);
        UiRect ground = joystick.Add<UiRect>();
        (ground.AnchorMin, ground.AnchorMax, ground.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        joystick.Add<Image>().Color = Color.Clear;

        UiRect pad = Round("Pad", joystick, Pad, PadSize);
        (pad.AnchorMin, pad.AnchorMax, pad.AnchoredPosition) = (new Vector2(0.5f, 0), new Vector2(0.5f, 0), Home);
        UiRect knob = Round("Knob", pad.Object, Knob, KnobSize);

        joystick.Add<VirtualJoystick>(stick => (stick.bgTransform, stick.joystickTransform) = (pad, knob));
        joystick.Add<Joystick>();
        joystick.Active = true;
    }

    static UiRect Round(string name, SceneObject parent, Picture picture, float size)
    {
        var thing = new SceneObject(name, parent);
        Image image = thing.Add<Image>();
        (image.Picture, image.CatchesPresses, image.Rect.SizeDelta) = (picture, false, new Vector2(size));
        return image.Rect;
    }
}
