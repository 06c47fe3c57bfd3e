namespace Rv;

/// <summary>For a screen between two rounds of play: other games are advertised as long as it shows.</summary>
public sealed class SetMyHuTui : Component
{
    protected override void OnEnable()
    {
        AD.ShowHutui();
        (GameCtrl.inst.GameStart, GameCtrl.inst.inGameTime) = (false, 0);
    }

    protected override void OnDisable() => AD.CloseHutui();
}
