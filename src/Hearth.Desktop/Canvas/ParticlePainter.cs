/*
 * Paints pictures of particles by two routes that end in the same Quads. The first goes through
 * the live particle systems, sets clip and depth itself and turns each middle into window pixels,
 * so that only the particle's own angle tilts it. The second paints the pieces of a QuadGraphic
 * through its plane and relies on the clip and depth that CanvasPainter has set for it.
 */
namespace Hearth.Desktop;

/// <summary>Draws the particles that are pictures. They always face the player, in the world as on a canvas.</summary>
sealed class ParticlePainter(Quads quads, PictureImages pictures)
{
    internal void Paint(in Matrix4x4 toPixels, bool inWorld)
    {
        float pixelsPerUnit = inWorld ? Screen.Scale / (Camera.Main?.UnitsPerPixel ?? 1) : Screen.Scale;
        foreach (ParticleSystem system in ParticleSystem.Live.Members)
        {
            if (!system.DrawsItself || system.IsInWorld != inWorld || (inWorld && !Layers.IsSeen(system.Object)))
                continue;
            if (system.Recipe?.Picture is not { } path || Assets.Get<Picture>(path) is not { } picture)
                continue;
            // Particles are not clipped, and only those in the world are tested against its depth.
            quads.Set(null, hasDepth: inWorld);
            foreach (ref readonly Particle particle in system.Particles)
            {
                // A canvas has no depth: whatever left its plane would be cut off.
                Vector3 place = inWorld ? particle.Position : particle.Position with { Z = 0 };
                Paint(particle, picture, Vector3.Transform(place, toPixels), particle.Size * pixelsPerUnit);
            }
        }
    }

    internal void Paint(QuadGraphic graphic, in Plane plane, float alpha)
    {
        if (graphic.Picture is not { } picture)
            return;
        foreach ((Vector2 middle, Vector2 right, Vector2 up, Rect part, Color color) in graphic.Quads)
        {
            // The vector up is half the height of the piece, and the piece may show only part of
            // the picture. With up 20 long and half of a picture 80 high, the stretch is 40 / 40 =
            // 1.
            float stretch = 2 * up.Length() / (part.Height * picture.Height);
            // Less than one pixel for the height of the whole picture: nothing worth drawing, and
            // a scale of 0 never reaches PictureImages.
            if (stretch * plane.Sharpness * picture.Height < 1)
                continue;
            AtlasImage drawn = pictures.Get(picture, Plane.Steps(stretch * plane.Sharpness, 1));
            quads.Add(
                drawn,
                color.WithAlpha(color.A * alpha),
                At(plane, middle - right + up),
                At(plane, middle + right + up),
                At(plane, middle - right - up),
                At(plane, middle + right - up),
                part);
        }
    }

    static Vector3 At(in Plane plane, Vector2 place) => plane.At(place.X, place.Y);

    void Paint(in Particle particle, Picture picture, Vector3 middle, float pixels)
    {
        Vector2 window = Screen.WindowSize;
        // The size is the particle's height, and also the margin around the window: at 40 pixels,
        // a middle at -30 is still painted, one at -41 is not.
        if (pixels < 1 || middle.X < -pixels || middle.Y < -pixels || middle.X > window.X + pixels || middle.Y > window.Y + pixels)
            return;
        AtlasImage drawn = pictures.Get(picture, Plane.Steps(pixels / picture.Height, 1));
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(particle.Angle));
        // Half the width, in proportion to the picture: one of 200 by 100 shown 40 high reaches 40
        // to each side and 20 up and down. As y points down in the window, a positive angle turns
        // clockwise.
        Vector3 right = new Vector3(cos, sin, 0) * (pixels / 2 * picture.Width / picture.Height);
        Vector3 down = new Vector3(-sin, cos, 0) * (pixels / 2);
        quads.Add(drawn, particle.Color, middle - right - down, middle + right - down, middle - right + down, middle + right + down, AtlasImage.Whole);
    }
}
