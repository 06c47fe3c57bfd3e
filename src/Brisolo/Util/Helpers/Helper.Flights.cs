using Vantrel.UI;

namespace Common;

/// <summary>Sending what was earned to its place on the screen.</summary>
public static partial class Helper
{
    /// <summary>Lets icons fly from a place of the screen to where their kind is counted, unless something covers that.</summary>
    public static void CurrencyEffectorPlay(
        CustomeCurrencyEffector effector, int count, OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null) =>
        CurrencyEffectorPlay(effector, effector.Icon, effector.IconSize, count, onPlayAbsorb, onFinishAbsorb, spreadPoint);

    public static void CurrencyEffectorPlay(
        CustomeCurrencyEffector effector, Picture? iconSprite, Vector2 iconSize, int count,
        OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null)
    {
        if (!CheckUIOcclusionMultipleCanvases.IsUIOccluded(effector.AbsorbCenterPoint))
            effector.Play(iconSprite, iconSize, count, onPlayAbsorb, onFinishAbsorb, spreadPoint);
    }
}
