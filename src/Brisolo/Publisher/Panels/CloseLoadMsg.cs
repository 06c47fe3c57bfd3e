namespace Rv;

/// <summary>Closes the message advert when its object appears, and leaves it closed.</summary>
public sealed class CloseLoadMsg : Component
{
    protected override void OnEnable() => AD.CloseLoadMsg();
}
