using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the plain player knows of the map.</summary>
public static class MapHabits
{
    const float Patience = 30;      // seconds: the doors and the journey take their time

    /// <summary>When nothing is left to build he goes to the next restaurant, if he has earned it.</summary>
    public static IEnumerable<Errand> MoveOn(Habits _)
    {
        GameManager game = gameManager;
        int next = game.StageId + 1;
        if (game.StageProgress >= 100 && !game.IsEventStage() && StageOpenings.IsEarned(next) && !PaidArea.OnOffer().Any())
            yield return new Errand("move on") { Buttons = ["WorldMapButton", $"Stage{next + 1}Stop", "EnterButton"], Patience = Patience };
    }
}
