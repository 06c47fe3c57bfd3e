/*
 * Switches through the tour of restaurants again and again in one process, and prints a line after
 * each tour: its slowest switch, and the memory, objects, buffers and textures in use then. Growth
 * from line to line shows what switching leaves behind.
 */
using System.Diagnostics;
using Hearth.Desktop;
using static Measure.WholeGame;
using static Tools.ToolGame;

namespace Measure;

/// <summary>A hundred switches through all restaurants, each of them finished, in a window that sees every one.</summary>
static class Switches
{
    const int Count = 100;

    internal static void Report()
    {
        GameWindow window = WindowOf(360, 640);
        int[] tour = Tour;
        Start(Usual);
        BuildAll();
        window.Draw();
        window.WarmUp();
        using Process self = Process.GetCurrentProcess();
        Console.WriteLine("the slowest switch of each tour, with its first picture: work of the game's thread, and of all threads");
        Console.WriteLine($"{"switches",8}{"game",10}{"all",10}{"memory",12}{"objects",10}{"buffers",10}{"textures",10}");
        // Counted inside, and checked only between tours: a tour of 7 would stop at 105.
        for (int done = 0; done < Count;)
        {
            (double own, double all) = (0, 0);
            foreach (int stageId in tour)
            {
                double before = OwnWorkOf(self);
                all = Math.Max(all, Work(() =>
                {
                    Finish(TheGame.StageChangeCheat(stageId));
                    window.Draw();
                }));
                own = Math.Max(own, OwnWorkOf(self) - before);
                window.WarmUp();
                // Only the first tour builds. Its last stop is the first restaurant, which was
                // finished before the loop, so "<" leaves it out.
                if (++done < tour.Length)
                    BuildAll();
            }

            (int buffers, int textures) = GameWindow.CountOnGraphicsCard();
            // Collects first, so that garbage does not pass for growth.
            double megabytes = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
            Console.WriteLine($"{done,8}{own,8:F2} s{all / 1000,8:F2} s{megabytes,9:F1} MB{CountObjects(),10}{buffers,10}{textures,10}");
        }
    }
}
