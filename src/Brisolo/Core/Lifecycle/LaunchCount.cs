using Vantrel.Core;

namespace Brisolo;

/// <summary>From the second launch on the player counts as somebody who comes back.</summary>
public sealed class LaunchCount : IFeature
{
    const string APPOPENKEY = "UserAppOpenCount";

    void IFeature.Load()
    {
        int launches = Preferences.GetInt(APPOPENKEY);
        if (launches == 1 && User.Stage <= 1)
        {
            Log.Info($"AppOpen 광고 조건 만족 Value is {launches}");
            User.Stage = 2;
            User.Save();
        }

        Preferences.SetInt(APPOPENKEY, 1);
    }
}
