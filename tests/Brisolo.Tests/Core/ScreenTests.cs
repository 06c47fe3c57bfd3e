/*
 * Checks how the window's size turns into the visible part of the 720 x 1280 reference, and how a
 * lower resolution is chosen and taken back.
 */
using Vantrel.Core;

namespace Brisolo.Tests.Core;

public sealed class ScreenTests
{
    /// <summary>
    /// For 1080 x 2400 the height of 1280 stays and the width becomes 1280 x 1080 / 2400 = 576, a
    /// rate of 576 / 720 = 0.8. A wider window keeps the 720 and cuts the height instead, as 960 /
    /// 1280 = 0.75.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 720, 1280, 1, 1.5f)]
    [InlineData(1080, 2400, 576, 1280, 0.8f, 3.3333f)]
    [InlineData(1536, 2048, 720, 960, 0.75f, 2.1333f)]
    public void The_reference_is_cut_to_the_windows_form(int width, int height, float seenWidth, float seenHeight, float rate, float standardRate)
    {
        var metrics = new SceneObject("Metrics").Add<Vantrel.Core.Manager>();
        Screen.Resize(width, height);

        Assert.Equal(0, Vector3.Distance(new Vector3(-seenWidth / 2, seenHeight / 2, 0), metrics.leftTop), 0.01f);
        Assert.Equal(rate, metrics.screenRate, 0.001f);
        Assert.Equal(standardRate, metrics.standardRate, 0.001f);
    }

    /// <summary>
    /// The shorter side gets the chosen size: 1080 x 2400 at 720 becomes 720 x 1600. A window that
    /// is already smaller isn't enlarged.
    /// </summary>
    [Theory]
    [InlineData(1080, 2400, App.ResolutionType._720, 720, 1600)]
    [InlineData(1920, 1080, App.ResolutionType._540, 960, 540)]
    [InlineData(720, 1280, App.ResolutionType._1080, 720, 1280)]
    [InlineData(1366, 768, App.ResolutionType.Native, 1366, 768)]
    public void A_lower_resolution_keeps_the_form_and_can_be_taken_back(int width, int height, App.ResolutionType type, int newWidth, int newHeight)
    {
        Screen.Resize(width, height);
        App.SetResolution(type);
        Assert.Equal((newWidth, newHeight), Screen.Resolution);

        App.SetResolutionNative();
        Assert.Equal((width, height), Screen.Resolution);
    }
}
