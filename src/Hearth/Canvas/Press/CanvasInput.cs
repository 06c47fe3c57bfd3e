namespace Hearth;

/// <summary>Hands presses to the canvas: whatever lies on top gets them, and the nearest control around it acts.</summary>
public static partial class CanvasInput
{
    const float ListDragStart = 12;    // canvas units a finger moves on a list before that slides along
    const float DragStart = 40;        // further than any hand trembles: from here on a finger presses nothing

    static readonly Dictionary<int, CanvasPress> Held = [];
    static readonly Stack<CanvasPress> Spare = [];
    static readonly ShownGraphics Graphics = new();

    /// <summary>The topmost thing under a point of the screen, or null when the press would reach the world.</summary>
    public static SceneObject? TopmostAt(Vector2 point)
    {
        CanvasLayout.Settle();
        Graphics.Collect(inWorld: false);
        return Graphics.TopmostAt(point)?.Object;
    }

    /// <summary>Whether a finger is down that has come down on a thing, or on something in it.</summary>
    public static bool IsTouched(SceneObject thing)
    {
        foreach (CanvasPress press in Held.Values)
        {
            if (press.Topmost.OrNull()?.IsWithin(thing) == true)
                return true;
        }

        return false;
    }

    /// <summary>
    /// Where a finger came down that begins in this frame to drag something that does not follow it, such as a button: it is
    /// free to steer.
    /// </summary>
    public static Vector2? StartOfLooseDrag(int finger) =>
        Held.TryGetValue(finger, out CanvasPress? press) && press.BecameDrag && press.Topmost.OrNull()?.GetInParents<IDraggable>() == null ? press.Start : null;

    public static void Begin(int finger, Vector2 point)
    {
        End(finger);
        CanvasPress press = Spare.TryPop(out CanvasPress? spare) ? spare : new CanvasPress();
        press.Begin(point, TopmostAt(point));
        Held[finger] = press;
        press.Holder = press.Topmost?.GetInParents<IPressable>();
        Tell(press, static press => press.Holder!.OnPressBegan(press));
    }

    public static void Move(int finger, Vector2 point)
    {
        if (!Held.TryGetValue(finger, out CanvasPress? press))
            return;
        press.Step = point - press.Point;
        press.Point = point;
        float way = Vector2.Distance(press.Start, point);
        press.BecameDrag = !press.IsDrag && way > DragStart;
        press.IsDrag |= press.BecameDrag;
        press.IsClick = !press.IsDrag && press.Holder is Component holder && TopmostAt(point)?.IsWithin(holder.Object) == true;
        if (way > ListDragStart)
            OfferDrag(press);
        Tell(press, static press => press.Holder!.OnPressHeld(press));
    }

    public static void End(int finger)
    {
        if (!Held.Remove(finger, out CanvasPress? press))
            return;
        Tell(press, static press => press.Holder!.OnPressEnded(press));
        (press.Topmost, press.Holder) = (null, null);
        Spare.Push(press);
    }

    static void OfferDrag(CanvasPress press)
    {
        if (press.WasOffered)
            return;
        press.WasOffered = true;
        for (SceneObject? above = press.Topmost; above != null; above = above.Parent)
        {
            if (above.Get<IPressable>() is not IDraggable taker || taker == press.Holder || !taker.WantsDrag(press))
                continue;
            press.IsCancelled = true;
            Tell(press, static press => press.Holder!.OnPressEnded(press));
            press.IsCancelled = false;
            press.Holder = taker;
            Tell(press, static press => press.Holder!.OnPressBegan(press));
            return;
        }
    }

    // What was pressed may be gone by now; and a button that fails must not take the frame with it.
    static void Tell(CanvasPress press, Action<CanvasPress> what)
    {
        if (press.Holder is not Component { IsLive: true } holder)
            return;
        try
        {
            what(press);
        }
        catch (Exception failure)
        {
            Log.Error($"Press on {holder.Object.Name}: ", failure);
        }
    }
}
