/*
 * Starts the program and turns its outcome into an exit status: 0 for success, 1 for a failure, 2
 * for a wrong command line. The streams are prepared first, then the arguments choose between
 * help, the gallery and the game. Only the game takes the lock on the saves' folder; without it,
 * the second game says so and leaves.
 */
using Brisolo;
using Brisolo.Content;
using Brisolo.Desktop;
using Hearth;
using Hearth.Desktop;

string help = $"usage: ./play [--headless] [--script FILE|-] [--data DIR] [--size WxH] {GameOptions.Usage} [--gallery FILE [TEXT]]";

StandardStreams.Prepare();

try
{
    var arguments = Arguments.Read(args);
    if (arguments.AsksForHelp)
    {
        Console.WriteLine(help);
        return 0;
    }

    if (arguments.Gallery is { } file)
        return HangGallery(file, arguments.GalleryText);
    using TextReader? script = arguments.OpenScript();
    using FolderLock? saves = FolderLock.Take(arguments.Game.DataFolder);
    // The script was opened before the lock, so one that can't be read ends with status 2 before
    // the saves' folder is locked. The lock is held until Play has returned.
    return saves == null ? SecondGame.Leave(arguments) : new GameRun(arguments, script).Play();
}
catch (ArgumentException wrong)
{
    Console.Error.WriteLine($"{wrong.Message} {help}");
    return 2;
}
catch (Exception failure) when (failure is NoScreenException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}

static int HangGallery(string file, string text)
{
    AllContent.Define();
    if (Gallery.Write(file, text, FindPanels) > 0)
        return 0;
    Console.Error.WriteLine($"Nothing in the game is called \"{text}\".");
    return 1;
}

// What lies over the restaurant exists only while the game runs. Each window is open until the next one is asked for.
static IEnumerable<SceneObject> FindPanels()
{
    const float LongestLoading = 30;     // seconds
    Launcher.Start(new GameOptions { Seed = 1 });
    // A manager that doesn't exist yet counts as loading too. After 30 seconds of the game's clock
    // the search goes on with whatever is there.
    while (Clock.Now < LongestLoading && Singletons.gameManager is not { isLoading: false })
        GameLoop.RunFrame();
    if (Singletons.uiManager.OrNull() is not { } ui)
        yield break;
    yield return ui.Places.Edges.Parent!;
    foreach (WindowKind kind in WindowTable.Kinds)
    {
        if (ui.Windows.OpenSample(kind) is { } window)
            yield return window.Object;
        ui.Windows.CloseAll();
    }
}
