/*
 * Checks the small helpers that find, keep or convert things: CachedAsset, SpriteGroup,
 * SimpleResourcePool, Serializer and TimeUtil. Test assets are defined on the spot with factories,
 * and a miss or an unreadable text is confirmed through ErrorLog as well as by the value returned.
 */
using Vantrel;
using Vantrel.UIv2;
using Vantrel.Util;

namespace Brisolo.Tests;

public sealed class LookUpTests
{
    readonly Picture first = new(1, 1, static _ => { });
    readonly Picture second = new(2, 2, static _ => { });

    [Fact]
    public void A_dropped_asset_is_freed_unless_somebody_still_holds_it()
    {
        int made = 0;
        // The length of the array tells when it was made: Held is 1 long, Dropped 2. A Dropped
        // made anew is 3 long, and that also proves Held wasn't made again in between.
        Assets.Define("Test/Held", () => new int[++made]);
        Assets.Define("Test/Dropped", () => new int[++made]);
        var cache = new CachedAsset<int[]>("Test");
        cache.Caching("Held", "Dropped");
        int[]? held = cache.Get("Held");

        cache.Clear();
        GC.Collect();

        // Using held after the collection keeps the array alive until then, so the cache can find
        // it again although it was cleared.
        Assert.Same(held, cache.Get("Held"));
        Assert.Equal(3, cache.Get("Dropped")!.Length);
    }

    [Fact]
    public void An_asset_is_cached_under_the_path_it_was_asked_by_and_a_miss_never()
    {
        var icons = new CachedAsset<Picture>("Picture");
        icons.Caching("IconRobot", "IconNothing");
        ErrorLog.Expect("Picture/IconNothing");
        // The short name is the key, without the folder, and the miss left no entry that could be
        // removed.
        Assert.Equal((true, false, false), (icons.IsCached("IconRobot"), icons.IsCached("Picture/IconRobot"), icons.Remove("IconNothing")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_group_finds_by_name_and_by_place(bool caches)
    {
        var holder = new SceneObject("Thumbnails");
        SpriteGroup group = holder.Add<SpriteGroup>(pictures =>
        {
            pictures.useFindCaching = caches;
            pictures.Add("hat", first);
            pictures.Add("hat", second);
        });

        // Two pictures share a name: with caching the later one wins, without it the first is
        // found. A search that ignores case finds the first either way.
        Assert.Same(caches ? second : first, group.Find("hat"));
        Assert.Equal((null, first), (group.Find("HAT"), group.Find("HAT", ignoreCase: true)));
        Assert.False(group.TryGet(-1, out _) || group.TryGet(2, out _));
        Assert.Null(UIComponentUtil.FindComponent<Image>(group, "Nowhere"));
        ErrorLog.Expect("<Image>");
    }

    /// <summary>
    /// Smaller units are cut off, not rounded: 1 day, 5 hours and 40 minutes lose the 40 minutes,
    /// and 0.4 seconds show as 00:00. Under an hour it changes to minutes and seconds.
    /// </summary>
    [Theory]
    [InlineData("1.05:40:00", "1d 5h")]
    [InlineData("03:07:00", "3h 7m")]
    [InlineData("00:59:02", "59:02")]
    [InlineData("00:00:00.4", "00:00")]
    public void Time_that_is_left_shows_its_two_largest_units(string span, string text) =>
        Assert.Equal(text, TimeUtil.GetRemainTimeText(TimeSpan.Parse(span)));

    [Fact]
    public void Texts_come_back_as_they_were_written_and_nonsense_is_refused()
    {
        Assert.Equal((3, "fries"), Serializer.Deserialize<(int, string)>(Serializer.ObjectToStringSerialize((3, "fries"))));
        Assert.Throws<FormatException>(() => Serializer.Deserialize<int>("?"));
        // February has no 30th, so the text can't be read: the result is the smallest date and an
        // entry in the log.
        Assert.Equal(DateTime.MinValue, TimeUtil.ParseDateTime("2026/02/30/12/00"));
        ErrorLog.Expect("2026/02/30");
    }

    [Fact]
    public void A_pooled_asset_is_the_same_each_time_and_a_missing_one_is_an_error()
    {
        Restaurant.Open();
        Assert.Same(Assets.Get<Picture>("Picture/IconStar"), SimpleResourcePool<Picture>.GetResource("Picture/IconStar"));

        Assert.Null(SimpleResourcePool<Picture>.GetResource("Picture/Nothing"));
        ErrorLog.Expect("Picture/Nothing");
    }
}
