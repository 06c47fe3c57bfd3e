using System.Collections;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>
/// Decides whether and when the game is saved. Whoever changes something worth keeping saves at once; after a quiet
/// minute the game does it by itself. A game that could not read everything never writes: an empty purse would
/// replace a full one.
/// </summary>
public sealed class SaveGate : IFeature
{
    const double QuietSeconds = 60;

    double saveInstanceDataTime;
    bool hasEnteredStage;

    /// <summary>Everything was read. Without the table of stages the first one still opens, but not as it was left.</summary>
    public bool IsOpen => hasEnteredStage && !GameFeatures.Live.HasVitalFailed && Game.StageCount > 0;

    static GameManager Game => Singletons.gameManager;

    /// <summary>Saves every feature, the purses and the current stage. During a change of stage only a forced save reads the stage anew.</summary>
    public void Save(bool forcedSave)
    {
        if (!IsOpen)
            return;
        saveInstanceDataTime = Clock.Now;
        GameFeatures.Live.Save();
        Game.Records.SaveCurrent(readStage: forcedSave || !Game.StageChangeWait);
    }

    void IFeature.EnterStage()
    {
        bool isFirst = !hasEnteredStage;
        hasEnteredStage = true;
        if (isFirst && IsOpen)
            GameFeatures.Get<CurrencyFiles>().WriteIfNew();
    }

    IEnumerator IFeature.Run() => SaveCoroutine();

    void IFeature.AfterStart() => Game.StartRoutine(WarnWhenNothingIsSaved());

    IEnumerator SaveCoroutine()
    {
        saveInstanceDataTime = Clock.Now;
        while (true)
        {
            if (Clock.Now > saveInstanceDataTime + QuietSeconds)
                Save(forcedSave: false);
            yield return Yielders.WaitForSeconds(1);
        }
    }

    /// <summary>Shows one toast if the gate stays shut, and one each time saving starts to fail.</summary>
    IEnumerator WarnWhenNothingIsSaved()
    {
        if (!IsOpen)
            SimpleToastMessage.Show(LocaleKey.LOAD_FAILED.Locale());
        while (IsOpen)
        {
            yield return Wait.Until(() => Storage.IsFailing);
            SimpleToastMessage.Show(LocaleKey.SAVE_FAILED.Locale());
            yield return Wait.While(() => Storage.IsFailing);
        }
    }
}
