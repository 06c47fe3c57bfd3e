namespace Brisolo;

/// <summary>Takes a switch of an animator back when the state that it led to is over.</summary>
public sealed class CheckAnimation : Component
{
    bool wasPlaying;

    public Animator Animator = null!;

    /// <summary>The state to watch, and the switch.</summary>
    public string State = "";
    public string Id = "";

    protected override void OnFrame()
    {
        bool isPlaying = Animator.StateName == State;
        if (wasPlaying && !isPlaying)
            Animator.SetBool(Id, false);
        wasPlaying = isPlaying;
    }
}
