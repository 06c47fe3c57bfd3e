using Vantrel.UI;

namespace Brisolo;

/// <summary>Sending what was earned to its place on the screen.</summary>
public static class CurrencyFlights
{
    /// <summary>Lets icons fly from a place of the screen to where their kind is counted, unless something covers that.</summary>
    public static void Play(
        CustomeCurrencyEffector effector, Picture? iconSprite, Vector2 iconSize, int count,
        OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null)
    {
        if (!CheckUIOcclusionMultipleCanvases.IsUIOccluded(effector.AbsorbCenterPoint))
            effector.Play(iconSprite, iconSize, count, onPlayAbsorb, onFinishAbsorb, spreadPoint);
    }
}
