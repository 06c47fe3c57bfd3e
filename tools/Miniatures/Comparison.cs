namespace Tools;

/// <summary>Tells what no longer looks as it did, and leaves pictures of it: before, now and the difference.</summary>
static class Comparison
{
    const int Tolerance = 24;            // of 255. Another way to draw the same changes a spot by up to 11
    const int MostLines = 10;            // for each group: a fault in drawing changes hundreds of pictures
    const int Enlarged = 4;

    /// <summary>Gives the number of changes. What is new can't look wrong yet, and counts for nothing.</summary>
    internal static int Report(IReadOnlyList<Sight> kept, IReadOnlyList<Sight> now, string folder)
    {
        Dictionary<string, Sight> known = kept.ToDictionary(static sight => sight.Name);
        var changes = new List<(int Change, string Text)>();
        foreach (Sight sight in now)
        {
            if (known.Remove(sight.Name, out Sight? before) && sight.ChangeFrom(before) is > Tolerance and var change)
                changes.Add((change, $"{Picture(before, sight, folder)} has changed by {change} of 255."));
        }

        changes.AddRange(known.Keys.Select(name => (byte.MaxValue + 1, $"{name} is gone.")));
        foreach ((_, string text) in changes.OrderByDescending(static change => change.Change).Take(MostLines))
            Console.WriteLine(text);
        if (changes.Count > MostLines)
            Console.WriteLine($"{folder} has {changes.Count - MostLines} more.");
        return changes.Count;
    }

    static string Picture(Sight before, Sight now, string folder)
    {
        (int width, int height) = (now.Size.Width, now.Size.Height);
        using var sheet = new SKBitmap(3 * width * Enlarged, height * Enlarged);
        using var canvas = new SKCanvas(sheet);
        using var difference = new SKPaint { BlendMode = SKBlendMode.Difference };
        canvas.Scale(Enlarged);
        canvas.DrawBitmap(before.Picture, 0, 0);
        canvas.DrawBitmap(now.Picture, width, 0);
        canvas.DrawBitmap(before.Picture, 2 * width, 0);
        canvas.DrawBitmap(now.Picture, 2 * width, 0, difference);

        Directory.CreateDirectory(folder);
        string path = Path.Join(folder, $"{Path.GetFileName(now.Name)}.png");
        using FileStream file = File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        return path;
    }
}
