using System.Diagnostics;
using System.Runtime.CompilerServices;
using Brisolo.Content;
using Hearth;
using Hearth.Desktop;
using Vantrel.Statics;

namespace Brisolo.Desktop;

/// <summary>A game whose saves another one has open: it says so, and ends without touching them.</summary>
static class SecondGame
{
    const int Width = 640, Height = 200;    // pixels
    const float TextPixels = 30;
    static readonly TimeSpan TimeToRead = TimeSpan.FromSeconds(4);

    /// <summary>Gives the program's exit status.</summary>
    public static int Leave(Arguments arguments)
    {
        Console.Error.WriteLine("Brisolo is already open.");
        if (!arguments.IsHeadless && arguments.Script == null)
            ShowNotice();
        return 1;
    }

    // Whoever clicked an icon sees no terminal. On its own, so that a game without a window never touches the drawing libraries.
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void ShowNotice()
    {
        AllContent.Define();
        using var window = new GameWindow("Brisolo", (Width, Height));
        Vantrel.Statics.Helper.Init(new Parser());
        Vantrel.Statics.Helper.LoadFromResources();
        Image paper = new SceneObject("Paper", Kit.AddScreen("AlreadyOpen")).Add<Image>();
        paper.Rect.Stretch();
        paper.Color = Inks.Cream;
        paper.Object.AddText("Message", LocaleKey.ALREADY_OPEN.Locale(), TextPixels / Screen.Scale);

        // On a busy computer the first picture alone takes seconds.
        var shown = new Stopwatch();
        while (window.IsOpen && shown.Elapsed < TimeToRead)
        {
            GameLoop.RunFrame(window.NextFrame());
            window.Draw();
            shown.Start();
        }
    }
}
