namespace Brisolo.Content;

/// <summary>The arrow that hovers over the next thing to do, and the one that shows the way to it.</summary>
static class GuideArrows
{
    internal const float HoverSize = 78;    // canvas pixels
    const float Size = 92;
    const float Radius = 155;               // from the cook to the arrow that circles him
    const string Outline = "M37 9H59Q63 9 63 13V44H80Q87 44 82 50L52 85Q48 89 44 85L14 50Q9 44 16 44H33V13Q33 9 37 9Z";

    internal static readonly Color[] Colors = ["#FF4F8B", "#5FD06A", "#F2604F", "#FF9A3D"];

    internal static void Define()
    {
        for (int i = 0; i < Colors.Length; i++)
        {
            Color color = Colors[i];
            Pictures.Add(NameOf(i), () => new Picture(96, 96, pen => Draw(pen, color)) { Bleed = new Padding(8) });
        }

        PoolTemplate.Define(SinglePoolType.GuideArrow, BuildArrow);
        PoolTemplate.Define(SinglePoolType.GuideArrowUI, BuildPointer);
    }

    static string NameOf(int look) => $"GuideArrow{look + 1}";

    /// <summary>Fat and flat as a sticker: it must read at thumb size over any floor.</summary>
    static void Draw(Pen pen, Color color) => pen
        .Path(Outline).Shadow(4, 6, Inks.Shadow).Fill(Color.White).Stroke(Color.White, 14)
        .Path(Outline).Gradient(Color.Mix(color, Color.White, 0.25f), color);

    // A picture, not a model: like every label it stays behind the cook. The tip is where it stands.
    static SceneObject BuildArrow(SceneObject? parent)
    {
        var thing = new SceneObject("GuideArrow", parent);
        var model = new SceneObject("Arrow", thing);
        SceneObject sign = model.AddWorldCanvas("Sign", default, rank: LabelRank.Arrow);
        Image image = sign.AddPicture("Picture", NameOf(0), HoverSize);
        image.Rect.Pin(Anchor.Center);
        image.Rect.Pivot = new Vector2(0.5f, 0);
        thing.Add<GuideArrow>(arrow =>
        {
            (arrow.Model, arrow._renderer) = (model, image);
            arrow._materials = [.. Colors.Select(static (_, look) => Pictures.Get(NameOf(look)))];
        });
        return thing;
    }

    static SceneObject BuildPointer(SceneObject? parent)
    {
        var thing = new SceneObject("GuideArrowUI", parent);
        thing.Add<UiRect>().Sized(0, 0);
        Image image = thing.AddPicture("Pointer", "GuidePointer", Size);
        image.Rect.Pin(Anchor.Center, 0, Radius);
        image.Object.AddPicture("Rim", "GuidePointerRim", Size);
        thing.Add<GuideArrowUI>(pointer => pointer._image = image);
        return thing;
    }
}
