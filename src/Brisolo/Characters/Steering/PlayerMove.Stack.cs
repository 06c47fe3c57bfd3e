namespace Brisolo;

/// <summary>
/// The carried things lean back while the cook walks and outwards when he turns, and swing into place when he stops. Each
/// hangs on the one below, so small turns add up toward the top.
/// </summary>
public sealed partial class PlayerMove
{
    const float Lean = -2;                  // degrees for each thing, at full speed
    const float UsualRise = 0.3f;           // metres from one thing to the next
    const float LeanInTurns = 0.8f;         // degrees for each round that he would turn in a second
    const float MostLeanInTurns = 4;
    const float Softness = 12;              // share of the lean that is still missing, per second
    static readonly (float Degrees, float Seconds)[] Swings = [(1, 0.1f), (-0.3f, 0.05f), (0, 0.1f)];

    Vector3 wasAhead;

    /// <summary>What sits deep in the thing below cannot tip as far, or a long pile of cups would curl up.</summary>
    static float PlayOf(Item item) => Math.Min(item.Object.LocalPosition.Y / UsualRise, 1);

    void GetItemsMove(float speed)
    {
        if (Clock.SmoothDelta <= 0)
            return;

        float rounds = Vector3.Cross(wasAhead, Object.Forward).Y / MathF.Tau / Clock.SmoothDelta;
        wasAhead = Object.Forward;
        float outwards = Math.Clamp(LeanInTurns * rounds, -MostLeanInTurns, MostLeanInTurns);
        foreach (Item item in player.GetItems)
        {
            Quaternion lean = Turns.FromAngles(new Vector3(Lean * speed, 0, outwards) * PlayOf(item));
            Tweens.Kill(item.Object);
            item.Object.LocalScale = Vector3.One;
            item.Object.LocalRotation = Quaternion.Slerp(item.Object.LocalRotation, lean, Math.Min(Clock.SmoothDelta * Softness, 1));
        }
    }

    void GetItemsMoveStop()
    {
        foreach (Item item in player.GetItems)
        {
            Tweens.Kill(item.Object);
            float delay = 0;
            foreach ((float degrees, float seconds) in Swings)
            {
                item.Object.TweenLocalAngles(new Vector3(degrees * PlayOf(item), 0, 0), seconds).Delay(delay);
                delay += seconds;
            }
        }
    }
}
