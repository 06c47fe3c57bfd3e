using System.Numerics;

namespace Hearth;

/// <summary>Hands presses to the canvas: whatever lies on top gets them, and the nearest control around it acts.</summary>
public static class CanvasInput
{
    const float DragStart = 12;    // canvas units a finger may tremble before it counts as dragging

    const int Mouse = -1;          // the number under which the pointer counts as a finger

    static readonly Dictionary<int, CanvasPress> Held = [];
    static readonly ShownGraphics Graphics = new();

    /// <summary>The topmost thing under a point of the screen, or null when the press would reach the world.</summary>
    public static SceneObject? TopmostAt(Vector2 point)
    {
        CanvasLayout.Settle();
        Graphics.Collect(inWorld: false);
        return Graphics.TopmostAt(point)?.Object;
    }

    public static CanvasPress Begin(int finger, Vector2 point)
    {
        End(finger);
        var press = new CanvasPress(finger, point) { Topmost = TopmostAt(point) };
        Held[finger] = press;
        press.Holder = press.Topmost?.GetInParents<IPressable>();
        Tell(press, static press => press.Holder!.OnPressBegan(press));
        return press;
    }

    public static void Move(int finger, Vector2 point)
    {
        if (!Held.TryGetValue(finger, out CanvasPress? press))
            return;
        press.Step = point - press.Point;
        press.Point = point;
        press.IsOver = press.Holder is Component holder && IsInside(TopmostAt(point), holder.Object);
        if (Vector2.Distance(press.Start, point) > DragStart)
            OfferDrag(press);
        Tell(press, static press => press.Holder!.OnPressHeld(press));
    }

    public static void End(int finger)
    {
        if (Held.Remove(finger, out CanvasPress? press))
            Tell(press, static press => press.Holder!.OnPressEnded(press));
    }

    /// <summary>Ends all presses without anybody acting on them.</summary>
    public static void CancelAll()
    {
        foreach (CanvasPress press in Held.Values.ToArray())
        {
            press.IsCancelled = true;
            End(press.Finger);
        }
    }

    /// <summary>Follows the player's fingers, or the mouse when there are none.</summary>
    internal static void RunFrame()
    {
        foreach (Touch touch in Input.Touches)
            Follow(touch.Finger, touch.Position, touch.Phase == TouchPhase.Began, touch.Phase == TouchPhase.Ended);
        if (Input.Touches.Count > 0)
            return;

        Pointer pointer = Input.Pointer;
        Follow(Mouse, pointer.Position, pointer.WasPressed, pointer.WasReleased);
        if (pointer.Wheel != 0)
            TopmostAt(pointer.Position)?.GetInParents<ScrollView>()?.Roll(pointer.Wheel);
    }

    internal static void Reset() => Held.Clear();

    static void Follow(int finger, Vector2 point, bool begins, bool ends)
    {
        if (begins)
            Begin(finger, point);
        else if (Held.ContainsKey(finger))
            Move(finger, point);
        if (ends)
            End(finger);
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

    static bool IsInside(SceneObject? thing, SceneObject container)
    {
        for (; thing != null; thing = thing.Parent)
        {
            if (thing == container)
                return true;
        }

        return false;
    }
}
