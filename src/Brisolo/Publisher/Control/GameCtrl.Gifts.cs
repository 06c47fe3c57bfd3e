namespace Rv;

/// <summary>What videos unlock in the shop: two gifts that last some minutes, and packs of jewels that take several videos.</summary>
public sealed partial class GameCtrl
{
    public const float GiftSeconds = daoju_time * 60;

    const float daoju_time = 3;         // minutes that a gift lasts
    const int jewel_10RvTime = 3;       // videos
    const int jewel_25RvTime = 5;

    readonly Gift premium = new();
    readonly Gift growth = new();

    /// <summary>A gift's time is over: its effect is to be taken away, and its timer hidden.</summary>
    public event Action<GiftType>? GiftEnded;

    /// <summary>Counters are stored under these names.</summary>
    public enum GiftType
    {
        premiumpro,
        growthoffer,
        jewel_3,
        jewel_10,
        jewel_25,
    }

    /// <summary>Seconds left; below 0 while the gift does not run.</summary>
    public float GetPremiumOrGrowTime(GiftType type) => GiftOf(type).SecondsLeft;

    /// <summary>Starts a gift from its full time, or lets it end in the next frame.</summary>
    public void SetPremiumOrGrowEndTime(GiftType type, bool enable)
    {
        Gift gift = GiftOf(type);
        gift.IsInUse |= enable;
        gift.SecondsLeft = enable ? GiftSeconds : -1;
    }

    /// <summary>The gifts last only as long as the player stays in the restaurant.</summary>
    public void EndGifts()
    {
        SetPremiumOrGrowEndTime(GiftType.growthoffer, enable: false);
        SetPremiumOrGrowEndTime(GiftType.premiumpro, enable: false);
    }

    /// <summary>Counts one video toward a pack. True when that earns it.</summary>
    public bool WatchJewelSucc(GiftType type)
    {
        int watched = Preferences.GetInt(type.ToString()) + 1;
        bool isEarned = watched >= VideosFor(type);
        Preferences.SetInt(type.ToString(), isEarned ? 0 : watched);
        return isEarned;
    }

    /// <summary>What stands on the pack's button.</summary>
    public string CurShowStr(GiftType type) => VideosFor(type) switch
    {
        null => "",
        1 => "领取",
        int needed => $"{Preferences.GetInt(type.ToString())}/{needed}",
    };

    /// <summary>Remembers that a track of the pass is unlocked.</summary>
    public void SetHBJJ_Info(string id) => Preferences.SetInt(id, 1);

    public bool GetHBJJ_Info_Unlock(string id) => Preferences.Has(id);

    static int? VideosFor(GiftType type) => type switch
    {
        GiftType.jewel_3 => 1,
        GiftType.jewel_10 => jewel_10RvTime,
        GiftType.jewel_25 => jewel_25RvTime,
        _ => null,
    };

    Gift GiftOf(GiftType type) => type == GiftType.premiumpro ? premium : growth;

    void RunGiftsDown()
    {
        foreach (GiftType type in (ReadOnlySpan<GiftType>)[GiftType.premiumpro, GiftType.growthoffer])
        {
            Gift gift = GiftOf(type);
            gift.SecondsLeft -= Clock.Delta;
            if (gift.SecondsLeft > 0 || !gift.IsInUse)
                continue;
            gift.IsInUse = false;
            GiftEnded?.Invoke(type);
        }
    }

    sealed class Gift
    {
        public float SecondsLeft;
        public bool IsInUse;
    }
}
