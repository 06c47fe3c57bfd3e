/*
 * Checks how the game takes in web answers, pictures, assets and files, without reaching a real
 * network. A test that needs an answer puts a Server into WebRequest.Network, which gives each
 * request the same status, body and date. The callbacks write into told, and frames have to run
 * before the answers that come later are there.
 */
using System.Net;
using Brisolo.Content;
using Rv;
using WebRequest = Zt.WebRequest;

namespace Brisolo.Tests.Publisher;

public sealed class WebTests
{
    /// <summary>
    /// Whole seconds, since an HTTP date header carries nothing finer.
    /// </summary>
    static readonly DateTimeOffset ServerTime = new(2030, 5, 6, 7, 8, 9, TimeSpan.Zero);

    readonly List<string> told = [];

    [Fact]
    public void The_game_as_it_ships_has_no_way_into_the_network_and_shows_no_advert_unasked()
    {
        Restaurant.Open();
        GameCtrl.inst.LoadWebText("https://example.invalid/", told.Add);
        GameCtrl.inst.GetDateTimeFromNet();
        AD.OpenPlaque(AD.AdNames.level_up, onCompleted: () => told.Add("at once"));
        GameLoop.RunSeconds(1);

        Assert.Null(WebRequest.Network);
        // The plaque ends within its call, so its word comes before the empty text of the web
        // request, though that was made earlier.
        Assert.Equal(["at once", ""], told);
        Assert.False(GameCtrl.TryGetTimeNow(out _) || AD.isBannerShowing || AD.isHutuiOpened || AD.isLoadMsgOpened || GameTest.isSkipVideoAd);
        Assert.Equal(180, GameCtrl.inst.zdcp_Time);
    }

    /// <summary>
    /// An OK with a body is a success. An empty OK and a 202 reach the error handler with their
    /// body, a 404 with its status instead.
    /// </summary>
    [Theory]
    [InlineData(HttpStatusCode.OK, "yes", "success yes")]
    [InlineData(HttpStatusCode.OK, "", "error ")]
    [InlineData(HttpStatusCode.Accepted, "later", "error later")]
    [InlineData(HttpStatusCode.NotFound, "no", "error HTTP 404")]
    public void A_post_ends_in_one_handler_and_leaves_no_secret_in_the_log(HttpStatusCode status, string body, string expected)
    {
        Phone phone = Phone.Connect();
        WebRequest.Network = new Server(status, body);

        Zt.ToolManager.Instance!.HttpRequest(
            "https://example.invalid/login?key=secret", "password=secret", text => told.Add("success " + text), text => told.Add("error " + text));
        Restaurant.RunUntil(() => told.Count > 0);

        Assert.Equal([expected], told);
        // With no log lines at all, the next check would pass without having looked at anything.
        Assert.NotEmpty(phone.LogLines);
        Assert.DoesNotContain(phone.LogLines, line => line.Contains("secret"));
    }

    [Theory]
    [InlineData(HttpStatusCode.OK, "89504E470D0A1A0A0000000D494844520000002000000010", "32x16")]
    [InlineData(HttpStatusCode.OK, "89504E470D0A1A0A0000000D494844527FFFFFFF00000010", "x")]
    [InlineData(HttpStatusCode.OK, "3C68746D6C3E", "x")]
    [InlineData(HttpStatusCode.NotFound, "89504E470D0A1A0A0000000D494844520000002000000010", "x")]
    public void Only_a_picture_of_a_sane_size_arrives_as_one(HttpStatusCode status, string file, string size)
    {
        WebRequest.Network = new Server(status, Convert.FromHexString(file));

        // A null picture prints as "x", so a refusal can be told from a callback that never came.
        GameCtrl.inst.LoadWebTexture("https://example.invalid/logo.png", picture => told.Add($"{picture?.Width}x{picture?.Height}"));
        Restaurant.RunUntil(() => told.Count > 0);

        Assert.Equal([size], told);
    }

    [Fact]
    public void A_server_s_date_sets_the_network_clock_which_then_runs_on()
    {
        WebRequest.Network = new Server(HttpStatusCode.OK, "");

        GameCtrl.inst.GetDateTimeFromNet();
        GameLoop.RunSeconds(10);

        // The answer may take some frames to arrive, hence the tolerance of a second.
        Assert.Equal(ServerTime.LocalDateTime.AddSeconds(10), GameCtrl.GetTimeNow(), TimeSpan.FromSeconds(1));
    }

    [Fact]
    public void An_asset_arrives_at_the_frame_s_end_and_from_then_on_at_once_but_a_missing_one_is_never_kept()
    {
        Restaurant.Open();
        void Load(string path) => GameCtrl.LoadResource<Picture>(path, picture => told.Add($"{picture != null}"));

        Load("Picture/IconStar");
        Load("Picture/Nothing");
        Assert.Empty(told);
        Restaurant.RunFrames(2);
        // No frame runs after these two calls, so the last "True" was told within its call, while
        // the missing picture, asked for again, has not answered yet.
        Load("Picture/Nothing");
        Load("Picture/IconStar");

        Assert.Equal(["True", "False", "True"], told);
    }

    [Fact]
    public void A_file_beside_the_program_arrives_as_a_picture_only_if_it_is_one()
    {
        using var folder = new Data.ContentFolder();
        File.WriteAllBytes(Path.Join(ContentFiles.Folder, "logo.png"), Convert.FromHexString("89504E470D0A1A0A0000000D494844520000002000000010"));
        // The name ends like a picture's but the content is text, so it must arrive as null, just
        // like the missing file.
        File.WriteAllText(Path.Join(ContentFiles.Folder, "page.png"), "<html>");

        foreach (string name in new[] { "logo.png", "page.png", "missing.png" })
            GameCtrl.inst.LoadStreamingTexture(name, picture => told.Add($"{picture?.Width}x{picture?.Height}"));
        Restaurant.RunFrames(2);

        Assert.Equal(["32x16", "x", "x"], told);
        ErrorLog.Expect("missing.png is missing.");
    }

    /// <summary>
    /// Takes the place of the network: it sends nothing, and makes a new response for each request.
    /// </summary>
    internal sealed class Server(HttpStatusCode status, byte[] body) : HttpMessageHandler
    {
        public Server(HttpStatusCode status, string body)
            : this(status, System.Text.Encoding.UTF8.GetBytes(body))
        {
        }

        /// <summary>
        /// The full name is needed because Rv has a Task of its own.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            System.Threading.Tasks.Task.FromResult(new HttpResponseMessage(status) { Content = new ByteArrayContent(body), Headers = { Date = ServerTime } });
    }
}
