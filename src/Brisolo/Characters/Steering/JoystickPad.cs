namespace Brisolo;

/// <summary>Puts the joystick on the screen: it takes every press that nothing else wants.</summary>
static class JoystickPad
{
    const int BelowEverything = -100;
    const float PadSize = 176;
    const float KnobSize = 88;
    const float Home = 82;       // above the middle of the lower edge

    internal static void Build()
    {
        SceneObject canvas = Kit.AddScreen("JoystickCanvas", BelowEverything);
        var joystick = new SceneObject("Joystick", canvas, active: false);
        joystick.Add<Image>(ground => ground.Color = Color.Clear).Rect.Stretch();

        UiRect pad = joystick.AddPicture("Pad", "JoystickPad", PadSize).Rect.Pin(Anchor.Bottom, 0, Home);
        pad.Pivot = new Vector2(0.5f);
        pad.AnchoredPosition += new Vector2(0, PadSize / 2);
        UiRect knob = pad.Object.AddPicture("Knob", "JoystickKnob", KnobSize).Rect;

        joystick.Add<VirtualJoystick>(stick => (stick.bgTransform, stick.joystickTransform) = (pad, knob));
        joystick.Add<Joystick>();
        joystick.Active = true;
    }
}
