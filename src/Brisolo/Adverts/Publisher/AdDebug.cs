namespace Rv;

/// <summary>A tester's object. Left in a scene, it takes itself and its switch away in the first frame.</summary>
public sealed class AdDebug : SingletonComponent<AdDebug>
{
    protected override void OnFrame() => Object.Destroy();

    protected override void OnDisable() => GameTest.useAdDebug = false;
}
