namespace Rv;

/// <summary>Lets its object outlive the scene.</summary>
public sealed class MyDontDestory : Component
{
    protected override void OnWake() => Object.KeepAcrossScenes();
}
