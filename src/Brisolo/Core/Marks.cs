/*
 * Keeps flags about the player in Preferences, read and written through Mark and SetMark. Unless a
 * property passes a key of its own, the compiler supplies the property's name as the key, so
 * renaming such a property loses what is stored under the old name. BrightdataCheckCount is a
 * number and goes to Preferences directly, and NewUser works out its value on the first read.
 */
using System.Runtime.CompilerServices;
using Vantrel.BuildTools;

namespace Brisolo;

/// <summary>What has happened to this player once, kept in the preferences.</summary>
public static class Marks
{
    public static bool WaitCounterTroubleGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool VIPCustomerGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool VIPCarGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool TableSleepTroubleGuide
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool ShowFirstInterstitial
    {
        get => Mark("Show_FirstInterstitial");
        set => SetMark(value, "Show_FirstInterstitial");
    }

    public static bool ShowReview
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool BrightDataAgreeFirst
    {
        // The key is stored data: getter and setter must share this exact spelling.
        get => Mark("BrightData_FirstArgree");
        set => SetMark(value, "BrightData_FirstArgree");
    }

    public static bool FirstEventStageEnter
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool BrightDataPermissionPopupOpen
    {
        get => Mark();
        set => SetMark(value);
    }

    public static bool BrightDataStoreClose
    {
        get => Mark("BrightData_StoreClose");
        set => SetMark(value, "BrightData_StoreClose");
    }

    public static bool BrightDataPermissionOfferPopupOpen
    {
        get => Mark();
        set => SetMark(value);
    }

    public static int BrightdataCheckCount
    {
        get => Preferences.GetInt(nameof(BrightdataCheckCount));
        set => Preferences.SetInt(nameof(BrightdataCheckCount), value);
    }

    /// <summary>He had achieved nothing in the first restaurant when this version first asked.</summary>
    public static bool NewUser
    {
        get
        {
            string key = $"NewUser_{BuildSetting.VERSION}";
            // The first read decides and stores the answer, so gameManager and its InstanceData[0]
            // must be there by then. Progress 0 stores true, which stays true at progress 3; a new
            // version first asked at progress 3 stores false.
            if (!Preferences.Has(key))
                SetMark(gameManager.InstanceData[0].stageProgress <= 0, key);
            return Mark(key);
        }
    }

    /// <summary>
    /// Called from an accessor, CallerMemberName yields the property's name, without any get or set
    /// prefix.
    /// </summary>
    static bool Mark([CallerMemberName] string key = "") => Preferences.GetBool(key);

    static void SetMark(bool value, [CallerMemberName] string key = "") => Preferences.SetBool(key, value);
}
