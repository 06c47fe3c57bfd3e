/*
 * Tests the publisher layer's services: downloads, location, login, device measuring, sound, name
 * checks and stored maps. Downloads start from a partial file made by BeginFile and get their
 * answers from a loopback server or from FileServer, which replaces the network handler. Much of
 * the work goes on across frames, so tests start it, run the game loop until a state is reached
 * and then check. The login tests also save, restart the folder and reset the layer, so that what
 * they read afterwards comes from storage.
 */
using System.IO.Pipelines;
using System.Net;
using Brisolo.Tests.Save;
using Rv;
using Zt.Extend;
using static Brisolo.Tests.Publisher.LoopbackServer;

namespace Brisolo.Tests.Publisher;

public sealed class ServiceTests
{
    const string Whole = "burger and fries";

    /// <summary>
    /// The file holds the 6 bytes of "burger" out of 16. A range from byte 6 is appended, and a
    /// full answer replaces the file. A short body is kept but does not count as whole. A range
    /// from byte 3 does not fit the end of the file, and a 404 page is no content, so both leave
    /// the file as it was.
    /// </summary>
    [Theory]
    [InlineData(206, "Content-Range: bytes 6-15/16\r\n", " and fries", Whole)]
    [InlineData(200, "", Whole, Whole)]
    [InlineData(206, "Content-Range: bytes 6-15/16\r\n", " and", "burger and")]
    [InlineData(206, "Content-Range: bytes 3-15/16\r\n", "ger and fries", "burger")]
    [InlineData(404, "", "There is no such page here.", "burger")]
    public void A_download_goes_on_where_it_stopped_and_takes_only_what_belongs_there(int status, string header, string body, string kept)
    {
        string file = BeginFile();
        // The range must start at 6, the length already on disk. Other requests get the full text,
        // which also tells the total length.
        using var server = new LoopbackServer(request => request.Contains("Range: bytes=6-16") ? Answer(status, body, header) : Answer(200, Whole));
        int told = 0;

        WebDownload.inst.Download(server.Address, "menu.txt", () => told++);
        // The download may end either way, so the wait accepts both; the check below tells them
        // apart.
        RunUntil(() => WebDownload.inst.GetDownloader("menu.txt") is { isDone: true } or { isStop: true });

        // The callback runs once for a whole file and not at all otherwise.
        Assert.Equal((kept, kept == Whole ? 1 : 0), (File.ReadAllText(file), told));
    }

    /// <summary>
    /// The names try a step upwards, an absolute path, and a way through a subfolder out to a
    /// neighbouring folder. For all three no downloader may exist afterwards.
    /// </summary>
    [Theory]
    [InlineData("../Preferences")]
    [InlineData("/etc/hosts")]
    [InlineData("menus/../../Downloads2/menu")]
    public void A_download_never_leaves_its_folder(string name)
    {
        WebDownload.inst.Download("http://127.0.0.1/", name, null);
        Assert.Null(WebDownload.inst.GetDownloader(name));
    }

    [Fact]
    public void The_location_is_asked_for_with_the_key_of_the_channel()
    {
        // The ampersand in the key must arrive as %26, or it would begin a new query parameter.
        // Any other request gets a 403, and the city would not appear.
        using var server = new LoopbackServer(static request => request.StartsWith("GET /location/ip?ak=a%26b&coor=bd09ll ", StringComparison.Ordinal)
            ? Answer(200, """{"content":{"address_detail":{"city":"Harbour"}}}""")
            : Answer(403, ""));
        (GameCtrl.inst.channelConfig.locationUrl, GameCtrl.inst.channelConfig.locationKey) = (server.Address, "a&b");

        Location.GetLocationInfo();

        RunUntil(static () => Location.info?.content.address_detail.city == "Harbour");
    }

    [Fact]
    public void A_login_that_lay_in_the_clear_is_sealed_and_outlasts_a_restart_and_a_refusal()
    {
        using var folder = new SaveFolder();
        Preferences.SetText("wechat_userinfo", """{"openid":"cook","accesstoken":"open sesame"}""");
        // The login is read before saving, so the plain text has been taken up by the time the
        // saved texts are searched for the token.
        Assert.True(Wechat.isLogined);
        Storage.Save();
        Storage.Flush();
        Assert.DoesNotContain("sesame", string.Concat(folder.Texts().Values));

        folder.Restart();
        // The layer is reset along with the folder, so the login has to come back from what was
        // saved.
        PublisherLayer.Reset();
        int told = 0;
        Wechat.Login(() => told++);
        // A refused login must not erase the stored one, and the callback runs once over both
        // calls.
        Wechat.onWechatLogined(false);

        Assert.Equal((1, "open sesame"), (told, Wechat.UserInfo?.accesstoken));
    }

    [Theory]
    [InlineData(1 / 60f, false)]
    [InlineData(1 / 20f, true)]
    public void The_machine_is_measured_once(float frameSeconds, bool isSlow)
    {
        int told = 0;
        DevicePerformanceDetecter.StartDetect(() => told++);
        for (int frame = 0; frame < 15; frame++)
            GameLoop.RunFrame(frameSeconds);
        // The second request comes after the measuring and is answered without another frame,
        // which brings the count to 2.
        DevicePerformanceDetecter.StartDetect(() => told++);

        Assert.Equal((2, isSlow), (told, DevicePerformanceDetecter.IsLowQuality));
        Assert.Empty(Scenes.FindAll<ModelView>());
    }

    [Fact]
    public void A_loop_sounds_while_it_is_asked_for_and_music_has_its_own_switch()
    {
        Rv.SoundManager player = Rv.SoundManager.inst;
        // The player takes names without the leading folder, so it is cut off here. The test needs
        // at least two such clips.
        string[] clips = [.. Assets.PathsOf<SoundClip>().Where(static path => path.StartsWith("Sound/", StringComparison.Ordinal))
            .Select(static path => path["Sound/".Length..])];
        player.PlayBgm(clips[0]);
        player.SetMusic(false);
        for (int frame = 0; frame < 30; frame++)
        {
            // The loop has to be asked for anew in each frame to keep sounding.
            player.PlaySoundLoopStop(clips[1]);
            GameLoop.RunFrame();
        }

        List<SoundSource> sources = player.Object.GetAllInChildren<SoundSource>();
        // Music that is switched off goes on playing at volume 0, while the loop keeps volume 1.
        Assert.Equal([(true, 0), (true, 1)], sources.Select(static source => (source.IsPlaying, source.Volume)));
        // After 0.3 seconds without a request the loop has ended, and the music has not.
        GameLoop.RunSeconds(0.3f);
        Assert.Equal([true, false], sources.Select(static source => source.IsPlaying));
    }

    /// <summary>
    /// A forbidden word is found even with a space inside it. A name that passes comes back
    /// unchanged, and an empty one stays empty.
    /// </summary>
    [Theory]
    [InlineData("x Game Mas ter y", "Cook")]
    [InlineData("Insults", "Insults")]
    [InlineData("", "")]
    public void A_name_with_a_forbidden_word_is_replaced(string name, string shown) => Assert.Equal(shown, ForbiddenWords.CheckedName(name, "Cook"));

    [Fact]
    public void A_map_is_stored_as_two_lists_and_loses_keys_without_a_value()
    {
        Assert.Equal("""{"keys":[1],"values":["a"]}""", new Serialization<int, string>(new() { [1] = "a" }).ToString());
        // Keys and values are paired by position, so the third key has no partner and is dropped.
        Assert.Equal([1, 2], JsonRecord.Read<Serialization<int, string>>("""{"keys":[1,2,3],"values":["a","b"]}""").ToDictionary().Keys);
    }

    /// <summary>
    /// The stop comes either before the body is read, which leaves 6 bytes, or after " and" has
    /// arrived, which leaves 10.
    /// </summary>
    [Theory]
    [InlineData(false, "burger")]
    [InlineData(true, "burger and")]
    public void A_download_that_is_stopped_keeps_what_has_come_and_never_says_that_it_is_whole(bool hasBegun, string kept)
    {
        string file = BeginFile();
        // The writing end is not closed, so after four bytes the answer stays open and the
        // download cannot finish by itself.
        var line = new Pipe();
        line.Writer.AsStream().Write(" and"u8);
        Zt.WebRequest.Network = new FileServer(() => new(HttpStatusCode.PartialContent)
        {
            Content = new StreamContent(line.Reader.AsStream()) { Headers = { ContentRange = new(6, Whole.Length - 1, Whole.Length) } },
        });
        bool isTold = false;

        WebDownload.inst.Download("http://example.invalid/", "menu.txt", () => isTold = true);
        WebDownload.Downloader download = WebDownload.inst.GetDownloader("menu.txt")!;
        if (hasBegun)
            RunUntil(() => download.progress == 10f / Whole.Length);
        WebDownload.inst.Stop("menu.txt");
        RunUntil(() => download.totalLength > 0 && new FileInfo(file).Length == kept.Length);
        // A few more frames give a late write or callback the chance to show itself before the
        // check.
        Restaurant.RunFrames(5);

        Assert.Equal((kept, true, false, false), (File.ReadAllText(file), download.isStop, download.isDone, isTold));
    }

    [Fact]
    public void An_answer_that_comes_after_the_stop_leaves_the_file_alone()
    {
        string file = BeginFile();
        // The stop happens while the request is being answered, so a complete answer reaches a
        // download that is already stopped. Written out, it would replace "burger".
        Zt.WebRequest.Network = new FileServer(static () =>
        {
            WebDownload.inst.Stop("menu.txt");
            return new(HttpStatusCode.OK) { Content = new StringContent(Whole) };
        });

        WebDownload.inst.Download("http://example.invalid/", "menu.txt", null);
        RunUntil(static () => WebDownload.inst.GetDownloader("menu.txt")!.isStop);

        Assert.Equal("burger", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("open sesame", true)]
    [InlineData(" ", false)]
    public void A_new_login_is_told_once_and_kept_only_with_its_token(string token, bool isKept)
    {
        using var folder = new SaveFolder();
        int told = 0;
        Wechat.Login(() => told++);
        Wechat.onWechatLogined(true);
        // An accepted login is not yet reported; the callback waits for the user info.
        Assert.Equal(0, told);

        Wechat.onWechatGetUserInfo(result: true, new Zt.SocialUserInfo { openid = "cook", accesstoken = token });
        Storage.Save();
        Storage.Flush();
        folder.Restart();
        PublisherLayer.Reset();

        // A blank token still ends the login with one callback, but after the restart nobody is
        // logged in.
        Assert.Equal((1, isKept), (told, Wechat.isLogined));
    }

    /// <summary>
    /// Leaves a file of 6 bytes, as after a broken download, for the next download to continue. The
    /// folder must exist before the file can be written.
    /// </summary>
    static string BeginFile()
    {
        string file = WebDownload.FileOf("menu.txt")!;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "burger");
        return file;
    }

    /// <summary>Tells the file's length, and leaves the answer with its bytes to the test.</summary>
    sealed class FileServer(Func<HttpResponseMessage> send) : HttpMessageHandler
    {
        /// <summary>
        /// A HEAD request gets the length of 16 from the content's header; the rest go to the
        /// test's function, which builds a new answer each time.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            System.Threading.Tasks.Task.FromResult(request.Method == HttpMethod.Head ? new() { Content = new StringContent(Whole) } : send());
    }
}
