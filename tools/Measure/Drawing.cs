using Brisolo.Scripting;
using Hearth.Desktop;
using static Measure.WholeGame;

namespace Measure;

/// <summary>What a picture of the busy restaurant costs, in a portrait window and in a wide one.</summary>
static class Drawing
{
    const int MinutesToFill = 3;
    const int Pictures = 21;
    const int FramesBetween = 120;      // so that the pictures show the cook all over the restaurant

    internal static void Report()
    {
        double portrait = Picture(720, 1280), wide = Picture(1600, 900);
        Console.WriteLine($"the wide picture takes {wide / portrait:F2} times as long{(GameWindow.HasGraphicsCard ? "" : ", drawn in software")}");
    }

    static double Picture(int width, int height)
    {
        GameWindow window = WindowOf(width, height);
        PlainPlayer cook = Rush.Begin(MinutesToFill);
        double median = Median(Enumerable.Range(0, Pictures).Select(_ =>
        {
            for (int frame = 0; frame < FramesBetween; frame++)
            {
                cook.Play();
                RunFrame();
            }

            // After a pause, a picture has to catch up with all that is new.
            window.WarmUp();
            window.Draw();
            return Work(window.Draw);
        }));
        Console.WriteLine($"picture of {width} × {height}: {median:F0} ms of the processor, {window.DrawCallsOfFrame} draw calls");
        return median;
    }
}
