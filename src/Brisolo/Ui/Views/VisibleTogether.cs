namespace Vantrel.Liftdeck.Util;

/// <summary>Shows other objects a frame after its own appears, and hides them together with it.</summary>
public sealed class VisibleTogether : Component
{
    public List<SceneObject?> Objects { get; } = [];

    protected override void OnEnable()
    {
        Log.Trace($"ON ENABLE: {Object.Name}");
        StartRoutine(ShowNextFrame());
    }

    protected override void OnDisable()
    {
        Log.Trace($"ON SISABLE: {Object.Name}");
        Show(false);
    }

    async Steps ShowNextFrame()
    {
        await Wait.NextFrame;
        Show(true);
    }

    void Show(bool isShown)
    {
        foreach (SceneObject? thing in Objects)
            thing.OrNull()?.Active = isShown;
    }
}
