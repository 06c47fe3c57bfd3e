namespace Rv;

/// <summary>Holds a panel's close buttons back for a moment after it opens.</summary>
public sealed class SetCloseBtnDelayShow : Component
{
    /// <summary>Game seconds.</summary>
    public float delayTime;
    public SceneObject[] showGo = [];

    protected override void OnEnable() => StartRoutine(ShowLater());

    protected override void OnDisable() => StopAllRoutines();

    async Steps ShowLater()
    {
        showGo.ShowAll(false);
        await Wait.Seconds(delayTime);
        showGo.ShowAll(true);
    }
}
