namespace Rv;

/// <summary>Marks the place where the publisher's other games are advertised.</summary>
public sealed class AdHutui : Component
{
    public void OpenHutuiRect() => AD.OpenHutuiRect(Object.GetOrAdd<UiRect>());
}
