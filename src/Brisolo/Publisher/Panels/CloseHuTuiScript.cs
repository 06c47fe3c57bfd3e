namespace Rv;

/// <summary>Closes the advert for other games when its object appears, and leaves it closed.</summary>
public sealed class CloseHuTuiScript : Component
{
    protected override void OnEnable() => AD.CloseHutui();
}
