/*
 * Reads and writes each option straight through Preferences, with no copy kept here. Sound and
 * vibration count as on until the player switches them off.
 */
namespace Brisolo;

/// <summary>What the player has switched on and off. It is remembered.</summary>
public static class UserOptions
{
    const string KEY_SOUND = "uo_sd";
    const string KEY_HAPTIC = "uo_ht";
    const string KEY_WEBINDEXING = "uo_wi";

    public static bool EnableSound
    {
        get => Preferences.GetInt(KEY_SOUND, 1) == 1;
        set
        {
            Preferences.SetBool(KEY_SOUND, value);
            // Told after the value is stored, so that it can already read the new one.
            Singletons.soundManager?.FollowOption();
        }
    }

    public static bool EnableHaptic
    {
        get => Preferences.GetInt(KEY_HAPTIC, 1) == 1;
        set => Preferences.SetBool(KEY_HAPTIC, value);
    }

    public static bool EnableWebIndexing
    {
        // No default of 1 is passed here, unlike for the other two.
        get => Preferences.GetInt(KEY_WEBINDEXING) == 1;
        set => Preferences.SetBool(KEY_WEBINDEXING, value);
    }
}
