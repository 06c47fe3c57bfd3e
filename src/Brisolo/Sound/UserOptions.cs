/*
 * Passes each switch straight through to Preferences under a key of its own; nothing is cached
 * here, so a change counts from the next read.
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
        get => Preferences.GetBool(KEY_SOUND, true);
        set
        {
            Preferences.SetBool(KEY_SOUND, value);
            // Stored first, so that the sound manager follows the new value; while there is none,
            // the value is only stored.
            soundManager?.FollowOption();
        }
    }

    public static bool EnableHaptic
    {
        get => Preferences.GetBool(KEY_HAPTIC, true);
        set => Preferences.SetBool(KEY_HAPTIC, value);
    }

    public static bool EnableWebIndexing
    {
        get => Preferences.GetBool(KEY_WEBINDEXING);
        set => Preferences.SetBool(KEY_WEBINDEXING, value);
    }
}
