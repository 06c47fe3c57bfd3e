namespace Rv;

/// <summary>Shows a panel's video buttons only when their video is ready.</summary>
public sealed class MyVideoAdSwitch : Component
{
    public SceneObject[] rvBtn = [];
    public string videoAdName = "";

    protected override void OnEnable() => rvBtn.ShowAll(AD.IsVideoReady(videoAdName));
}
