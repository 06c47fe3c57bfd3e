namespace Brisolo.Content;

/// <summary>Follows its way for ever and begins again at the start: a car in the street, a duck on the pond. Nobody has to do with it.</summary>
public sealed class Wanderer : Component
{
    const float TurnRate = 5;          // how fast it turns into a new direction, per second

    float walked;                      // metres of the way

    public Vector3[] Way { get; set; } = [];

    /// <summary>Metres a second.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How many metres of the way lie behind it at the start.</summary>
    public float Start { get; set; }

    protected override void OnWake()
    {
        walked = Start;
        Follow(turnShare: 1);
    }

    protected override void OnFrame()
    {
        walked += Speed * Clock.Delta;
        Follow(Math.Min(TurnRate * Clock.Delta, 1));
    }

    void Follow(float turnShare)
    {
        float left = walked;
        for (int i = 1; i < Way.Length; i++)
        {
            Vector3 leg = Way[i] - Way[i - 1];
            float length = leg.Length();
            if (left <= length)
            {
                Object.LocalPosition = Way[i - 1] + (leg * (left / length));
                Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, Turns.LookAlong(leg), turnShare);
                return;
            }

            left -= length;
        }

        walked = left;
    }
}
