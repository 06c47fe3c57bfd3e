/*
 * Compares its object's size with its parent's at the start and sets one scale for all axes; later
 * changes of size are not followed.
 */
namespace Vantrel.UI;

/// <summary>Scales its object to what it lies in, once.</summary>
public sealed class UISimpleRectMatchScaler : Component
{
    public enum EMatchMode
    {
        Width,
        Height,

        /// <summary>By the side that reaches further beyond.</summary>
        Expand,
    }

    public EMatchMode MatchMode { get; set; } = EMatchMode.Expand;

    /// <summary>
    /// A side of zero makes the factor infinite or NaN, and the scale then stays as it was.
    /// </summary>
    protected override void OnStart()
    {
        if (Object.Parent == null)
            Complain("부모를 찾을 수 없습니다.");
        else if (Object.Parent.Get<UiRect>() is not { } room)
            Complain("부모에 UiRect 가 없습니다.");
        else if (Object.Get<UiRect>() is not { } own)
            Complain("UiRect 가 없습니다.");
        else if (FactorFor(room.Size, own.Size) is var factor && float.IsFinite(factor))
            Object.LocalScale = new Vector3(factor);
    }

    /// <summary>
    /// Expand compares overhangs in units, not ratios: 300x200 in 200x180 juts out by 100 and 20,
    /// so width decides and gives 0.67. Negative overhangs count too, so a small object grows.
    /// </summary>
    float FactorFor(Vector2 room, Vector2 own) => MatchMode switch
    {
        EMatchMode.Width => room.X / own.X,
        EMatchMode.Height => room.Y / own.Y,
        EMatchMode.Expand => own.X - room.X < own.Y - room.Y ? room.Y / own.Y : room.X / own.X,
        _ => 1,
    };

    void Complain(string fault) => Log.Error($"[UISimpleRectMatchScaler.Start] {fault} name: {Object.Name}");
}
