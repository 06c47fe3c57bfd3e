/*
 * Compares a warning plate with Storage.CanSave in each frame, and switches it when the two no
 * longer fit together. Build attaches the watcher to the layer, not to the plate, because the
 * plate is inactive most of the time and its own components would then get no frames.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A small sign beside the purses that stays for as long as nothing can be saved.</summary>
public sealed class SaveSign : Component
{
    const float AppearSeconds = 0.25f;
    static readonly Vector2 Place = new(226, 88);       // from the corner of the screen
    static readonly Vector2 Size = new(152, 44);

    SceneObject sign = null!;

    public static SaveSign Build(SceneObject layer)
    {
        Image plate = layer.AddPanel("SaveSign", "Plate");
        plate.Color = Inks.Ink.WithAlpha(0.92f);
        plate.Rect.Pin(Anchor.TopRight, Place.X, Place.Y).Sized(Size.X, Size.Y);
        plate.Object.AddPicture("Warning", "IconNew", 36).Rect.Pin(Anchor.Left, 6);
        Label text = plate.Object.AddText("Text", LocaleKey.NOT_SAVING.Locale(), TextSizes.Small);
        text.Color = Color.White;
        text.Rect.Stretch(left: 40, right: 8);
        plate.Object.Active = false;
        return layer.Add<SaveSign>(watch => watch.sign = plate.Object);
    }

    protected override void OnFrame()
    {
        // The plate must be the opposite of CanSave, so unequal values mean that nothing has
        // changed. Without this return the pop would restart in each frame.
        if (sign.Active != Storage.CanSave)
            return;
        sign.Active = !Storage.CanSave;
        sign.LocalScale = Vector3.Zero;
        sign.TweenScale(1, AppearSeconds).Ease(Ease.OutBack).Id(Kit.TweenId).For(this);
    }
}
