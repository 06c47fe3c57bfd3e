using System.Collections;
using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// Saving. The living restaurant is the truth while the game runs; a save copies it into its record and writes that.
/// Whoever changes something worth keeping saves at once; after a quiet minute the game does it by itself.
/// </summary>
public sealed partial class GameManager
{
    const double QuietSeconds = 60;

    double saveInstanceDataTime;

    /// <summary>Writes the purses and this restaurant.</summary>
    public void SaveInstanceData(bool forcedSave = false)
    {
        if (!maySave || CurInstanceData is not { } record)
            return;
        saveInstanceDataTime = Clock.Now;
        SaveSkins();
        if ((StageChangeWait && !forcedSave) || Try(() => StageMemory.Keep(this, record), nameof(SaveInstanceData)))
            record.Save();
    }

    IEnumerator SaveCoroutine()
    {
        saveInstanceDataTime = Clock.Now;
        while (true)
        {
            if (Clock.Now > saveInstanceDataTime + QuietSeconds)
                SaveInstanceData();
            yield return Yielders.WaitForSeconds(1);
        }
    }
}
