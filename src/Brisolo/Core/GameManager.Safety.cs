using System.Collections;
using System.Runtime.CompilerServices;
using Brisolo.Game.Util;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>
/// What fails during the start costs the player that thing, not the game. But whoever could not read everything must
/// not write: an empty purse would take the place of a full one.
/// </summary>
public sealed partial class GameManager
{
    readonly OldKeys oldKeys = new();

    bool areCurrenciesNew;
    bool hasLoadFailed;
    bool maySave;

    /// <summary>A step of the start that others can do without.</summary>
    static bool Try(Action step, [CallerArgumentExpression(nameof(step))] string name = "")
    {
        try
        {
            step();
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"{name} 중 예외 발생: ", failure);
            return false;
        }
    }

    /// <summary>A step that reads what will be saved again.</summary>
    void Load(Action step, [CallerArgumentExpression(nameof(step))] string name = "")
    {
        if (!Try(step, name))
            hasLoadFailed = true;
    }

    /// <summary>Everything is read: from now on the files follow the game.</summary>
    void AllowSaving()
    {
        maySave = !hasLoadFailed;
        if (!maySave || (!areCurrenciesNew && !oldKeys.IsAnyTaken))
            return;
        if (FileIOUtil.Save(Purses.FileName, purses.Text) & jewels.Save())
            oldKeys.Forget();
    }

    /// <summary>Players should know when they play without a net: once each time it tears.</summary>
    IEnumerator WarnWhenNothingIsSaved()
    {
        yield return Wait.While(() => isLoading);
        if (!maySave)
            SimpleToastMessage.Show(LocaleKey.LOAD_FAILED.Locale());
        while (maySave)
        {
            yield return Wait.Until(() => Storage.IsFailing);
            SimpleToastMessage.Show(LocaleKey.SAVE_FAILED.Locale());
            yield return Wait.While(() => Storage.IsFailing);
        }
    }
}
