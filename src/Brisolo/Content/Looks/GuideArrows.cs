namespace Brisolo.Content;

/// <summary>The arrow that hovers over the next thing to do, and the one that shows the way to it.</summary>
static class GuideArrows
{
    const float Radius = 150;               // canvas pixels from the cook to the arrow that circles him
    const float Size = 92;
    const float Glow = 0.15f;

    internal static readonly Color[] Colors = ["#FF4F8B", "#5FD06A", "#F2604F", "#FF9A3D"];

    static readonly Vector3 TipDown = new(90, 0, 0);
    static readonly Vector3 FacingCamera = new(-45, 225, 0);

    internal static void Define()
    {
        for (int i = 0; i < Colors.Length; i++)
        {
            Color color = Colors[i];
            Models.Add(NameOf(i), shape => Draw(shape, color), tipsOver: true);
        }

        PoolTemplate.Define(SinglePoolType.GuideArrow, BuildArrow);
        PoolTemplate.Define(SinglePoolType.GuideArrowUI, BuildPointer);
    }

    static string NameOf(int look) => $"GuideArrow{look + 1}";

    /// <summary>Fat and flat as a sticker: it must read at thumb size over any floor. The tip is where it stands.</summary>
    static void Draw(Shape shape, Color color) => shape.Turn(TipDown, arrow => arrow
        .Paint(Palette.White).Prism(new(0, 0, -0.76f), 0.12f, 0.04f, Outline.Soft(0.16f, Outline.Arrow(1.58f, 1.52f, 0.7f)))
        .Paint(color, Color.Mix(color, Color.White, 0.2f), 0.2f, 1.4f).Prism(new(0, 0.1f, -0.78f), 0.12f, 0.06f, Outline.Soft(0.1f, Outline.Arrow(1.05f, 1.25f, 0.48f))));

    static SceneObject BuildArrow(SceneObject? parent)
    {
        var thing = new SceneObject("GuideArrow", parent);
        var model = new SceneObject("Arrow", thing) { LocalAngles = FacingCamera };
        thing.Add<GuideArrow>(arrow =>
        {
            arrow._renderer = model.Add<ModelView>(view => (view.Glow, view.CastsShadow) = (Glow, false));
            arrow._materials = [.. Colors.Select(static (_, look) => Models.Get(NameOf(look)))];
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
