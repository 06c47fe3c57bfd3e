namespace Rv;

/// <summary>Tells the log when its object appears and disappears.</summary>
public sealed class MyEnable : Component
{
    protected override void OnEnable() => Log.Trace("OnEnable " + Object.Name);

    protected override void OnDisable() => Log.Trace("OnDisable " + Object.Name);
}
