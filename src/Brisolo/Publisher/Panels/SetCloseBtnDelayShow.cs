using System.Collections;

namespace Rv;

/// <summary>Holds a panel's close buttons back for a moment after it opens.</summary>
public sealed class SetCloseBtnDelayShow : Component
{
    /// <summary>Game seconds.</summary>
    public float delayTime;
    public SceneObject[] showGo = [];

    protected override void OnEnable() => StartRoutine(ShowLater());

    protected override void OnDisable() => StopAllRoutines();

    IEnumerator ShowLater()
    {
        showGo.ShowAll(false);
        yield return Wait.Seconds(delayTime);
        showGo.ShowAll(true);
    }
}
