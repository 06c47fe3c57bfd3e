/*
 * Keeps one-time marks and a counter in Preferences, with no copy in memory, so each read and
 * write goes there directly. The marks share Mark and SetMark, which use the name of the calling
 * property as the key unless one is given. Renaming such a property therefore loses what players
 * have stored under the old name. CountLaunch stands apart and uses its key to recognise a
 * returning player.
 */
using System.Runtime.CompilerServices;
using Vantrel.Core;

namespace Brisolo;

/// <summary>What has happened to this player once, kept in the preferences.</summary>
public sealed partial class GameManager
{
    public bool WaitCounterTroubleGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool VIPCustomerGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool VIPCarGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool TableSleepTroubleGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool ShowFirstInterstitial
    {
        // The key differs from the property name, so getter and setter both have to spell it out,
        // and alike.
        get => Mark("Show_FirstInterstitial");
        set => SetMark(value, "Show_FirstInterstitial");
    }

    public bool ShowReview
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool BrightDataAgreeFirst
    {
        // The spelling of this key is what is stored on devices; changing it would make the mark
        // unreadable.
        get => Mark("BrightData_FirstArgree");
        set => SetMark(value, "BrightData_FirstArgree");
    }

    public bool FirstEventStageEnter
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool BrightDataPermissionPopupOpen
    {
        get => Mark();
        set => SetMark(value);
    }

    public bool BrightDataStoreClose
    {
        get => Mark("BrightData_StoreClose");
        set => SetMark(value, "BrightData_StoreClose");
    }

    public bool BrightDataPermissionOfferPopupOpen
    {
        get => Mark();
        set => SetMark(value);
    }

    public int BrightdataCheckCount
    {
        // The key follows the property name through nameof, so a rename changes it here too.
        get => Preferences.GetInt(nameof(BrightdataCheckCount));
        set => Preferences.SetInt(nameof(BrightdataCheckCount), value);
    }

    /// <summary>From the second launch on the player counts as somebody who comes back.</summary>
    static void CountLaunch()
    {
        const string HasLaunchedKey = "UserAppOpenCount";
        int launches = Preferences.GetInt(HasLaunchedKey);
        // A start that finds 1 was preceded by another. With Stage at 1 it becomes 2 and is saved;
        // the start after that finds 1 again but Stage 2, and changes nothing. A higher Stage is
        // not lowered.
        if (launches == 1 && User.Stage <= 1)
        {
            Log.Info($"AppOpen 광고 조건 만족 Value is {launches}");
            User.Stage = 2;
            User.Save();
        }

        // Writes 1 each time instead of adding up, so the value says that there was a launch, not
        // how many.
        Preferences.SetInt(HasLaunchedKey, 1);
    }

    /// <summary>
    /// The compiler fills in the key at the call: inside an accessor that is the property's name,
    /// without get or set.
    /// </summary>
    static bool Mark([CallerMemberName] string key = "") => Preferences.GetBool(key);

    static void SetMark(bool value, [CallerMemberName] string key = "") => Preferences.SetBool(key, value);
}
