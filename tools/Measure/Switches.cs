using Brisolo.Content;
using Hearth;
using Hearth.Desktop;
using static Measure.WholeGame;

namespace Measure;

/// <summary>A hundred switches through all restaurants, each of them finished, in a window that sees every one.</summary>
static class Switches
{
    const int Count = 100;
    const int Restaurants = 10;

    internal static void Report()
    {
        GameWindow window = WindowOf(360, 640);
        int[] tour = [.. Enumerable.Range(1, Restaurants - 1).Where(StageLayouts.Has), 0];
        Start();
        BuildAll();
        window.Draw();
        window.WarmUp();
        Console.WriteLine($"{"switches",8}{"slowest frame",18}{"its picture",15}{"memory",12}{"objects",10}{"buffers",10}{"textures",10}   (times of the processor)");
        for (int done = 0; done < Count;)
        {
            (double logic, double picture) = (0, 0);
            foreach (int stageId in tour)
            {
                Finish(TheGame.StageChangeCheat(stageId), () => logic = Math.Max(logic, Work(RunFrame)));
                picture = Math.Max(picture, Work(window.Draw));
                window.WarmUp();
                if (++done < tour.Length)
                    BuildAll();
            }

            (int buffers, int textures) = GameWindow.CountOnGraphicsCard();
            double megabytes = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
            Console.WriteLine($"{done,8}{logic,15:F0} ms{picture,12:F0} ms{megabytes,9:F1} MB{Scenes.Roots.Sum(CountThings),10}{buffers,10}{textures,10}");
        }
    }

    /// <summary>Those that wait in pools among them.</summary>
    static int CountThings(SceneObject thing) => 1 + thing.Children.Sum(CountThings);
}
