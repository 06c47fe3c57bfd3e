namespace Vantrel.UI;

/// <summary>One of the icons that fly over the screen. While none needs it, it is switched off.</summary>
public sealed class CurrencyParticle : Component
{
    Image icon = null!;

    public bool IsUsed => Object.Active;

    public Vector2 AnchoredPosition
    {
        get => icon.Rect.AnchoredPosition;
        set => icon.Rect.AnchoredPosition = value;
    }

    public float LocalScale
    {
        set => Object.LocalScale = new Vector3(value);
    }

    internal static CurrencyParticle Make(SceneObject parent)
    {
        var thing = new SceneObject("Icon", parent, active: false);
        return thing.Add<CurrencyParticle>(particle =>
        {
            particle.icon = thing.Add<Image>();
            (particle.icon.CatchesPresses, particle.icon.KeepsShape) = (false, true);
        });
    }

    /// <summary>Puts the icon at the place from which it springs.</summary>
    public void Use(Picture? picture, Vector2 size, Vector2 place)
    {
        icon.Picture = picture;
        icon.Rect.Size = size;
        AnchoredPosition = place;
        Object.Active = true;
    }

    /// <summary>Makes it free for another flight.</summary>
    public void Init() => Object.Active = false;
}
