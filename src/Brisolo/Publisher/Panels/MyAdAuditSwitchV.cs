namespace Rv;

/// <summary>Shows video buttons when their video is ready, and their icons where the channel allows those too.</summary>
public sealed class MyAdAuditSwitchV : Component
{
    public SceneObject[] rvIcon = [];
    public SceneObject[] rvBtn = [];

    /// <summary>Switches things off to hide them. Otherwise they shrink to nothing and keep their place in a row.</summary>
    public bool SetForVis = true;
    public string videoAdName = "";

    protected override void OnEnable() => StartRoutine(Audit());

    protected override void OnDisable() => StopAllRoutines();

    async Steps Audit()
    {
        // The panel sets its buttons up first.
        await Wait.NextFrame;
        await Wait.NextFrame;
        bool isVideoReaay = AD.IsVideoReady(videoAdName);
        if (isVideoReaay)
            MyGameTj.VideoShow(videoAdName);
        Show(rvBtn, isVideoReaay);
        Show(rvIcon, GameTest.IsVideoIconShow() && isVideoReaay);
    }

    void Show(SceneObject[] parts, bool isShown)
    {
        if (SetForVis)
            parts.ShowAll(isShown);
        else
            Array.ForEach(parts, part => part.LocalScale = isShown ? Vector3.One : Vector3.Zero);
    }
}
