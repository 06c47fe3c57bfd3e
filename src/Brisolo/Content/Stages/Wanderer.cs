namespace Brisolo.Content;

/// <summary>Follows its way for ever and begins again at the start: a car in the street, a duck on the pond. Nobody has to do with it.</summary>
public sealed class Wanderer : Component
{
    const float TurnRate = 5;          // how fast it turns into a new direction, per second

    int leg;                           // from this point of the way to the next
    float walked;                      // metres of that leg
    float length;
    Quaternion heading;

    public Vector3[] Way { get; set; } = [];

    /// <summary>Metres a second.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How many metres of the way lie behind it at the start.</summary>
    public float Start { get; set; }

    protected override void OnWake()
    {
        walked = Start;
        Enabled = Way.Distinct().Count() > 1;
        if (!Enabled)
            return;
        BeginLeg(0);
        Follow(turnShare: 1);
    }

    protected override void OnFrame()
    {
        walked += Speed * Clock.Delta;
        Follow(Math.Min(TurnRate * Clock.Delta, 1));
    }

    void Follow(float turnShare)
    {
        while (walked >= length)
        {
            walked -= length;
            BeginLeg((leg + 1) % (Way.Length - 1));
        }

        Object.LocalPosition = Vector3.Lerp(Way[leg], Way[leg + 1], walked / length);
        Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, heading, turnShare);
    }

    void BeginLeg(int number)
    {
        leg = number;
        length = Vector3.Distance(Way[leg], Way[leg + 1]);
        heading = Turns.LookAlong(Way[leg + 1] - Way[leg]);
    }
}
