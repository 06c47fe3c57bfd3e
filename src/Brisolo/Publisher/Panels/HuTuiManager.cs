namespace Rv;

/// <summary>Shows the frame of the advert for other games only on channels that allow it.</summary>
public sealed class HuTuiManager : Component
{
    public SceneObject? hutuiGo;

    protected override void OnStart() => GameTest.MySetActive(hutuiGo, GameTest.OpenHutui);
}
