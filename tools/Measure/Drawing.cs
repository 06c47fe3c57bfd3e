using Brisolo.Scripting;
using Hearth.Desktop;
using static Measure.WholeGame;

namespace Measure;

/// <summary>What a picture of the busy restaurant costs. The two windows take turns, so that a busy machine slows both alike.</summary>
static class Drawing
{
    const int MinutesToFill = 3;
    const int Places = 7;
    const int FramesBetween = 600;      // so that the pictures show the cook all over the restaurant
    const int FramesToFit = 10;
    const int Tries = 3;

    internal static void Report()
    {
        PlainPlayer cook = Rush.Begin(MinutesToFill);
        (double portrait, double wide) = (0, 0);
        for (int place = 0; place < Places; place++)
        {
            Rush.Play(cook, FramesBetween, RunFrame);
            portrait += Picture(cook, 720, 1280) / Places;
            wide += Picture(cook, 1600, 900) / Places;
        }

        Console.WriteLine($"a picture takes {portrait:F0} ms of the processor at 720 × 1280, and {wide:F0} ms at 1600 × 900");
        Console.WriteLine($"  that is {wide / portrait:F2} times as long{(GameWindow.HasGraphicsCard ? "" : ", drawn in software")}");
    }

    static double Picture(PlainPlayer cook, int width, int height)
    {
        GameWindow window = WindowOf(width, height);
        Rush.Play(cook, FramesToFit, RunFrame);

        // The first picture of a size has to catch up with all that is new.
        window.WarmUp();
        window.Draw();
        return Enumerable.Range(0, Tries).Min(_ => Work(window.Draw));
    }
}
