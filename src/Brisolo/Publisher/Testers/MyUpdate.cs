namespace Rv;

/// <summary>Tells the log how long each frame was.</summary>
public sealed class MyUpdate : Component
{
    protected override void OnFrame() => Log.Trace("sssssssss" + Clock.Delta);
}
