using Vantrel.Util;

namespace Brisolo.SNSFollow;

/// <summary>Takes the networks in turn for the single popup: each that is not followed comes once before any comes again.</summary>
static class FollowCycle
{
    internal const string VISIBLED_CACHE_KEY = "kx_sf_sfspc_vck";

    /// <summary><see cref="ESNSType.Unknown"/> when there is nothing to offer.</summary>
    internal static ESNSType CalcTypeToShow()
    {
        List<ESNSType> offered = [.. Preferences.GetText(VISIBLED_CACHE_KEY).Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(static number => (ESNSType)number.IntValue(0)).Where(Enum.IsDefined).Distinct()];
        if (offered.Count >= SNSFollowManager.Networks.Length)
            offered.Clear();

        ESNSType chosen = ESNSType.Unknown;
        foreach (ESNSType type in SNSFollowManager.Networks.Except(offered).ToArray())
        {
            offered.Add(type);
            if (SNSFollowManager.GetIsFollowing(type))
                continue;
            chosen = type;
            break;
        }

        Preferences.SetText(VISIBLED_CACHE_KEY, string.Join(',', offered.Select(static type => (int)type)));
        Log.Info($"[SNSFollowSinglePopupController.CalcTypeToShow] 찾아낸 타입 : {chosen}");
        return chosen;
    }
}
