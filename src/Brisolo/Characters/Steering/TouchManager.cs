namespace Brisolo;

/// <summary>
/// Keeps the last record of every finger until all are lifted, so that one that went up while another stayed down can
/// still be asked about. The mouse counts as one finger more.
/// </summary>
public sealed class TouchManager : Singleton<TouchManager>
{
    const int Mouse = -1;

    public Dictionary<int, Touch> TouchDictionary { get; } = [];

    protected override void OnWake() => Singletons.touchManager = Instance;

    protected override void OnFrame()
    {
        if (Input.Touches.Count == 0 && !Input.Pointer.IsDown && !Input.Pointer.WasReleased)
        {
            TouchDictionary.Clear();
            return;
        }

        foreach (Touch touch in Input.Touches)
            TouchDictionary[touch.Finger] = touch;
        if (Input.Touches.Count == 0)
            TouchDictionary[Mouse] = new Touch(Mouse, Input.Pointer.Position, Input.Pointer.Moved, PhaseOf(Input.Pointer));
    }

    static TouchPhase PhaseOf(Pointer pointer) =>
        pointer.WasPressed ? TouchPhase.Began
        : pointer.WasReleased ? TouchPhase.Ended
        : pointer.Moved == default ? TouchPhase.Stationary : TouchPhase.Moved;
}
