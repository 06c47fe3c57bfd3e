using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>
/// Decides whether and when the game is saved. Whoever changes something worth keeping asks for a save; after a quiet
/// minute the game does it by itself. Whichever file was asked for, <see cref="Storage"/> calls back at the end of that
/// frame, and all features, the currencies and the stage go along. A game that could not read everything never writes:
/// an empty purse would replace a full one.
/// </summary>
public sealed class SaveGate : IFeature
{
    const double QuietSeconds = 60;

    double saveInstanceDataTime;
    bool hasEnteredStage;

    /// <summary>Everything was read. Without the table of stages the first one still opens, but not as it was left.</summary>
    public bool IsOpen => hasEnteredStage && !GameFeatures.Live.HasVitalFailed && gameManager.StageCount > 0;

    /// <summary>Saves the whole game at the end of this frame. However many ask, the stage is read once.</summary>
    public void Ask()
    {
        if (IsOpen)
            Storage.Save();
    }

    /// <summary>The same, and reads the stage now as well: for when it, or the player, will be gone by the end of the frame.</summary>
    public void SaveAll()
    {
        if (!IsOpen)
            return;
        saveInstanceDataTime = Clock.Now;
        GameFeatures.Live.Save();
        gameManager.Records.SaveCurrent();
    }

    void IFeature.EnterStage()
    {
        hasEnteredStage = true;
        if (!IsOpen)
            Storage.Stop();
        Storage.AddKeeper(nameof(SaveGate), WriteEverything);
        Storage.Save();
    }

    // The first to be called. The gate stays shut while the stage is taken down and the next one is put up.
    void IFeature.LeaveStage()
    {
        SaveAll();
        hasEnteredStage = false;
    }

    Steps IFeature.Run() => SaveCoroutine();

    void IFeature.AfterStart() => gameManager.StartRoutine(TellOfTrouble());

    void WriteEverything()
    {
        if (!gameManager.Exists())
            return;
        SaveAll();
        GameFeatures.Get<CurrencyFiles>().Write();
        gameManager.Records.Write();
    }

    async Steps SaveCoroutine()
    {
        saveInstanceDataTime = Clock.Now;
        while (true)
        {
            if (Clock.Now > saveInstanceDataTime + QuietSeconds)
                Ask();
            await Yielders.WaitForSeconds(1);
        }
    }

    /// <summary>
    /// Tells the player when progress was lost, each time saving starts to fail, and when nothing more will be saved. The
    /// question on leaving speaks for itself.
    /// </summary>
    async Steps TellOfTrouble()
    {
        if (Storage.HasLostData)
            uiManager.Windows.OpenWhenFree<SaveLostView>();
        while (!Storage.IsStopped)
        {
            await Wait.While(static () => Storage.CanSave);
            if (!Storage.IsStopped && !Rv.GameExitManager.showExit)
                SimpleToastMessage.Show(LocaleKey.SAVE_FAILED.Locale());
            await Wait.While(static () => Storage.IsFailing && !Storage.IsStopped);
        }

        uiManager.Windows.OpenWhenFree<SaveStoppedView>();
    }
}
