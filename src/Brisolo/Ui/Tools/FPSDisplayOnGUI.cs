/*
 * Puts a rimmed label in the top right corner of developer builds and writes the inverse of the
 * smoothed frame time there every frame; in other builds the component destroys itself on start.
 */
using Vantrel.BuildTools;

namespace Brisolo;

/// <summary>Shows developers how many frames there are in a second.</summary>
public sealed class FPSDisplayOnGUI : Component
{
    const float LetterSize = 22;

    Label label = null!;

    protected override void OnStart()
    {
        if (!BuildSetting.IS_DEV)
        {
            Destroy();
            return;
        }

        label = Object.AddText("FramesPerSecond", "", LetterSize).Rimmed(Color.Black);
        label.Rect.Pin(Anchor.TopRight, 8, 4);
        label.Align = Anchor.TopRight;
    }

    protected override void OnFrame()
    {
        // A delta of zero would divide by zero.
        if (label.Exists() && Clock.SmoothDelta > 0)
            TMP_IntegerText.SetText(label, 1 / Clock.SmoothDelta, 0);
    }
}
