namespace Vantrel.Util;

/// <summary>Gives a picture another size. Its rows are shared out among the processors.</summary>
public static class TextureScaleUtil
{
    /// <param name="useBilinear">Mixes neighbouring pixels; otherwise each new pixel copies one.</param>
    public static void ChangeScale(Bitmap? texture, int width, int height, bool useBilinear = true)
    {
        if (texture == null)
        {
            Log.Error("[TextureScaleUtil.ChangeScale] 텍스쳐가 정상적이지 않습니다.");
            return;
        }

        if (width <= 0 || height <= 0)
        {
            Log.Error($"[TextureScaleUtil.ChangeScale] {(width <= 0 ? "width" : "height")} 가 정상적이지 않습니다.");
            return;
        }

        // Mixing reads one pixel further than it stands.
        var step = (new Vector2(texture.Width, texture.Height) - new Vector2(useBilinear ? 1 : 0)) / new Vector2(width, height);
        var pixels = new Color[width * height];
        Parallel.For(0, height, y =>
        {
            for (int x = 0; x < width; x++)
                pixels[(y * width) + x] = useBilinear ? Mixed(texture, step * new Vector2(x, y)) : At(texture, (int)(step.X * x), (int)(step.Y * y));
        });
        texture.Replace(width, height, pixels);
    }

    static Color Mixed(Bitmap texture, Vector2 place)
    {
        (int x, int y) = ((int)place.X, (int)place.Y);
        return Color.Mix(Along(y), Along(y + 1), place.Y - y);

        Color Along(int row) => Color.Mix(At(texture, x, row), At(texture, x + 1, row), place.X - x);
    }

    /// <summary>Beyond an edge the last pixel counts: a picture may be a single pixel wide.</summary>
    static Color At(Bitmap texture, int x, int y) =>
        texture.Pixels[(int.Min(y, texture.Height - 1) * texture.Width) + int.Min(x, texture.Width - 1)];
}
