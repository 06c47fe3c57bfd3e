namespace Brisolo;

/// <summary>Puts the joystick on the screen: it takes every press that nothing else wants.</summary>
static class JoystickPad
{
    const int BelowEverything = -100;
    const float PadSize = 200;
    const float KnobSize = 92;
    static readonly Vector2 Home = new(0, 170);     // from the middle of the lower edge

    internal static void Build()
    {
        var joystick = new SceneObject("Joystick", Kit.AddScreen("JoystickCanvas", BelowEverything), active: false);
        Image ground = joystick.Add<Image>();
        ground.Color = Color.Clear;
        ground.Rect.Stretch();

        UiRect pad = joystick.AddPicture("Pad", "JoystickPad", PadSize).Rect;
        pad.AnchorMin = pad.AnchorMax = new Vector2(0.5f, 0);
        pad.AnchoredPosition = Home;
        UiRect knob = pad.Object.AddPicture("Knob", "JoystickKnob", KnobSize).Rect;

        joystick.Add<VirtualJoystick>(stick => (stick.bgTransform, stick.joystickTransform) = (pad, knob));
        joystick.Add<Joystick>();
        joystick.Active = true;
        SteeringHint.Build(joystick.Parent!);
    }
}
