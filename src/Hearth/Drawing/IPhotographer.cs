namespace Hearth;

/// <summary>Turns what a camera sees into pixels, and pixels into files. Only a game with a window has one.</summary>
public interface IPhotographer
{
    static IPhotographer? Current { get; set; }

    /// <summary>The world without the screen's canvases, as large as the window.</summary>
    Bitmap Take(Camera camera);

    void SavePng(Bitmap picture, string file);
}
