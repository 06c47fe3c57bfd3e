using Vantrel.Util.STM;

namespace Vantrel.Localize;

/// <summary>Chooses the first language when a game begins, and keeps the toast, which outlives every scene, in its font.</summary>
public sealed class FontsFeature : IFeature
{
    static void IFeature.Reset() => FontManager.Reset();

    void IFeature.Load()
    {
        FontManager.Instance.RegisteListener(OnChangeFont);
        OnChangeFont();
    }

    static void OnChangeFont() => SimpleToastMessage.SetFont(FontManager.Instance.CurrentFontAsset, FontManager.Instance.CurrentFontDefaultMaterial);
}
