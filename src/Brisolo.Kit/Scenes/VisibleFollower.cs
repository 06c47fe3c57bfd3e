namespace Vantrel.Util;

/// <summary>Shows other objects a frame after its own, and hides them together with it.</summary>
public sealed class VisibleFollower : Component
{
    public List<SceneObject?> Followers { get; } = [];

    public void SetVisibleFollowers(bool visible) => Followers.ForEach(follower => follower.OrNull()?.Active = visible);

    protected override void OnEnable() => StartRoutine(ShowInNextFrame());

    protected override void OnDisable()
    {
        StopAllRoutines();
        SetVisibleFollowers(false);
    }

    async Steps ShowInNextFrame()
    {
        await Wait.NextFrame;
        SetVisibleFollowers(true);
    }
}
