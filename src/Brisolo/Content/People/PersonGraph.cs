using Brisolo.OnBoarding;

namespace Brisolo.Content;

/// <summary>
/// What everybody in the restaurant can be doing, and which switch of the game brings it about. The list is read from
/// the top: who rides does not run, who sleeps does not sit up.
/// </summary>
public static class PersonGraph
{
    const float Fade = 0.15f;            // seconds

    static readonly (string Name, float Seconds, Clip Clip)[] PlayedByName =
    [
        ("Waving", 2.25f, PersonClips.Wave),
        ("Cheer", 2.1f, PersonClips.Cheer),
        (CafeOpening.NONE_CHANGE_CLOTH, 3.36f, PersonClips.Cheer),
        (CafeOpening.CHANGE_CLOTH, 3.36f, PersonClips.Twirl),
        ("Dance_1", 9, PersonClips.Shuffle),
        ("Dance_2", 8, PersonClips.Groove),
        ("Dance_3", 2.6f, PersonClips.Twirl),
    ];

    public static readonly AnimationGraph Everybody = Build();

    static AnimationGraph Build()
    {
        AnimationGraph graph = new AnimationGraph()
            .Number("MoveSpeed", 1)
            .Overlay("Carry", PersonClips.Carry)
            .Add(new AnimationState("Idle", 8, PersonClips.Idle));

        Switch(graph, "Segway", PersonClips.Ride, 12.6f, leanInTurns: 22);
        Switch(graph, "RideDuck", PersonClips.Straddle, 3.2f, leanInTurns: 16);
        graph.Add(new AnimationState("Run", 6 * PersonClips.StrideSeconds, PersonClips.Run) { SpeedParameter = "MoveSpeed", LeanInTurns = 16 })
            .Change(null, "Run", Fade, Condition.On("Run"));
        SwitchSeated(graph, "Awake", PersonClips.WakeUp, 1, Fade);
        SwitchSeated(graph, "Sleep", PersonClips.Sleep, 4.8f, fade: 0.5f);
        Switch(graph, "Angry", PersonClips.Angry, 5);
        Switch(graph, "Phone", PersonClips.Phone, 8);
        Switch(graph, "Kiosk", PersonClips.Order, 8);
        Switch(graph, "Work", PersonClips.Work, 4.4f);
        Switch(graph, "Clean", PersonClips.Clean, 6);
        Switch(graph, "SofaSit", PersonClips.SitInSofa, 8);
        Switch(graph, "BarSit", PersonClips.SitAtBar, 8);
        Switch(graph, "GroundSit", PersonClips.SitOnGround, 8);
        graph.Add(new AnimationState("Restroom", 8, PersonClips.SitAlone))
            .Change(null, "Restroom", Fade, Condition.On("Sit"), Condition.On("Restroom"));
        Switch(graph, "Sit", PersonClips.Sit, 8);
        Switch(graph, "Wait", PersonClips.Wait, PersonClips.WaitSeconds);

        graph.Change(null, "Idle", Fade);
        foreach ((string name, float seconds, Clip clip) in PlayedByName)
        {
            graph.Add(new AnimationState(name, seconds, clip) { IsHeld = true, Loops = false })
                .Change(name, "Run", Fade, Condition.On("Run"))
                .Add(new AnimationChange(name, "Idle", Fade, Condition.Off("Waving")) { After = 1 });
        }

        return graph;
    }

    /// <summary>A switch for somebody on a chair, with a second state for the height of a bar stool.</summary>
    static void SwitchSeated(AnimationGraph graph, string name, Clip clip, float seconds, float fade)
    {
        graph.Add(new AnimationState("Bar" + name, seconds, PersonClips.AtBar(clip)))
            .Change(null, "Bar" + name, fade, Condition.On(name), Condition.On("BarSit"));
        Switch(graph, name, clip, seconds, fade);
    }

    /// <summary>A state that lasts as long as the parameter of the same name is on.</summary>
    static void Switch(AnimationGraph graph, string name, Clip clip, float seconds, float fade = Fade, float leanInTurns = 0) => graph
        .Add(new AnimationState(name, seconds, clip) { LeanInTurns = leanInTurns })
        .Change(null, name, fade, Condition.On(name));
}
