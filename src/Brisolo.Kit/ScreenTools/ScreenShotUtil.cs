/*
 * Takes what a camera sees, cuts the largest centred square out of it, scales that to the wanted
 * size and writes it as PNG. SaveScene checks its arguments first and answers false through Refuse
 * before anything is drawn or written. MiddleOf does the cutting, and TextureScaleUtil then
 * resizes the same bitmap in place.
 */
namespace Vantrel.Util;

/// <summary>Square pictures of what a camera sees, as for an icon or a shop page.</summary>
public static class ScreenShotUtil
{
    const string Ending = ".png";

    /// <summary>Writes the middle of the camera's picture, replacing a file of that name. False when it could not.</summary>
    public static bool SaveScene(string? folder, string? fileName, Camera? camera, int outputSize)
    {
        if (string.IsNullOrEmpty(folder))
            return Refuse("폴더 경로가 정상적이지 않습니다.");
        if (string.IsNullOrEmpty(fileName))
            return Refuse("파일 이름이 지정되지 않았습니다.");
        if (!camera.Exists())
            return Refuse("카메라가 지정되지 않았습니다.");
        if (IPhotographer.Current is not { } photographer)
        {
            Log.Warning("[ScreenShotUtil.SaveScene] A game without a window has no picture.");
            return false;
        }

        string file = Path.Join(folder, fileName.Contains(Ending, StringComparison.Ordinal) ? fileName : fileName + Ending);
        // Cut before scaling: the output is square, so scaling the whole picture would squeeze its
        // longer side.
        Bitmap picture = MiddleOf(photographer.Take(camera));
        TextureScaleUtil.ChangeScale(picture, outputSize, outputSize);
        // Makes missing parent folders too, and does nothing when the folder is there.
        Directory.CreateDirectory(folder);
        photographer.SavePng(picture, file);
        Log.Info($"<color=#00ff55>화면 저장을 완료했습니다.</color>\n{file}");
        return true;
    }

    static bool Refuse(string reason)
    {
        Log.Error($"[ScreenShotUtil.SaveScene] {reason}");
        return false;
    }

    static Bitmap MiddleOf(Bitmap whole)
    {
        // A picture of 1920 x 1080 gives a side of 1080, left 420 and top 0. An odd difference
        // leaves its extra pixel on the far side.
        int side = int.Min(whole.Width, whole.Height);
        (int left, int top) = ((whole.Width - side) / 2, (whole.Height - side) / 2);
        var pixels = new Color[side * side];
        // Pixels lie row after row, so each row of the square is one unbroken run in the source.
        for (int row = 0; row < side; row++)
            Array.Copy(whole.Pixels, ((top + row) * whole.Width) + left, pixels, row * side, side);
        return new Bitmap(side, side, pixels);
    }
}
