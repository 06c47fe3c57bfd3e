using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>One large picture of everything an artist made, each piece with its name: to see what there is, and how it looks.</summary>
public static class Gallery
{
    const int Width = 1880;              // pixels
    const int Gap = 12;
    const int LabelHeight = 34;
    const float LargestLetters = 17;
    internal const float FrontToUs = 180;    // degrees: models look forward, away from the camera
    const float SecondsToOpen = 1.5f;    // panels swell up, and their buttons may come later

    static readonly SKSize PieceSize = new(220, 220);
    static readonly SKSize PanelSize = new(367, 640);

    static readonly Color Ground = "#EAF3F7";
    internal static readonly Color Card = "#CCDEE8";   // dark enough for white things, light enough for dark ones
    static readonly Color Ink = "#33475B";

    /// <summary>Writes a PNG with every model, picture and panel whose name contains the text, and tells how many there are.</summary>
    /// <param name="findPanels">Starts the game and shows its panels one after the other; each is pictured before the next is asked for.</param>
    public static int Write(string file, string text, Func<IEnumerable<SceneObject>> findPanels)
    {
        using var window = new GameWindow("Gallery", (720, 1280), isHidden: true);
        List<Piece> pieces =
        [
            .. PiecesOf<Mesh>(text, (canvas, mesh, frame) => window.Photos.Paint(canvas, mesh, frame, FrontToUs)),
            .. PiecesOf<Picture>(text, (canvas, picture, frame) => PaintPicture(canvas, picture, frame, window.Photos)),
            .. findPanels()
                .Where(panel => panel.Name.Contains(text, StringComparison.OrdinalIgnoreCase))
                .Select(panel => PieceOf(panel, window)),
        ];
        SKPoint[] places = Arrange(pieces, out float height);
        using SKBitmap sheet = Sheet.Draw(Width, (int)height, canvas =>
        {
            canvas.Clear(Ground.ToSkia());
            for (int i = 0; i < pieces.Count; i++)
                Hang(canvas, pieces[i], places[i]);
        });
        Sheet.Save(sheet.PeekPixels(), file);
        return pieces.Count;
    }

    static IEnumerable<Piece> PiecesOf<T>(string text, Action<SKCanvas, T, SKRect> paint)
        where T : class =>
        from path in Assets.PathsOf<T>()
        where path.Contains(text, StringComparison.OrdinalIgnoreCase)
        select new Piece(path, PieceSize, (canvas, frame) => paint(canvas, Assets.Get<T>(path)!, frame));

    /// <summary>Side by side in rows, as words in a text.</summary>
    static SKPoint[] Arrange(List<Piece> pieces, out float height)
    {
        var places = new SKPoint[pieces.Count];
        (float x, float y) = (Gap, Gap);
        height = Gap;
        for (int i = 0; i < places.Length; i++)
        {
            SKSize size = pieces[i].Size;
            if (x + size.Width + Gap > Width)
                (x, y) = (Gap, height);
            places[i] = new SKPoint(x, y);
            x += size.Width + Gap;
            height = Math.Max(height, y + size.Height + LabelHeight + Gap);
        }

        return places;
    }

    static void Hang(SKCanvas canvas, Piece piece, SKPoint place)
    {
        const int Margin = 8;
        (float width, float height) = (piece.Size.Width, piece.Size.Height);
        var pen = new SkiaPen(canvas);
        pen.Rect(place.X, place.Y, width, height + LabelHeight, 14).Fill(Card);
        piece.Paint(canvas, SKRect.Create(place.X + Margin, place.Y + Margin, width - (2 * Margin), height - (2 * Margin)));
        float letters = Math.Min(LargestLetters, 1.7f * width / piece.Name.Length);
        pen.Text(piece.Name, place.X + (width / 2), place.Y + height + (LabelHeight / 2f) - 4, letters).Fill(Ink);
    }

    internal static void PaintPicture(SKCanvas canvas, Picture picture, SKRect frame, ModelPhotos photos)
    {
        float scale = Math.Min(frame.Width / picture.SheetSize.X, frame.Height / picture.SheetSize.Y);
        canvas.Save();
        canvas.Translate(frame.MidX, frame.MidY);
        canvas.Scale(scale);
        canvas.Translate(-picture.SheetSize.X / 2, -picture.SheetSize.Y / 2);
        PictureImages.Paint(canvas, picture, photos);
        canvas.Restore();
    }

    static Piece PieceOf(SceneObject panel, GameWindow window)
    {
        GameLoop.RunSeconds(SecondsToOpen);
        SKImage photo = window.TakePanel(panel, Card);
        return new Piece(panel.Name, PanelSize, (canvas, frame) =>
        {
            using (photo)
                canvas.DrawImage(photo, frame, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });
    }

    sealed record Piece(string Name, SKSize Size, Action<SKCanvas, SKRect> Paint);
}
