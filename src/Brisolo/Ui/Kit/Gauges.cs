namespace Brisolo;

/// <summary>Bars and rings that fill up.</summary>
public static class Gauges
{
    const float Inset = 4;

    /// <summary>A bar that grows with the slider's value. Presses go through it.</summary>
    public static Slider AddGauge(this SceneObject parent, string name, string bar = "BarGreen")
    {
        Image track = parent.AddPanel(name, "Track");
        UiRect room = track.Object.AddBox("Room").Stretch(Inset, Inset, Inset, Inset);
        Image filled = room.Object.AddPanel("Bar", bar);
        track.CatchesPresses = filled.CatchesPresses = false;
        Slider slider = track.Object.Add<Slider>();
        (slider.Interactable, slider.Bar, slider.Value) = (false, filled.Rect.Stretch(), 0);
        return slider;
    }

    /// <summary>A ring that closes clockwise, drawn over a paler one.</summary>
    public static Image AddRing(this SceneObject parent, string name, Color color, float size)
    {
        Image back = parent.AddPicture(name, "Ring", size);
        back.Color = Color.White.WithAlpha(0.65f);
        Image ring = back.Object.AddPicture("Fill", "Ring", size);
        (ring.Kind, ring.FillFrom, ring.Color, ring.Fill) = (ImageKind.Filled, FillFrom.Clockwise, color, 0);
        return ring;
    }
}
