using System.Globalization;
using Vantrel.Statics;
using Vantrel.Util;

namespace Brisolo;

/// <summary>The skins that the player owns, and how many videos he has watched for others. Both are kept in the preferences.</summary>
public sealed class OwnedSkins : IFeature
{
    const string UnlockedKey = "Skin_unlock";
    const string WatchedKey = "Skin_rvViewCount";

    /// <summary>By their ids.</summary>
    public List<int> SkinUnlockId { get; } = [];

    public Dictionary<int, int> SkinRvCount { get; } = [];

    void IFeature.Load()
    {
        SkinUnlockId.Refill(Numbers(Preferences.GetText(UnlockedKey), ';'));
        SkinRvCount.Clear();
        foreach (string entry in Preferences.GetText(WatchedKey).Split(';'))
        {
            if (Numbers(entry, '_').ToArray() is [var skin, var watched])
                SkinRvCount[skin] = watched;
        }

        // A restaurant that is open has brought its skins along. The first one always is.
        foreach (int stageId in Enumerable.Range(0, gameManager.StageCount).Where(static id => id == 0 || Common.Helper.IsStageOpend(id)))
            SkinUnlockId.AddRange(Skin.ByStage.GetOrNew(stageId).Select(static skin => skin.id).Except(SkinUnlockId).ToArray());
    }

    void IFeature.Save()
    {
        Preferences.SetText(UnlockedKey, string.Join(';', SkinUnlockId));
        Preferences.SetText(WatchedKey, string.Join(';', SkinRvCount.Select(entry => $"{entry.Key}_{entry.Value}")));
    }

    static IEnumerable<int> Numbers(string text, char separator) => text.Split(separator)
        .Select(part => int.TryParse(part, CultureInfo.InvariantCulture, out int number) ? number : (int?)null)
        .OfType<int>();
}
