namespace Brisolo.Shop.UI;

/// <summary>A countdown as "02:05". It may be told the time in every frame, and writes only when the second changes.</summary>
sealed class SecondsLabel(Label label)
{
    int shown = -1;

    internal void Show(float secondsLeft)
    {
        int seconds = Math.Max((int)secondsLeft, 0);
        if (seconds != shown)
            label.Write(TimerTexts.ShortMinutesAndSeconds(shown = seconds));
    }
}
