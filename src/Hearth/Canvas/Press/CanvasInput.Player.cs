namespace Hearth;

/// <summary>Reading the player's fingers once a frame. A script moves the same fingers.</summary>
public static partial class CanvasInput
{
    const int Mouse = -1;    // the number under which the pointer counts as a finger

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
}
