using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Vantrel.Core;
using Vantrel.Util;

namespace Brisolo.Tests.Save;

public sealed class UserTests : IDisposable
{
    const string Record = "VQBzAGUAcgBEAGEAdABhAA==";

    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_first_launch_stores_a_record_and_nothing_else()
    {
        User.Init(dataClear: true);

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
        User.NoAds = true;
        User.Save();
        User.RefreshNoAds -= Count;

        folder.Restart();
        User.Init(dataClear: true);
        Assert.True(User.NoAds);
        Assert.Equal(1, told);

        void Count() => told++;
    }

    [Fact]
    public void Old_records_without_banner_counts_get_them_at_once()
    {
        FileIOUtil.Save("UserData", "{\"stage\":2,\"timeOffsetStr\":\"8\",\"banner_total_cnt\":[],\"unknown\":1}");
        User.Init(dataClear: true);

        Assert.Equal(2, User.Stage);
        Assert.Equal(11, JsonNode.Parse(folder[Record].DecodeFromBase64())!["banner_total_cnt"]!.AsArray().Count);
    }
}
