using Brisolo;
using Brisolo.Scripting;

namespace Tools;

/// <summary>The real game, as the tools start it and get it ready.</summary>
static class ToolGame
{
    /// <summary>Unless a tool is told otherwise, each of its runs plays the same game.</summary>
    internal static readonly GameOptions Usual = new() { Seed = 1, Date = new DateTime(2026, 1, 31) };

    internal static GameManager TheGame => Singletons.gameManager;

    /// <summary>Lets time pass until the cook may walk. With a restaurant other than the first, a new game begins in that one.</summary>
    internal static void Start(GameOptions options, int stageId = 0)
    {
        Launcher.Start(options);
        if (stageId > 0)
            Preferences.SetInt("StageIndex", stageId);
        while (TheGame is not { isLoading: false })
            GameLoop.RunFrame();

        // No game starts in an event's restaurant.
        if (TheGame.IsEventStage(stageId))
            Finish(TheGame.StageChangeCheat(stageId));
    }

    internal static void BuildAll() => Finish(TheGame.BuildAllCheat());

    /// <summary>Lets time pass until a cheat has done its work, and closes the windows that come up.</summary>
    internal static void Finish(Routine cheat)
    {
        var clerk = new PlainPlayer(new Habits { Windows = Habits.Plain.Windows });
        while (!cheat.IsDone)
        {
            clerk.Play();
            GameLoop.RunFrame();
        }

        clerk.Stop();
    }

    /// <summary>All scene objects, with those that wait in pools.</summary>
    internal static int CountObjects() => Scenes.Roots.Sum(CountObjects);

    /// <exception cref="ArgumentException">The text names no restaurant.</exception>
    internal static int ReadRestaurant(string text) =>
        int.TryParse(text, out int stageId) && Brisolo.Content.StageLayouts.Has(stageId)
            ? stageId
            : throw new ArgumentException($"There is no restaurant \"{text}\".");

    static int CountObjects(SceneObject thing) => 1 + thing.Children.Sum(CountObjects);
}
