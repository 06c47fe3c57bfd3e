using System.Collections;
using Vantrel.Core;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The end of the start: nobody acts in the restaurant before everything stands.</summary>
public sealed partial class GameManager
{
    const float SettlingSeconds = 0.5f;
    const float SecondsBeforeTour = 0.5f;
    const float LongestWaitForTables = 30;      // seconds; then the game goes on with what it has

    /// <summary>True from the start until the restaurant is open, and again while another one is being set up.</summary>
    public bool isLoading = true;

    /// <summary>The player is on his way to another restaurant.</summary>
    public bool StageChangeWait { get; set; }

    /// <summary>The start has settled: from now on things may open by themselves.</summary>
    public bool IsEndRestore { get; private set; }

    /// <summary>Where the player begins in this restaurant.</summary>
    public Vector3 StartOfStage => CurStage.Object.ToWorld(CurStage.firstPosition);

    IEnumerator LoadingCheck()
    {
        while (!Loader.IsDone)
            yield return null;
        for (float left = LongestWaitForTables; left > 0 && !DataBase.Initialized; left -= Clock.Delta)
            yield return null;
        yield return Yielders.WaitForSeconds(SettlingSeconds);

        // Whatever fails here, the restaurant opens.
        Try(PutPlayerOnFloor);
        isLoading = false;
        Try(Singletons.customerSpawner.SpawnStart);
        Try(ActiveButtons);
        Try(StageGuideActive);
        Common.Helper.IsPlayCreateAnimation = true;
        yield return null;
        yield return Wait.EndOfFrame;
        IsEndRestore = true;
        FocusGoal(SecondsBeforeTour);
    }

    /// <summary>A player who got somewhere from which there is no way back begins at the start.</summary>
    void PutPlayerOnFloor()
    {
        Player player = CurStage.Player;
        if (!player.ThisAgent.IsOnSurface || !Navigation.HasCompletePath(player.Object.Position, StartOfStage, player.ThisAgent.AreaMask))
            PlayerEscape();
    }

    /// <summary>Brings the player to where this restaurant begins.</summary>
    public void PlayerEscape() => CurStage.Player.PutAt(StartOfStage);
}
