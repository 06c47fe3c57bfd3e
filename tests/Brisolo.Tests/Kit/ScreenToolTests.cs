/*
 * Checks three screen helpers: the scaler that stretches a bitmap in place, the routine that
 * photographs a scene into a file, and the printer that shows named log lines. The shot goes
 * through the static IPhotographer.Current, so the test puts its own photographer there first and
 * reads from it afterwards what was saved and where.
 */
using Vantrel.Util;

namespace Brisolo.Tests;

public sealed class ScreenToolTests
{
    /// <summary>
    /// Mixing four pixels out of two moves on by (2 - 1) / 4 = 0.25 each, so the last stops at 0.75
    /// and does not reach 1. Without mixing each source pixel simply comes twice.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0f, 1 }, true, new[] { 0, 0.25f, 0.5f, 0.75f })]
    [InlineData(new[] { 0f, 1 }, false, new[] { 0f, 0, 1, 1 })]
    [InlineData(new[] { 0.5f }, true, new[] { 0.5f, 0.5f })]
    public void A_row_of_pixels_is_stretched(float[] row, bool mixes, float[] stretched)
    {
        // Height grows from 1 to 2, hence the expected row is compared twice over.
        var picture = new Bitmap(row.Length, 1, Array.ConvertAll(row, red => new Color(red, 0, 0)));
        TextureScaleUtil.ChangeScale(picture, stretched.Length, 2, mixes);

        Assert.Equal([.. stretched, .. stretched], picture.Pixels.Select(pixel => pixel.R));
    }

    [Fact]
    public void A_shot_is_the_middle_of_the_picture_under_a_name_with_its_ending()
    {
        var photographer = new StripedPhotographer();
        IPhotographer.Current = photographer;
        ScreenShotUtil.SaveScene(Storage.Folder + "/", "Shot", new SceneObject("Eye").Add<Camera>(), outputSize: 2);
        // The slot is static and would otherwise keep this photographer for later tests.
        IPhotographer.Current = null;

        Assert.Equal(Storage.PathOf("Shot.png"), photographer.File);
        // Only the middle pixel of the three is white, so four white ones (2 x 2) prove that the
        // black sides were cut off.
        Assert.Equal(Enumerable.Repeat(Color.White, 4), photographer.Saved!.Pixels);
    }

    [Fact]
    public void A_screen_line_is_found_again_by_its_name_and_a_new_one_comes_below()
    {
        ScreenLogPrinter printer = ScreenLogPrinter.Instance;
        printer.GetPrinterHandler("FPS");
        printer.GetPrinterHandler("Place").Log = "here";
        // Asking for FPS again must not add a third line or move it below Place.
        printer.GetPrinterHandler("FPS").Log = "60";
        GameLoop.RunFrame();

        List<Label> lines = printer.Object.GetAllInChildren<Label>();
        Assert.Equal(["[FPS] 60", "[Place] here"], lines.Select(line => line.Text));
        Assert.Equal([15, 47], lines.Select(line => MathF.Round(line.Rect.ScreenRect.Y)));
    }

    sealed class StripedPhotographer : IPhotographer
    {
        public Bitmap? Saved { get; private set; }

        public string? File { get; private set; }

        public Bitmap Take(Camera camera) => new(3, 1, [Color.Black, Color.White, Color.Black]);

        public void SavePng(Bitmap picture, string file) => (Saved, File) = (picture, file);
    }
}
