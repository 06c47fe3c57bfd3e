using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>Leads a new player through the first day of the first restaurant, one step after the other.</summary>
public sealed class GuideManager : Singleton<GuideManager>, ITellsState
{
    /// <summary>What the player is to do now.</summary>
    public GuideIndex GuideIndex { get; set; }

    static GameManager Game => Singletons.gameManager;

    /// <summary>The player has done something. If it is what the guide asked for, the guide goes on, and this is true.</summary>
    public static bool Finish(GuideIndex step, bool showNext = true)
    {
        if (Game.StageId != 0 || Instance?.GuideIndex != step)
            return false;
        Game.GuideInActiveEvent?.Invoke();
        Game.GuideNextEvent?.Invoke();
        if (showNext)
            Game.GuideActiveEvent?.Invoke(true);
        return true;
    }

    protected override void OnStart() => Game.GuideNextEvent += NextGuide;

    protected override void OnDestroy() => Game?.GuideNextEvent -= NextGuide;

    void NextGuide() => GuideIndex++;

    void ITellsState.TellState(JsonObject state) => state["guide"] = (int)GuideIndex;
}
