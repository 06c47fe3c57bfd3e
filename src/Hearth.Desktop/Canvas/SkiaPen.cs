/*
 * Draws on a Skia canvas with one current shape: the methods that make shapes replace it, and
 * those that paint draw it and leave it in place, so that a fill and a stroke can follow on the
 * same shape. Each returns the pen itself, so calls chain in the order in which they paint. Inside
 * and At lend this pen to a callback while the canvas is clipped or moved.
 */
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Draws pictures with Skia.</summary>
sealed class SkiaPen(SKCanvas canvas) : Pen
{
    SKPath shape = new();

    public override Pen Rect(float x, float y, float width, float height, float radius = 0)
    {
        var path = new SKPath();
        path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius);
        return Take(path);
    }

    public override Pen Oval(float x, float y, float radiusX, float radiusY)
    {
        var path = new SKPath();
        path.AddOval(SKRect.Create(x - radiusX, y - radiusY, 2 * radiusX, 2 * radiusY));
        return Take(path);
    }

    public override Pen Path(string svg) =>
        Take(SKPath.ParseSvgPathData(svg) ?? throw new FormatException($"\"{svg}\" is no path."));

    public override Pen Star(float x, float y, int points, float outerRadius, float innerRadius, float rounding = 0)
    {
        // Corners go clockwise from the top, outer and inner in turn: 5 points give 10 corners, 36
        // degrees apart.
        var corners = new SKPoint[2 * points];
        for (int i = 0; i < corners.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * i / points);
            float radius = i % 2 == 0 ? outerRadius : innerRadius;
            corners[i] = new SKPoint(x + (radius * sin), y - (radius * cos));
        }

        return Take(Corners.Round(corners, rounding));
    }

    public override Pen Text(string text, float x, float y, float size) => Take(Fonts.Outline(text, x, y, size));

    public override Pen Fill(Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color.ToSkia() };
        canvas.DrawPath(shape, paint);
        return this;
    }

    public override Pen Photo(byte[] png)
    {
        using SKImage? photo = SKImage.FromEncodedData(png);
        // The photo is stretched to this box, whatever its proportions: 200 pixels across a box 50
        // wide give a scale of 0.25. Bytes that can't be decoded paint nothing.
        SKRect box = shape.TightBounds;
        return photo == null ? this : FillWith(photo.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScaleTranslation(box.Width / photo.Width, box.Height / photo.Height, box.Left, box.Top)));
    }

    public override Pen Gradient(Color from, Color to, float degrees = 0)
    {
        SKRect box = shape.TightBounds;
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // At 0 degrees the colours run from top to bottom, at 90 from right to left.
        var reach = new SKPoint(-sin * box.Width / 2, cos * box.Height / 2);
        var middle = new SKPoint(box.MidX, box.MidY);
        return FillWith(SKShader.CreateLinearGradient(middle - reach, middle + reach, [from.ToSkia(), to.ToSkia()], SKShaderTileMode.Clamp));
    }

    public override Pen Glow(Color middle, Color rim)
    {
        SKRect box = shape.TightBounds;
        // Half the longer side, so that the glow reaches the far ends of a long shape; beyond that
        // the rim's colour goes on.
        float radius = MathF.Max(box.Width, box.Height) / 2;
        return FillWith(SKShader.CreateRadialGradient(new SKPoint(box.MidX, box.MidY), radius, [middle.ToSkia(), rim.ToSkia()], SKShaderTileMode.Clamp));
    }

    public override Pen Stroke(Color color, float width)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = color.ToSkia(),
            IsStroke = true,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(shape, paint);
        return this;
    }

    public override Pen Shadow(float down, float blur, Color color)
    {
        using SKMaskFilter softness = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2);
        using var paint = new SKPaint { IsAntialias = true, Color = color.ToSkia(), MaskFilter = softness };
        canvas.Save();
        // The canvas moves instead of the shape, which stays in place for a fill on top.
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
        return this;
    }

    public override Pen Inside(Action<Pen> draw)
    {
        // The callback makes shapes of its own, so the border is kept aside and is current again
        // afterwards.
        SKPath border = shape;
        canvas.Save();
        canvas.ClipPath(border, antialias: true);
        shape = new SKPath();
        draw(this);
        canvas.Restore();
        shape = border;
        return this;
    }

    public override Pen At(float x, float y, float degrees, float scale, Action<Pen> draw)
    {
        // A point is scaled first, then turned, then moved: with 90 degrees and scale 2, (10, 0)
        // lands at (x, y + 20). The shape last made in the callback stays current.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale);
        draw(this);
        canvas.Restore();
        return this;
    }

    /// <summary>
    /// Takes over the shader and disposes of it once drawn.
    /// </summary>
    Pen FillWith(SKShader shader)
    {
        using (shader)
        {
            using var paint = new SKPaint { IsAntialias = true, Shader = shader, IsDither = true };
            canvas.DrawPath(shape, paint);
            return this;
        }
    }

    Pen Take(SKPath path)
    {
        shape = path;
        return this;
    }
}
