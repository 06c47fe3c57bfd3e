namespace Rv;

/// <summary>The time spent in this panel does not count toward the online reward.</summary>
public sealed class MySetOnLineCdEnter : Component
{
    GameCtrl control = null!;

    protected override void OnEnable() => (control = GameCtrl.inst).CanOnLineTime_B = false;

    protected override void OnDisable()
    {
        control.CanOnLineTime_B = true;
        Log.Info($"MySetOnLineCdEnter=>{Object.Name}{(Object.Parent is { } parent ? ";  par=>" + parent.Name : "")}");
    }
}
