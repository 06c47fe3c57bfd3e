namespace Brisolo.Content;

/// <summary>The arrow that hovers over the next thing to do, and the one that shows the way to it.</summary>
static class GuideArrows
{
    const float Radius = 150;               // canvas pixels from the cook to the arrow that circles him
    const float Size = 92;

    static readonly Color[] Looks = ["#FF5C93", "#5FD06A", "#F2604F", "#FF9A3D"];

    internal static void Define()
    {
        PoolTemplate.Define(SinglePoolType.GuideArrow, BuildArrow);
        PoolTemplate.Define(SinglePoolType.GuideArrowUI, BuildPointer);
    }

    static SceneObject BuildArrow(SceneObject? parent)
    {
        var thing = new SceneObject("GuideArrow", parent);
        var model = new SceneObject("Arrow", thing);
        model.Add<FollowCameraAngle>();
        thing.Add<GuideArrow>(arrow =>
        {
            arrow._renderer = model.Add<ModelView>(view => view.Mesh = Models.Get("Arrow"));
            arrow._materials = Looks;
        });
        return thing;
    }

    static SceneObject BuildPointer(SceneObject? parent)
    {
        var thing = new SceneObject("GuideArrowUI", parent);
        thing.Add<UiRect>().Sized(0, 0);
        Image image = thing.AddPicture("Pointer", "GuidePointer", Size);
        image.Rect.Pin(Anchor.Center, 0, Radius);
        thing.Add<GuideArrowUI>(pointer => pointer._image = image);
        return thing;
    }
}
