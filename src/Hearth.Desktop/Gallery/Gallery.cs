using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>One large picture of everything an artist made, each piece with its name: to see what there is, and how it looks.</summary>
public static class Gallery
{
    const int PieceSize = 220;           // pixels
    const int LabelHeight = 34;
    const int Gap = 12;
    const int MostColumns = 8;
    const int CellWidth = PieceSize + Gap;
    const int CellHeight = PieceSize + LabelHeight + Gap;

    const float FrontToUs = 180;         // degrees: models look forward, away from the camera

    static readonly Color Ground = "#EAF3F7";
    static readonly Color Card = "#CCDEE8";   // dark enough for white things, light enough for dark ones
    static readonly Color Ink = "#33475B";

    /// <summary>Writes a PNG with every model and picture whose path contains the text, and tells how many there are.</summary>
    public static int Write(string file, string text = "")
    {
        using var window = new GameWindow("Gallery", isHidden: true);
        List<Piece> pieces =
        [
            .. PiecesOf<Mesh>(text, (canvas, mesh, frame) => window.Photos.Paint(canvas, mesh, frame, FrontToUs)),
            .. PiecesOf<Picture>(text, (canvas, picture, frame) => PaintPicture(canvas, picture, frame, window.Photos)),
        ];
        int columns = Math.Clamp(pieces.Count, 1, MostColumns);
        int rows = Math.Max(1, (pieces.Count + columns - 1) / columns);
        using SKBitmap sheet = Sheet.Draw((columns * CellWidth) + Gap, (rows * CellHeight) + Gap, canvas =>
        {
            canvas.Clear(Ground.ToSkia());
            for (int i = 0; i < pieces.Count; i++)
                Hang(canvas, pieces[i], Gap + (i % columns * CellWidth), Gap + (i / columns * CellHeight));
        });
        using SKData png = sheet.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream target = File.Create(file);
        png.SaveTo(target);
        return pieces.Count;
    }

    static IEnumerable<Piece> PiecesOf<T>(string text, Action<SKCanvas, T, SKRect> paint)
        where T : class =>
        from path in Assets.PathsOf<T>()
        where path.Contains(text, StringComparison.OrdinalIgnoreCase)
        select new Piece(path, (canvas, frame) => paint(canvas, Assets.Get<T>(path)!, frame));

    static void PaintPicture(SKCanvas canvas, Picture picture, SKRect frame, ModelPhotos photos)
    {
        float scale = Math.Min(frame.Width / picture.SheetSize.X, frame.Height / picture.SheetSize.Y);
        canvas.Save();
        canvas.Translate(frame.MidX, frame.MidY);
        canvas.Scale(scale);
        canvas.Translate(-picture.SheetSize.X / 2, -picture.SheetSize.Y / 2);
        PictureImages.Paint(canvas, picture, photos);
        canvas.Restore();
    }

    static void Hang(SKCanvas canvas, Piece piece, float x, float y)
    {
        var pen = new SkiaPen(canvas);
        pen.Rect(x, y, PieceSize, PieceSize + LabelHeight, 14).Fill(Card);
        piece.Paint(canvas, SKRect.Create(x + 8, y + 8, PieceSize - 16, PieceSize - 16));
        float size = Math.Min(17, 1.7f * PieceSize / piece.Name.Length);
        pen.Text(piece.Name, x + (PieceSize / 2f), y + PieceSize + (LabelHeight / 2f) - 4, size).Fill(Ink);
    }

    sealed record Piece(string Name, Action<SKCanvas, SKRect> Paint);
}
