namespace Brisolo;

/// <summary>The door of a toilet. It opens for whoever stands in the doorway, unless it is locked.</summary>
public sealed class ToiletDoor : Component
{
    int triggerEnterCount;

    /// <summary>Has "Open".</summary>
    public Animator doorAnimator = null!;

    /// <summary>The red disc that tells others to wait.</summary>
    public SceneObject lockSign = null!;

    public bool isLock { get; set; }

    /// <summary>So that the cook sees the mess.</summary>
    public bool IsLeftOpen { get; set; }

    protected override void OnTriggerEnter(Volume other) => triggerEnterCount++;

    protected override void OnTriggerLeave(Volume other) => triggerEnterCount = Math.Max(0, triggerEnterCount - 1);

    protected override void OnDisable() => triggerEnterCount = 0;

    protected override void OnLateFrame()
    {
        doorAnimator.SetBool("Open", !isLock && (IsLeftOpen || triggerEnterCount > 0));
        lockSign.Active = isLock;
    }
}
