using Brisolo.Content;

namespace Brisolo;

/// <summary>Lies over the screen while a feature explains itself: all is dim but what is meant, and a hand points there.</summary>
public abstract class TutorialView : Component
{
    protected const float FINGER_SCALE = 0.9f;

    /// <summary>Where the hand ends up, seen from what it points at.</summary>
    protected static readonly Vector2 FINGER_END_POSITION = new(7, -140);

    readonly Picture?[] _hands = [Pictures.Get("IconHand"), Pictures.Get("IconHandPressed")];

    protected UiRect RTF_View { get; set; } = null!;

    protected UiRect RTF_BG { get; set; } = null!;

    protected Image IMG_Hands { get; set; } = null!;

    /// <summary>Sets the view up; <paramref name="closeAction"/> is to be called after its last step.</summary>
    public abstract void Init(Action closeAction);

    /// <summary>Arranges the view for a step.</summary>
    public abstract void Refresh(int stepNumber);

    public void Open(int stepNumber)
    {
        Object.Active = true;
        Refresh(stepNumber);
    }

    public void Close() => Object.Active = false;

    public void Touch() => IMG_Hands.Picture = _hands[0];

    public void TouchIn() => IMG_Hands.Picture = _hands[1];
}
