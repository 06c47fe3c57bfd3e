namespace Hearth.Desktop;

/// <summary>
/// Draws the canvases over the picture of the world. Pictures and letters are drawn once for each size at which they
/// are seen; a frame only puts them in place.
/// </summary>
sealed class CanvasPainter : IDisposable
{
    const int MostTextures = 12;         // beyond that the atlas holds mostly what is no longer seen
    const float LeastAlpha = 0.004f;

    readonly ShownGraphics shown = new();
    readonly Atlas atlas = new();
    readonly Quads quads = new();
    readonly PictureImages pictures;
    readonly LetterImages letters;
    readonly ImagePainter images;
    readonly LabelPainter labels;
    readonly ParticlePainter particles;
    float scaleDrawn;

    internal CanvasPainter(ModelPhotos photos)
    {
        pictures = new PictureImages(atlas, photos);
        letters = new LetterImages(atlas);
        images = new ImagePainter(quads, pictures);
        labels = new LabelPainter(quads, letters, pictures);
        particles = new ParticlePainter(quads, pictures);
        TextMetrics.Current = new FontMetrics();
    }

    /// <summary>Draws the canvases that stand in the world, while the depth of the world is still there.</summary>
    /// <param name="view">Leads a point of the world to its place in the picture, each part from -1 to 1.</param>
    public void DrawWorld(in Matrix4x4 view)
    {
        Vector2 half = Screen.WindowSize / 2;
        Draw(view * Matrix4x4.CreateTranslation(1, -1, 0) * Matrix4x4.CreateScale(half.X, -half.Y, 1), inWorld: true);
    }

    /// <summary>Draws the canvases that cover the window, or only what lies on one part of them.</summary>
    public void DrawScreen(SceneObject? part = null)
    {
        Draw(Matrix4x4.CreateScale(Screen.Scale, -Screen.Scale, 1), inWorld: false, part);
        if (atlas.TextureCount > MostTextures)
            Forget();
    }

    public void Dispose() => Forget();

    void Draw(in Matrix4x4 toPixels, bool inWorld, SceneObject? part = null)
    {
        if (scaleDrawn != Screen.Scale)
            Forget();
        scaleDrawn = Screen.Scale;

        CanvasLayout.Settle();
        shown.Collect(inWorld);
        quads.Begin();
        if (inWorld)
        {
            // Hearts and smoke float before a wall, but never before what somebody says or what something costs.
            PaintAll(toPixels, part, hidesBehindThings: true);
            particles.Paint(toPixels, inWorld);
            PaintAll(toPixels with { M13 = 0, M23 = 0, M33 = 0, M43 = Foreground.LabelDepth }, part, hidesBehindThings: false);
        }
        else
        {
            PaintAll(toPixels, part, hidesBehindThings: false);
            particles.Paint(toPixels, inWorld);
        }

        quads.End();
    }

    void PaintAll(in Matrix4x4 toPixels, SceneObject? part, bool hidesBehindThings)
    {
        foreach (ref readonly ShownGraphic graphic in shown.All)
        {
            if (graphic.Canvas.HidesBehindThings == hidesBehindThings && (part == null || graphic.Graphic.Object.IsWithin(part)))
                Paint(graphic, toPixels);
        }
    }

    void Paint(in ShownGraphic seen, in Matrix4x4 toPixels)
    {
        if (seen.Alpha * seen.Graphic.Color.A < LeastAlpha)
            return;
        var plane = new Plane(seen.Graphic.Object, toPixels);
        Rect? clip = seen.Clip is { } area ? new Rect(area.X, -area.Max.Y, area.Width, area.Height).Scale(Screen.Scale) : null;
        if (!plane.Surround(seen.Graphic.DrawnArea).Overlaps(clip ?? new Rect(0, 0, Screen.WindowSize.X, Screen.WindowSize.Y)))
            return;

        quads.Set(clip, hasDepth: seen.Canvas.IsWorldSpace);
        if (seen.Graphic is Image image)
            images.Paint(image, plane, image.Color with { A = image.Color.A * seen.Alpha });
        else if (seen.Graphic is Label label)
            labels.Paint(label, plane, seen.Alpha);
        else if (seen.Graphic is QuadGraphic pieces)
            particles.Paint(pieces, plane, seen.Alpha);
    }

    // Everything is drawn again when it is next seen.
    void Forget()
    {
        pictures.Clear();
        letters.Clear();
        atlas.Clear();
    }
}
