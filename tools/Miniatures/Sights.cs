using Brisolo;
using Brisolo.Content;
using Hearth.Desktop;
using Vantrel.Statics;

namespace Tools;

/// <summary>
/// All that players see, each thing by itself and before anybody has played: so nothing changes here but what is drawn.
/// </summary>
sealed class Sights : IDisposable
{
    const float SecondsToOpen = 1.5f;    // windows swell up, and their buttons may come later

    static readonly SKSizeI IconSize = new(24, 24);
    static readonly SKSizeI ScreenSize = new(90, 160);

    readonly Miniatures camera = new();

    internal Sights() => AllContent.Define();

    /// <summary>The groups by name. Each thing is pictured when its turn comes.</summary>
    internal IEnumerable<(string Group, IEnumerable<Sight> Sights)> Groups =>
    [
        ("Icons", Icons()),
        ("Models", Assets.PathsOf<Mesh>().Select(path => new Sight(path, camera.OfModel(path, IconSize)))),
        ("Restaurants", StageLayouts.Ids.Select(PictureOf)),
        ("Windows", Windows()),
    ];

    public void Dispose() => camera.Dispose();

    /// <summary>Without those in grey, which are made from the others.</summary>
    IEnumerable<Sight> Icons() =>
        from path in Assets.PathsOf<Picture>()
        where !Assets.Get<Picture>(path)!.IsGrey
        select new Sight(path, camera.OfPicture(path, IconSize));

    /// <summary>A restaurant as its owner first sees it, in the moment in which he may walk: later a guide may darken it.</summary>
    Sight PictureOf(int stageId)
    {
        ToolGame.Start(ToolGame.Usual, stageId);
        return new Sight(StageLayouts.NameOf(stageId), camera.OfScreen(ScreenSize));
    }

    IEnumerable<Sight> Windows()
    {
        foreach (WindowKind kind in WindowTable.Kinds)
        {
            // A game of its own: clock, dice and purses are the same whatever stands above it in the table.
            ToolGame.Start(ToolGame.Usual);
            Singletons.uiManager.Counters.Reveal(ECurrencyType.Jewel);
            if (Singletons.uiManager.Windows.OpenSample(kind) is not { } window)
                continue;
            GameLoop.RunSeconds(SecondsToOpen);
            // A whole screen may have a set with people behind it. Behind the others the restaurant goes on.
            bool hidesRestaurant = kind.Covers.HasFlag(Covers.Screen);
            yield return new Sight(window.Object.Name, hidesRestaurant ? camera.OfScreen(ScreenSize) : camera.OfPanel(window.Object, ScreenSize));
        }
    }
}
