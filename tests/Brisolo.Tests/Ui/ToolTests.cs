/*
 * Tests pressed links and address buttons, the part of a screen a device leaves free, labels that
 * face the camera, and the consent text. The constructor puts a recorder in the static
 * WebAddress.Browser, so opened pages land in a list, and Dispose takes it out again for later
 * tests. Touches go through CanvasInput at screen positions, usually the middle, where the text or
 * button stands.
 */
namespace Brisolo.Tests.Ui;

public sealed class ToolTests : IDisposable
{
    readonly List<string> pages = [];

    public ToolTests()
    {
        GameLoop.Reset();
        WebAddress.Browser = page => pages.Add(page.AbsoluteUri);
    }

    public void Dispose() => WebAddress.Browser = null;

    [Theory]
    [InlineData("https://example.com/privacy", 1)]
    [InlineData("file:///etc/passwd", 0)]
    [InlineData("calculator", 0)]
    public void A_press_on_a_link_opens_a_page_and_nothing_else(string address, int opened)
    {
        Label label = Kit.AddScreen("Screen").AddText("Terms", $"<link={address}>Privacy</link>");
        label.Object.Add<TMProHyperLink>();

        Press(Screen.Size / 2);
        // This second press lies far from the text, so a count of 1 also proves that a press
        // beside the link opens nothing.
        Press(new Vector2(20, 20));

        Assert.Equal(opened, pages.Count);
    }

    [Theory]
    [InlineData("https://example.com/terms", 1)]
    [InlineData("", 0)]
    public void A_button_with_an_address_opens_it(string address, int opened)
    {
        Launcher.Reset();
        Vantrel.UIv2.SimpleOpenURLBtn.AddTo(Kit.AddScreen("Screen").AddButton("TermsButton", ButtonColor.White, "Terms"), address);
        GameLoop.RunFrame();

        Press(Screen.Size / 2);

        // Repeating the address zero times gives an empty list, so one comparison covers both the
        // opened and the ignored address.
        Assert.Equal(Enumerable.Repeat(address, opened), pages);
    }

    /// <summary>
    /// The free area reaches from 60 to 1860 on a screen 2000 high. Upper lowers the top to 1860
    /// and under raises the bottom to 60, each on its own: both give 1800, upper alone 1860, under
    /// alone 2000 - 60 = 1940.
    /// </summary>
    [Theory]
    [InlineData(true, true, 60, 1800)]
    [InlineData(true, false, 0, 1860)]
    [InlineData(false, true, 60, 1940)]
    [InlineData(false, false, 0, 2000)]
    public void The_screen_keeps_clear_of_what_the_device_cuts_away(bool upper, bool under, float bottom, float height)
    {
        var edges = new SafeArea { upper = upper, under = under };
        Assert.Equal(new Rect(0, bottom, 1000, height), edges.Within(new Rect(0, 60, 1000, 1800), new Vector2(1000, 2000)));
    }

    [Fact]
    public void A_label_in_the_world_turns_with_the_camera()
    {
        Camera camera = new SceneObject("Camera").Add<Camera>();
        SceneObject sign = new SceneObject("Sign").Add<LookAtTheCamera>().Object;
        foreach (float side in (ReadOnlySpan<float>)[45, 135])
        {
            camera.Object.Angles = new Vector3(45, side, 0);
            GameLoop.RunFrame();
            // The sign copies the camera's turn about the upright axis but keeps its own tilt of
            // 50, although the camera tilts by 45.
            Assert.Equal(side, sign.Angles.Y, 0.01f);
            Assert.Equal(50, sign.Angles.X, 0.01f);
        }
    }

    [Theory]
    [InlineData("EULA", "https://example.com/licence")]
    [InlineData("eula", "")]
    [InlineData("PrivacyPolicy", "")]
    [InlineData("https://example.com/other", "")]
    [InlineData("PublicWebData", "details")]
    public void The_consent_text_follows_only_the_links_that_it_knows(string link, string followed)
    {
        // The address and the callback both end up in the same list, so a single comparison tells
        // which of them a link led to.
        Kit.AddScreen("Screen").AddText("Terms", $"<link={link}>Terms</link>").Object
            .Add<BrightDataTMPLink>(links => (links.eula, links.AskedForDetails) = ("https://example.com/licence", () => pages.Add("details")));

        Press(Screen.Size / 2);

        Assert.Equal(followed, string.Concat(pages));
    }

    static void Press(Vector2 place)
    {
        CanvasInput.Begin(finger: 0, place);
        CanvasInput.End(finger: 0);
    }
}
