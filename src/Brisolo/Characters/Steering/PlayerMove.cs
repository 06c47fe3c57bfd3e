namespace Brisolo;

/// <summary>
/// Walks the player where the joystick points, as seen on the screen. The cook turns toward that direction and always
/// walks straight ahead, so he goes round in curves instead of jerking about.
/// </summary>
public sealed partial class PlayerMove : Component
{
    const float rotateSpeed = 20;           // share of the turn that is left, per second
    const float LeastPush = 0.1f;           // of the stick's way; below it the stick counts as released
    const string Run = "Run";
    const string Ride = "Segway";
    static readonly Vector3 FacingCamera = new(0, 180, 0);

    Player player = null!;

    protected override void OnWake() => player = Object.Get<Player>()!;

    protected override void OnFrame()
    {
        Vector2 push = Singletons.Joystick.OrNull()?.Direction ?? default;
        if (push.Length() <= LeastPush)
            StandStill();
        else if (!gameManager.isLoading)
            Steer(push);
    }

    void Steer(Vector2 push)
    {
        Tweens.Kill(Object);
        if (followCamera.OrNull() is { IsFollowingMode: true, following: false })
            StandStill();
        else if (Camera.Main is { } camera)
            Walk(push, Vector3.Transform(new Vector3(push.X, 0, push.Y), Turns.FromAngles(0, camera.Object.Angles.Y, 0)));
    }

    void Walk(Vector2 push, Vector3 direction)
    {
        Begin(player.onSegway ? Ride : Run);
        if (!player.ThisAgent.IsLive)
            return;
        if (!player.ThisAgent.IsOnSurface)
        {
            ReturnToFloor();
            return;
        }

        player.HasWalkedHere = true;
        float turn = Math.Min(Clock.SmoothDelta * rotateSpeed, 1);
        Vector3? detour = player.ThisAgent.FindDetour(direction);
        Object.Rotation = Quaternion.Slerp(Object.Rotation, Turns.LookAlong(detour ?? direction), turn);

        // Between a table and a customer he would only be sent to and fro.
        Vector3 step = Object.Forward * (player.MoveSpeed * push.Length() * Clock.SmoothDelta);
        player.ThisAgent.Move(detour == null ? Bystander.Swerve(Object.Position, step) : step);
        GetItemsMove(push.Length());
    }

    void StandStill()
    {
        Stop(Run);
        Stop(Ride);
    }

    void Begin(string motion)
    {
        if (player.ThisAnimator?.GetBool(motion) != false)
            return;
        player.ThisAnimator.SetBool(motion, true);
        player.FootFx?.Play();
    }

    void Stop(string motion)
    {
        if (player.ThisAnimator?.GetBool(motion) != true)
            return;
        player.ThisAnimator.SetBool(motion, false);
        player.FootFx?.Stop();
        GetItemsMoveStop();
    }

    void ReturnToFloor()
    {
        if (Navigation.FindNearestEdge(Object.Position, out Vector3 edge, player.ThisAgent.AreaMask))
            player.PutAt(edge);
        else
            player.PutAt(gameManager.StartOfStage, FacingCamera);
    }
}
