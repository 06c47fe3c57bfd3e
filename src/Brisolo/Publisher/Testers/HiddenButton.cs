namespace Rv;

/// <summary>Lets the button on its object do something only after many quick taps, which no player makes by chance.</summary>
public abstract class HiddenButton : Component
{
    public int RequiredTapCount;

    /// <summary>A pause of more real seconds than this begins the count anew.</summary>
    public float ResetTime = 1;

    double _lastTap;
    int _tapCount;

    /// <summary>The taps are complete.</summary>
    public event Action? Clicked;

    protected override void OnWake() => Object.GetOrAdd<Button>().Clicked += Tap;

    protected abstract void OpenDialog();

    void Tap()
    {
        _tapCount = Clock.RealNow - _lastTap > ResetTime ? 1 : _tapCount + 1;
        _lastTap = Clock.RealNow;
        if (_tapCount < RequiredTapCount)
            return;
        Clicked?.Invoke();
        _tapCount = 0;
        Log.Trace("===调用营销包");
        OpenDialog();
    }
}
