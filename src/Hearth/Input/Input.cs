/*
 * Keeps what is fed apart from what the game reads. The Feed methods take in positions, wheel
 * turns and presses as they come; BeginFrame then carries them over to Pointer, the keys and
 * CurrentTouches, from which the game gets its answers. So BeginFrame has to run once a frame,
 * after the feeding and before anything reads. Reset empties both sides.
 */
namespace Hearth;

/// <summary>
/// What the player does: pointer, fingers and keys. The window or a script feeds it between frames; during a frame it
/// stands still, and what was pressed or released is so for exactly one frame.
/// </summary>
public static class Input
{
    static readonly Dictionary<Key, Press> Keys = [];
    static readonly List<Finger> Fingers = [];
    static readonly List<Touch> CurrentTouches = [];
    static Vector2 fedPosition;
    static float fedWheel;

    public static Pointer Pointer { get; } = new();

    /// <summary>The fingers on the screen; one that was lifted is listed for one frame more.</summary>
    public static IReadOnlyList<Touch> Touches => CurrentTouches;

    public static bool IsDown(Key key) => Keys.TryGetValue(key, out Press? press) && press.IsDown;

    public static bool WasPressed(Key key) => Keys.TryGetValue(key, out Press? press) && press.WasPressed;

    public static bool WasReleased(Key key) => Keys.TryGetValue(key, out Press? press) && press.WasReleased;

    /// <summary>"Horizontal" or "Vertical", from -1 to 1: arrow keys and WASD.</summary>
    public static float Axis(string name) => name switch
    {
        "Horizontal" => Steer(Key.Left, Key.A, Key.Right, Key.D),
        "Vertical" => Steer(Key.Down, Key.S, Key.Up, Key.W),
        _ => 0,
    };

    public static void FeedPointer(Vector2 position, bool isDown)
    {
        fedPosition = position;
        Pointer.Button.Feed(isDown);
    }

    /// <summary>
    /// Turns add up until a frame takes them: 1 and then 2 give a wheel of 3, and 0 in the frame
    /// after if no more comes.
    /// </summary>
    public static void FeedWheel(float turned) => fedWheel += turned;

    public static void FeedKey(Key key, bool isDown)
    {
        if (!Keys.TryGetValue(key, out Press? press))
            Keys[key] = press = new Press();
        press.Feed(isDown);
    }

    public static void FeedTouch(int finger, Vector2 position, bool isDown)
    {
        foreach (Finger known in Fingers)
        {
            if (known.Id == finger)
            {
                known.Feed(position, isDown);
                return;
            }
        }

        // An unknown finger is taken in only when it is down; a lone release has nothing to end
        // and is ignored.
        if (isDown)
            Fingers.Add(new Finger(finger, position));
    }

    internal static void BeginFrame()
    {
        // Has to come before the position is overwritten, or the movement would be zero.
        Pointer.Moved = fedPosition - Pointer.Position;
        Pointer.Position = fedPosition;
        (Pointer.Wheel, fedWheel) = (fedWheel, 0);
        Pointer.Button.BeginFrame();
        foreach (Press press in Keys.Values)
            press.BeginFrame();

        CurrentTouches.Clear();
        foreach (Finger finger in Fingers)
            CurrentTouches.Add(finger.BeginFrame());
        // Comes after the listing, so that a lifted finger still shows up as Ended before it is
        // forgotten.
        Fingers.RemoveAll(static finger => finger.IsGone);
    }

    internal static void Reset()
    {
        // Pointer has no setter, so its button is cleared in place, while keys and fingers are
        // dropped and made anew when fed.
        Pointer.Button.Clear();
        Pointer.Position = Pointer.Moved = fedPosition = default;
        Pointer.Wheel = fedWheel = 0;
        Keys.Clear();
        Fingers.Clear();
        CurrentTouches.Clear();
    }

    /// <summary>
    /// Opposite keys cancel out to 0, and two keys for one direction count once: Right together
    /// with D gives 1.
    /// </summary>
    static float Steer(Key back, Key otherBack, Key forth, Key otherForth) =>
        (IsDown(forth) || IsDown(otherForth) ? 1 : 0) - (IsDown(back) || IsDown(otherBack) ? 1 : 0);

    sealed class Finger
    {
        readonly Press press = new();
        Vector2 position;
        Vector2 fedPosition;

        internal Finger(int id, Vector2 position)
        {
            Id = id;
            // Starting at the place of the touch keeps the first frame from reporting a jump from
            // (0, 0).
            this.position = position;
            Feed(position, isDown: true);
        }

        internal int Id { get; }

        /// <summary>Listed once more as lifted, then forgotten.</summary>
        internal bool IsGone => press is { WasReleased: true, HasMore: false };

        internal void Feed(Vector2 newPosition, bool isDown)
        {
            fedPosition = newPosition;
            press.Feed(isDown);
        }

        internal Touch BeginFrame()
        {
            press.BeginFrame();
            Vector2 moved = fedPosition - position;
            position = fedPosition;
            // Pressing and lifting go before movement: a finger that slides while it lifts is
            // Ended, and the touch still carries the distance.
            TouchPhase phase = press.WasPressed ? TouchPhase.Began
                : press.WasReleased ? TouchPhase.Ended
                : moved != default ? TouchPhase.Moved : TouchPhase.Stationary;
            return new Touch(Id, position, moved, phase);
        }
    }
}
