/*
 * Checks the player's record behind the static class User, and the file helpers FileIOUtil and
 * FileSaveUtil. Most tests change something, restart the folder and read it again. User.Init with
 * dataClear does not wipe what is on the disk: values saved before a restart are still there after
 * it.
 */
using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Vantrel.Core;
using Vantrel.Util;

namespace Brisolo.Tests.Save;

public sealed class UserTests : IDisposable
{
    /// <summary>
    /// The file in the folder that holds the record. Its text has to go through DecodeFromBase64
    /// before it can be parsed as JSON.
    /// </summary>
    const string Record = "VQBzAGUAcgBEAGEAdABhAA==";

    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_first_launch_stores_a_record_and_nothing_else()
    {
        User.Init(dataClear: true);

        // Nothing here calls Save, so Init itself must have written the record.
        JsonNode record = JsonNode.Parse(folder[Record].DecodeFromBase64())!;
        Assert.Equal(1, (int)record["stage"]!);
        Assert.Equal("US", (string)record["country"]!);
        Assert.Equal(-1, (int)record["color"]!);
        Assert.Equal(11, record["banner_total_cnt"]!.AsArray().Count);
        Assert.Equal(101, record["skin_find"]!.AsArray().Count);
        Assert.Matches(@"^\d+/\d+/\d{4} \d+:\d\d:\d\d [AP]M$", (string)record["updateTime"]!);
        Assert.NotEmpty((string)record["timeOffsetStr"]!);
        Assert.False(folder.Has("UserData_BigCoin".EncodeToBase64()));
    }

    [Fact]
    public void Adverts_once_removed_stay_away()
    {
        User.Init(dataClear: true);
        int told = 0;
        User.RefreshNoAds += Count;
        User.NoAds = true;
        // Setting the same value again must not raise the event, so the count stays at 1.
        User.NoAds = true;
        User.Save();
        // Taken off before the restart, so that loading the value cannot add to the count.
        User.RefreshNoAds -= Count;

        folder.Restart();
        User.Init(dataClear: true);
        Assert.True(User.NoAds);
        Assert.Equal(1, told);

        void Count() => told++;
    }

    [Fact]
    public void Coins_never_go_below_nothing_and_counters_grow_to_any_skin()
    {
        User.Init(dataClear: true);
        // Coins cannot be -1, so the 0 expected below shows that the event was raised, and with
        // the corrected amount instead of -5.
        int told = -1;
        User.OnChangedCoinEvent += coins => told = coins;
        (User.Coin, User.BigCoin, User.FIREBASE_UID) = (-5, BigInteger.Pow(10, 30), "first");
        // The first id stays; a later one is ignored.
        User.FIREBASE_UID = "second";
        // Both 120 and 150 lie beyond the 101 entries that skin_find has in a new record.
        // Unlocking a skin does not mark it as found.
        User.IncreaseSkinCnt(120, 3);
        User.SetSkinUnlocked(150);
        User.Save();

        folder.Restart();
        User.Init(dataClear: true);
        Assert.Equal((0, 0, BigInteger.Pow(10, 30), "first"), (told, User.Coin, User.BigCoin, User.FIREBASE_UID));
        Assert.Equal((3, true, false), (User.GetSkinCnt(120), User.IsSkinUnlocked(150), User.IsSkinFound(150)));
    }

    [Fact]
    public void A_banners_count_for_the_day_begins_anew_the_next_day()
    {
        Calendar.StartAt(new DateTime(2026, 3, 1, 12, 0, 0));
        // Banner 99 is outside the 11 counters and must be ignored without an error.
        Array.ForEach([2, 2, 99], User.IncreaseBannerCount);
        Assert.Equal((2, 0), (User.GetDailyBannerCount(2), User.GetBannerCount(99)));

        Calendar.StartAt(new DateTime(2026, 3, 2, 12, 0, 0));
        User.IncreaseBannerCount(2);
        // The day's count starts again at 1, while the total goes on to 2 + 1 = 3.
        Assert.Equal((1, 3), (User.GetDailyBannerCount(2), User.GetBannerCount(2)));
    }

    [Fact]
    public void A_deleted_file_does_not_come_back_from_its_copy()
    {
        FileSaveUtil.Save("Note", "old");
        FileSaveUtil.SaveBytes("Photo", [0, 255]);
        folder.Restart();
        Assert.Equal("old", FileSaveUtil.Load("Note"));
        Assert.Equal([0, 255], FileSaveUtil.LoadBytes("Photo"));

        // The deletion follows a save directly and must win over both texts, the old one on the
        // disk and the new one.
        FileSaveUtil.Save("Note", "new");
        FileSaveUtil.Delete("Note");
        folder.Restart();
        Assert.Equal((false, "", true), (FileSaveUtil.Exists("Note"), FileSaveUtil.Load("Note"), FileSaveUtil.Exists("Photo")));
    }

    [Fact]
    public void Old_records_without_banner_counts_get_them_at_once()
    {
        FileIOUtil.Save("UserData", "{\"stage\":2,\"timeOffsetStr\":\"8\",\"banner_total_cnt\":[],\"unknown\":1}");
        User.Init(dataClear: true);

        Assert.Equal(2, User.Stage);
        // The empty list is filled up to 11 entries and stored by Init alone, without a call of
        // Save.
        Assert.Equal(11, JsonNode.Parse(folder[Record].DecodeFromBase64())!["banner_total_cnt"]!.AsArray().Count);
    }
}
