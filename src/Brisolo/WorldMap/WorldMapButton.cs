using Brisolo.Content;
using Common;

namespace Brisolo;

/// <summary>
/// The map's button on the HUD, with a badge for a restaurant that is new or where to go next, and a caption for the money
/// that waits in the others. An event hides it.
/// </summary>
sealed class WorldMapButton : Component
{
    const float Finished = 100;             // percent
    const float RefreshSeconds = 0.5f;
    const float PulseSeconds = 0.4f;

    Button worldMapButton = null!;
    SceneObject worldMapButtonNewPin = null!;
    Label worldMapButtonRewardBalloonText = null!;
    bool isUnlocked;
    long waitingShown;

    /// <summary>Nothing is left to do here, and the next restaurant has never served anybody.</summary>
    static bool IsTimeToMoveOn
    {
        get
        {
            int next = gameManager.StageId + 1;
            return gameManager.StageProgress >= Finished && StageOpenings.IsEarned(next) && gameManager.GetInstanceData(next) is { HasSold: false };
        }
    }

    internal static WorldMapButton Build(SceneObject owner, Action openMap) => owner.Add<WorldMapButton>(hud =>
    {
        hud.worldMapButton = uiManager.Places.Right.AddHudButton("WorldMapButton", "IconMap", openMap);
        hud.worldMapButtonNewPin = hud.worldMapButton.Object.AddRedDot();
        hud.worldMapButtonRewardBalloonText = hud.worldMapButton.AddCaption().Rimmed(Inks.Deep(Inks.Green));
        hud.worldMapButton.Object.Active = false;
    });

    internal void Unlock(bool isCelebrated)
    {
        bool wasShown = worldMapButton.Object.Active;
        isUnlocked = true;
        Refresh();
        if (!isCelebrated || wasShown)
            return;
        uiManager.ShowBtn(worldMapButton.Object.Get<UiRect>()!);
        uiManager.BoingBtn(worldMapButton.Object.Get<UiRect>()!);
    }

    /// <summary>Who owns two restaurants needs the map, whatever the star level of this one has unlocked.</summary>
    internal void Refresh()
    {
        isUnlocked |= gameManager.StageOpenings.OpenCount > 1;
        worldMapButton.Object.Active = isUnlocked && !gameManager.IsEventStage();
        WorldMapRewardInit();
    }

    protected override void OnStart() => StartRoutine(KeepUp());

    /// <summary>
    /// What he could collect. Where each stage has a purse of its own a sum would mean nothing, and the largest amount
    /// stands for all.
    /// </summary>
    static long Waiting()
    {
        long sum = 0, largest = 0;
        bool hasOwnPurses = true;
        for (int stageId = 0; stageId < gameManager.StageCount; stageId++)
        {
            long shown = stageId == gameManager.StageId ? 0 : gameManager.Offline.CollectableIn(stageId);
            (sum, largest) = (sum + shown, Math.Max(largest, shown));
            hasOwnPurses &= gameManager.StageManager.stageData[stageId].money_index == stageId;
        }

        return hasOwnPurses ? largest : sum;
    }

    async Steps KeepUp()
    {
        while (true)
        {
            WorldMapRewardInit();
            await Yielders.WaitForSeconds(RefreshSeconds);
        }
    }

    void WorldMapRewardInit()
    {
        worldMapButtonNewPin.Active = gameManager.StageOpenings.worldMapNewStage.Count > 0 || IsTimeToMoveOn;
        long waiting = Waiting();
        worldMapButtonRewardBalloonText.Object.Active = waiting > 0;
        if (waiting == waitingShown)
            return;
        waitingShown = waiting;
        Helper.SetCountText(waiting, worldMapButtonRewardBalloonText, "+");
        worldMapButtonRewardBalloonText.Object.Pulse(PulseSeconds);
    }
}
