namespace Brisolo;

/// <summary>Frees the cook when a new station shuts him in: it appears where he stood to pay for it.</summary>
static class ShutIn
{
    const float SecondsForNewFloor = 0.1f;  // until ways lead round what was built
    const float Step = 0.5f;                // metres from one ring of the search to the next
    const float Furthest = 6;
    const int DegreesBetweenPlaces = 30;

    static uint CookAreas => gameManager.CurStage.Player.ThisAgent.AreaMask;

    /// <summary>If the cook has no way out, puts him on the nearest floor that has one.</summary>
    internal static async Steps FreePlayer()
    {
        await Yielders.WaitForSeconds(SecondsForNewFloor);
        Player player = gameManager.CurStage.Player;
        if (!HasWayOut(player.Object.Position))
            player.PutAt(FloorAround(player.Object.Position).FirstOrDefault(HasWayOut, gameManager.StartOfStage));
    }

    static bool HasWayOut(Vector3 place) => Navigation.HasCompletePath(place, gameManager.StartOfStage, CookAreas);

    static IEnumerable<Vector3> FloorAround(Vector3 middle)
    {
        for (float distance = Step; distance <= Furthest; distance += Step)
        {
            for (int angle = 0; angle < 360; angle += DegreesBetweenPlaces)
            {
                Vector3 place = middle + Vector3.Transform(distance * Vector3.UnitZ, Turns.FromAngles(0, angle, 0));
                if (Navigation.FindNearest(place, Step, out Vector3 floor, CookAreas))
                    yield return floor;
            }
        }
    }
}
